export { Objectif as default } from '@/content/guide/Objectif';

export { Situation as default } from '@/content/guide/Situation';

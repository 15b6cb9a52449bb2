export { Sujet as default } from '@/tools/forum/Sujet';

export { Theme as default } from '@/content/kb/Theme';

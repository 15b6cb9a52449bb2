export { Guide as default } from '@/content/guides/Guide';

export { Savoir as default } from '@/content/kb/Savoir';

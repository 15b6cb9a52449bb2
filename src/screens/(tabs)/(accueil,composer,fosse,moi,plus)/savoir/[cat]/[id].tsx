export { Reponse as default } from '@/content/kb/Reponse';

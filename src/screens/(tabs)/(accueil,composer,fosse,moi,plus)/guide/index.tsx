export { GuideAccueil as default } from '@/content/guide/GuideAccueil';

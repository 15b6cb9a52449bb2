export { Accueil as default } from '@/account/Accueil';

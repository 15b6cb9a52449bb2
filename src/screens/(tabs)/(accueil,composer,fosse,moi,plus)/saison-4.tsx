export { SaisonQuatre as default } from '@/tools/saison/SaisonQuatre';

export { FicheDragon as default } from '@/roster/FicheDragon';

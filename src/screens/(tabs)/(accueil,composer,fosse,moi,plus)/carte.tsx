export { Carte as default } from '@/map/Carte';

export { lienRecu as redirectSystemPath } from '@/frame/lienRecu';

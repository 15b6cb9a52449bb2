export { Formations as default } from '@/rating/formations/Formations';

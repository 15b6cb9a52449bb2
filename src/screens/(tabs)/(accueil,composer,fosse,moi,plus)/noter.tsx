export { Noter as default } from '@/rating/noter/Noter';

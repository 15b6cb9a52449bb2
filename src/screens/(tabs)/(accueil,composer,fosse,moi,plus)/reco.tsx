export { ComposeurClassique as default } from '@/composer/modeles/ComposeurClassique';

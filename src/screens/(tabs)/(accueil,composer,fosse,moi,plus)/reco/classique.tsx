export { ComposeurClassique as default } from '@/composer/ComposeurClassique';

export { Composer as default } from '@/composer/Composer';

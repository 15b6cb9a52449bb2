export { EnConstruction as default } from '@/frame/EnConstruction';

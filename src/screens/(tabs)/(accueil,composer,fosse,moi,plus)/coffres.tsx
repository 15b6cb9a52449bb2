export { Coffres as default } from '@/tools/coffres/Coffres';

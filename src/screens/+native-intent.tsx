export { redirectSystemPath } from '@/core/chemins';

export { redirectSystemPath } from '@/core/liens';

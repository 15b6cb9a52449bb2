export { PageAlliance as default } from '@/alliance/PageAlliance';

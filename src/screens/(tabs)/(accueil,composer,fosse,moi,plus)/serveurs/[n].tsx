export { PageServeur as default } from '@/servers/PageServeur';

export { Ameliorations as default } from '@/roster/Ameliorations';

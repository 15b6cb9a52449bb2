export { Composer as default } from '@/roster/Composer';

export { Fosse as default } from '@/roster/Fosse';

export { Reliques as default } from '@/roster/Reliques';

export { Serveurs as default } from '@/servers/Serveurs';

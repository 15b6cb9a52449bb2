export { Faction as default } from '@/servers/faction/Faction';

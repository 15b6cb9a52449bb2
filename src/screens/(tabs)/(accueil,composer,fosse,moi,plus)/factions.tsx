export { Factions as default } from '@/game/factions/Factions';

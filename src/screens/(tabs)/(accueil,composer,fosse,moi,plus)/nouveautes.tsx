export { Nouveautes as default } from '@/tools/saison/Nouveautes';

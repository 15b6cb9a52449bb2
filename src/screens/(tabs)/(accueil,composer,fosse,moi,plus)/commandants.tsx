export { EcranCommandants as default } from '@/game/commandants/EcranCommandants';

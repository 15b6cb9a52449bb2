import { normalize } from '@/data/commandants';
import { lireJson } from './store';

export const COMMANDANTS_KEY = 'df_commandants_v1';

export const readCommandants = () => normalize(lireJson<unknown>(COMMANDANTS_KEY, null));

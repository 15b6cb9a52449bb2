export { Desabonnement as default } from '@/account/Desabonnement';

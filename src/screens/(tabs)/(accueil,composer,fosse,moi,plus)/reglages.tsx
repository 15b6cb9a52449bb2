export { Reglages as default } from '@/account/Reglages';

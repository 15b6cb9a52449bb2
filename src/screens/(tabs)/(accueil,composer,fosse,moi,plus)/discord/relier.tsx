export { RelierDiscord as default } from '@/account/RelierDiscord';

export { Confidentialite as default } from '@/content/legal/LegalDoc';

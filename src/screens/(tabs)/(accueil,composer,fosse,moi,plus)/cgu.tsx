export { CGU as default } from '@/content/legal/LegalDoc';

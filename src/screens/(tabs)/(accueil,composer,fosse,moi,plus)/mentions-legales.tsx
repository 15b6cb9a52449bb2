export { MentionsLegales as default } from '@/content/legal/LegalDoc';

export { Guides as default } from '@/content/guides/Guides';

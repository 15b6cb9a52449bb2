export { Plus as default } from '@/account/Plus';

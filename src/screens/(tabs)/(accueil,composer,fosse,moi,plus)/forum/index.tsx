export { Forum as default } from '@/tools/forum/Forum';

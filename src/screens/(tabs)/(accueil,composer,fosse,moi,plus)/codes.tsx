export { Codes as default } from '@/tools/codes/Codes';

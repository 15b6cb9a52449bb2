export { Minuteurs as default } from '@/tools/minuteurs/Minuteurs';

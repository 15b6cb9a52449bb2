export { Introuvable as default } from '@/frame/Introuvable';

export { PageDuSite as default } from '@/frame/PageDuSite';

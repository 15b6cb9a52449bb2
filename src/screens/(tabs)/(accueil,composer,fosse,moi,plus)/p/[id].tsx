export { PagePlan as default } from '@/plans/PagePlan';

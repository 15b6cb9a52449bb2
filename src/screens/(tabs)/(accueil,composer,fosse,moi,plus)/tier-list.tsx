export { TierList as default } from '@/rating/tiers/TierList';

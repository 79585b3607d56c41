import type {LifePackageSet} from '@/core/records/life';

/** The best sellers, and what is recommended. The broker has chosen none yet. */
export const suggestedPackages: readonly [readonly LifePackageSet[], readonly LifePackageSet[]] = [[], []];

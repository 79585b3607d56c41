import type {OpenRecord} from '@/core/types/records';

/** The class of a cover with its kind of repair. Compulsory cover has no class. */
export const coverClassText = ({type, repair_type}: OpenRecord): string =>
  [type && `ชั้น ${type}`, repair_type].filter(Boolean).join(' ');

import type {OpenRecord} from '@/core/types/records';

/** The lines beside motor and life insurance. */
export type NonMotorFlow = 'HOME' | 'RISK' | 'PA' | 'TRANS' | 'TRAVEL' | 'HEALTH' | 'DISEASE' | 'MISCELL' | 'GROUP';

/**
 * Every line of insurance. The tables that tell the lines apart are checked against it: each is named by the compiler
 * while a new line is missing there.
 */
export type Flow = 'AUTO' | 'COVID' | 'LIFE' | NonMotorFlow;

/** Those whose prices the app can compare. */
export type ComparedFlow = Exclude<NonMotorFlow, 'RISK' | 'DISEASE' | 'GROUP'>;

/** One insurer's plan in an answer of a non-motor price list. `data` holds its figures. */
export interface NonMotorPlan {
  company_name: string;
  /** Address of the insurer's logo. */
  company_logo?: string;
  data: OpenRecord;
  /** Whether the user has chosen it. */
  select?: boolean;
}

/** What a price list was asked for, and what came of it. The filter lays it over the parameters of the comparison. */
export interface PriceFilterResult {
  pricelists_params: readonly NonMotorPlan[];
  /** Plans that are chosen. */
  count: 0;
  /** The search itself. */
  items: OpenRecord;
  search: true;
}

import type {OpenRecord} from '@/core/types/records';

/** One insurer's plan in an answer of the motor price list. `data` holds its figures. */
export interface MotorPlan extends OpenRecord {
  company_name: string;
  data: OpenRecord;
  /** Whether the user has chosen it. */
  select?: boolean;
}

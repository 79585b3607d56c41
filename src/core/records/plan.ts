import type {OpenRecord} from '@/core/types/records';

/** One insurer's plan in an answer of the motor price list. `data` holds its figures. */
export interface MotorPlan extends OpenRecord {
  company_name: string;
  data: OpenRecord;
  /** Whether the user has chosen it. */
  select?: boolean;
}

/** What the insurers ask for a car. */
export interface MotorPrices {
  /** Names the comparison in what is sent about it later. */
  uuid?: string;
  items?: readonly MotorPlan[] | null;
}

/** What an insurer asks for a plan after the answers about the driver. */
export interface AnsweredPrice {
  percent: number;
  amount_inc: number;
}

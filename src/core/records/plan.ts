import type {OpenRecord} from '@/core/types/records';

/** One insurer's plan in an answer of the motor price list. `data` holds its figures. */
export interface MotorPlan {
  company_name: string;
  company?: string;
  /** Address of the insurer's logo. */
  logo_path?: string;
  company_logo?: string;
  data: OpenRecord;
  /** Whether the user has chosen it. */
  select?: boolean;
  plan_uuid?: string;
  /** "customize_kpi" for a plan that can be reshaped after a few questions. */
  planType?: string;
  customize_kpi?: boolean;
  /** Its insurer works out the discount for the answers. */
  customize_thanachart?: boolean;
  /** The answers, and the discount that they have won in per cent. */
  tanachart_customize?: {answer: OpenRecord; discountPercent: number};
  /** The named drivers of a plan that was reshaped. */
  driverList?: readonly OpenRecord[];
  /** The covers that can be changed, with what can be chosen of each. */
  specific_data?: OpenRecord;
  option?: OpenRecord;
  /** The cheapest of the list. */
  recommend?: boolean;
  isSpecial?: number | string;
  lady_campaign?: boolean;
  /** What has to be known before it is chosen. */
  warning?: string;
  more_detail1?: string;
  more_detail2?: string;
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

import type {Mark, OpenRecord} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {Covers} from './policy';

/** What a plan costs and covers. */
export interface MotorOffer extends Covers {
  /** What names it when it is quoted. */
  no?: number | string;
  coverage_id?: string;
  /** The premium: as it is paid, that of officers before their fund takes over its part, and without any discount. */
  amount_inc: number;
  amount_inc_gpf?: number;
  amount_inc_before_customize?: number;
  original_price?: number;
  amount_prb?: MoneyValue;
  /** What comes off it: for the answers about the driver, and for members. */
  discount_customize?: number;
  discount?: MoneyValue;
  dis_prb?: MoneyValue;
  /** Commissions, and the extra one in per cent, in words and with their colour. */
  com_kuv?: number | string;
  com_ins?: number | string;
  de_com?: number | string;
  com_sp?: number | string;
  text_com?: string;
  color_com?: string;
  condition?: string;
}

/** One insurer's plan in an answer of the motor price list. `data` holds its figures. */
export interface MotorPlan {
  company_name: string;
  company?: string;
  /** Address of the insurer's logo. */
  logo_path?: string;
  company_logo?: string;
  data: MotorOffer;
  /** Whether the user has chosen it. */
  select?: boolean;
  plan_uuid?: string;
  /** "customize_kpi" for a plan that can be reshaped after a few questions. */
  planType?: string;
  customize_kpi?: Mark;
  /** Its insurer works out the discount for the answers. */
  customize_thanachart?: Mark;
  /** The answers, and the discount that they have won in per cent. */
  tanachart_customize?: {answer: OpenRecord; discountPercent: number};
  /** The answers about the driver and the changed covers by which it was reshaped. */
  reshaped?: {answer: OpenRecord; tariffList?: OpenRecord};
  /** The named drivers of a plan that was reshaped. */
  driverList?: readonly OpenRecord[];
  /** The covers that can be changed, with what can be chosen of each. */
  specific_data?: OpenRecord;
  option?: OpenRecord;
  /** The cheapest of the list. */
  recommend?: Mark;
  isSpecial?: Mark;
  lady_campaign?: Mark;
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

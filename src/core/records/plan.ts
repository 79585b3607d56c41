import type {FieldOption} from '@/core/types/form';
import type {OpenRecord, ServerFlag} from '@/core/types/records';
import type {MotorCheckItem} from './car';
import type {MoneyValue} from './payment';
import type {Covers, Premiums} from './policy';

/** The terms of an offered plan, apart from its cover. */
export interface OfferTerms {
  /** Id of the plan. */
  no?: number | string;
  /** Code of the plan's cover. */
  coverage_id?: string;
  /**
   * Discounts for members (`discount` and `dis_prb`). For a customised motor plan, `discount` is the amount by which
   * the changed covers and the answers about the driver reduce the premium. It is already deducted from `amount_inc`.
   */
  discount?: MoneyValue;
  dis_prb?: MoneyValue;
  /** Commission in per cent. For motor plans, only the extra commission. */
  com_sp?: number | string;
}

/** Price and cover of a motor plan. */
interface MotorOffer extends Covers, OfferTerms, Premiums {
  /** Premium, before `discount_customize` is deducted. */
  amount_inc: number;
  /** Premium for government officers, including the share that their pension fund pays. */
  amount_inc_gpf?: number;
  /** Premium before the plan was customised. */
  amount_inc_before_customize?: number;
  original_price?: number;
  /** Discount that depends on the driver. */
  discount_customize?: number;
  com_kuv?: number | string;
  com_ins?: number | string;
  de_com?: number | string;
  /** The extra commission as text, and the colour of this text (`color_com`). */
  text_com?: string;
  color_com?: string;
  condition?: string;
}

/** An insurer's plan from a price search. */
export interface OfferedPlan {
  company_name: string;
  company?: string;
  /** URL of the insurer's logo. */
  logo_path?: string;
  company_logo?: string;
  /** Whether the user has selected the plan. */
  select?: boolean;
  more_detail1?: string;
  more_detail2?: string;
}

/** An insurer's plan from the motor price search. `data` holds its price and cover. */
export interface MotorPlan extends OfferedPlan {
  data: MotorOffer;
  plan_uuid?: string;
  /** "customize_kpi" for a plan that can be customised after answering a few questions. */
  planType?: string;
  customize_kpi?: ServerFlag;
  /** Whether the insurer gives a discount that depends on a few answers about the driver. */
  customize_thanachart?: ServerFlag;
  tanachart_customize?: DriverDiscount;
  reshaped?: PlanCustomization;
  /** Named drivers, for plans that can be customised. */
  driverList?: readonly OpenRecord[];
  /** Original amounts of the covers that the user can change. */
  specific_data?: CoverAmounts;
  /** Amounts that the user can select, keyed by the code of the cover, such as `TPPD`. */
  option?: Readonly<Record<string, readonly FieldOption[]>>;
  /** Set for the cheapest of the compared plans. */
  recommend?: ServerFlag;
  isSpecial?: ServerFlag;
  lady_campaign?: ServerFlag;
  /** A warning in the price list, for example that the car has to be inspected before the cover starts. */
  warning?: string;
}

/** A plan, and the car for which its price was requested. */
export type PlanForCar = MotorPlan & MotorCheckItem;

/** The price and the cover of a selected plan, as sent with the quotation. */
export interface PlanPackage
  extends Partial<MotorOffer>,
    Pick<MotorPlan, 'company_name' | 'lady_campaign' | 'driverList'> {
  customize_kpi: boolean;
}

/** The insurers' prices for a car. */
export interface MotorPrices {
  /** ID of the price comparison, sent with later requests. */
  uuid?: string;
  items?: readonly MotorPlan[] | null;
}

/** Amounts of a plan's covers, keyed by the code of the cover, such as `TPPD`. */
export type CoverAmounts = Readonly<Record<string, MoneyValue>>;

/** The answers about the driver, on which the premiums of some insurers depend. */
export interface DriverAnswers {
  gender?: string;
  marital?: string;
  /** For how long the driver has had a licence. */
  experience?: string;
  /** Odometer reading of the car in kilometres. */
  mileage?: string;
  /** How the car is used. */
  purpose?: string;
  /** A region rather than a province. */
  province?: string;
}

/** How the user has customised a plan: the answers about the driver, and the changed covers. */
export interface PlanCustomization {
  answer: DriverAnswers;
  tariffList?: CoverAmounts;
}

/** The answers about the driver, and the resulting discount in per cent. */
export interface DriverDiscount {
  answer: DriverAnswers;
  discountPercent: number;
}

/** A request for the premium of a plan whose covers the user has changed. */
export interface CustomizedPriceRequest {
  plan_uuid?: string;
  /** Only the changed covers. */
  tariffList: CoverAmounts;
  nonTariffList: DriverAnswers;
  /** Extra commission in per cent. */
  commission: number;
}

/** A request for the premium of a plan after the discount that depends on the driver. */
export interface DriverPriceRequest {
  /** Premium before the discount. */
  amount_inc: number;
  nonTariffList: DriverAnswers;
}

/** A plan's premium after the discount that depends on the driver, and this discount in per cent. */
export interface DiscountedPrice {
  percent: number;
  amount_inc: number;
}

import type {ServerFlag} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {CoverAmounts, DriverAnswers, DriverDiscount, PlanPackage} from './plan';
import type {PolicyFacts} from './policy';

/** The server's response to issuing a quotation. A separate request saves the quotation. */
export interface IssuedQuotation {
  /** The PDF, as a URL or as Base64 data. */
  url: string;
  /** URL of the quotation as an image. */
  url_img: string;
  filename: string;
  /** Premium of the compulsory cover. */
  price?: MoneyValue;
}

/** The data of a quotation that is sent both to issue and to save it. */
interface QuotationData extends PolicyFacts {
  /** Code of the line of business. Motor quotations have several codes, such as "AUTO" and "KEY". */
  flow?: string;
  /** Code of the seller. */
  cuscode?: string | null;
  /** Quotation number of the policy that is renewed. */
  quo_num_old?: string | null;
  chanel_buy?: string;
  /** Always empty. */
  status_work_transfer?: string;

  // The customer.
  title?: string;
  name?: string;
  lastname?: string | null;
  tel?: string;
  birthDate?: string;
  address?: string;
  zipcode?: string;

  // The car.
  /** Usage code of the car. */
  no_car?: number | string;
  addon?: string;
  year_warranty?: string;

  // The price.
  /** "yes" with compulsory cover, "no" without, "yeson" for compulsory cover only. */
  prb?: string;
  /** Premium of a manually entered quotation or a renewal. Plans from a price comparison have their own. */
  amount_inc?: MoneyValue;
  /** Premium of the compulsory cover. */
  amount_prb?: MoneyValue;
  discount?: MoneyValue;
  /** Number of instalments, and the code of the instalment condition. */
  type_pay?: MoneyValue;
  condition_install?: string;
  /** Whether the prices are those for government officers. */
  is_government_officer?: ServerFlag;

  // Motor plans from a price comparison.
  package_chosse?: readonly PlanPackage[];
  /** The answers about the driver, and the changed covers of a customised plan. */
  answer?: DriverAnswers;
  tariffList?: CoverAmounts;
  ThanachartCustomize?: DriverDiscount;
}

/** A plan for compulsory motor cover only. */
interface CompulsoryOffer {
  company_name: string;
  data: {amount_prb?: MoneyValue};
}

/** A request to issue a quotation. */
export interface QuotationRequest extends QuotationData {
  /**
   * The selected plans, each as the string by which the server identifies it. Missing for a manually entered quotation
   * or a renewal, unless it is for compulsory cover only.
   */
  no?: readonly (string | CompulsoryOffer)[] | null;
  /** Number of the price check that the insurer has answered. */
  order_run?: string;
  /** Marks manually entered non-motor quotations and non-motor renewals, which are saved at other endpoints. */
  jobType?: string;
  id_card?: string;

  /** Make of the car. Requests for selected motor plans and for compulsory cover call it `brands`. */
  brand?: string;
  brands?: string;
  year?: number | string;
  series?: string;
  sub_series?: string;
  /** Region of the licence plate. The price comparison doesn't ask for its province (`carprovince`). */
  selectprovince_car?: string;
  /** Type of repair, for manually entered quotations. */
  repair_car?: string;

  /** The insurer of the compulsory cover, if it is included in a manually entered quotation. */
  company_prb?: string;
  assured_catch_fire?: MoneyValue;
  assured_flood?: MoneyValue;
  /** Premium before tax. */
  amount_before_vat?: MoneyValue;
  /** Premium including the compulsory cover. */
  amount_inc_prb?: MoneyValue;
  discount_kuv?: MoneyValue;
  /** "yes" if the quotation shows instalments. */
  show_ins?: string;
  show_price?: MoneyValue;
  /** Whether the user has selected the cheaper offer of another insurer for a renewal (`data_kpi`). */
  confirm_kpi?: boolean;
}

/** A request to save an issued quotation, or a plan that a member has selected. */
export interface SaveQuotationRequest extends QuotationData {
  /**
   * The selected plans, each as the string by which the server identifies it. For compulsory cover only, this is the
   * insurer's name. Missing for a manually entered quotation or a renewal.
   */
  plans?: readonly string[];
  /** ID of the price comparison from which the quotation was created. */
  uuid?: string;
  /** How the quotation was created (see `WaitItem`). */
  type_status?: string;
  /** Job type, such as "งานต่ออายุ" (renewal). `workTypes.ts` lists all types. */
  type_work?: string;
  idcard?: string;
  /** The values of `prb` and `camera`, for plans from a price comparison. */
  selectprb?: string;
  selectcamera?: string;
  /** Premium before tax. */
  amount?: MoneyValue;
  /** Premium of the compulsory cover. Quotations for compulsory cover only call it `amount_prb`. */
  priceprb?: MoneyValue;
  show_price_transfer?: MoneyValue;
  /** Region of the licence plate. */
  carprovince_type?: string;
}

/** An issued quotation: its files, and the data that was sent to issue it. */
export interface IssuedItem extends QuotationRequest {
  /** Identifies the price comparison from which the quotation was created. */
  uuid?: string;
  // Files.
  filename?: string;
  quo_url?: string;
  quo_img?: string;
  quo_img_s?: string;
  flow_shared?: unknown;

  /** Title of the screen on which the plans were selected. */
  iconType?: string;
  // Further data of manually entered quotations.
  type_holder?: string;
  birth_day?: string;
  birth_month?: string;
  birth_year?: number | string;
  id_motor_1?: string;
  id_motor_2?: string;
}

/** A saved quotation for which no job has been submitted yet. */
export interface WaitItem {
  quo_num: string;
  name?: string;
  /** Licence plate, for motor quotations only. */
  number_car?: string;
  tel?: string;
  status?: string;
  /**
   * How the quotation was created, e.g. "key" (entered manually, or a renewal), "auto" (from selected plans), "code"
   * (price check for a code transfer) or "new" (price check for new cover).
   */
  type_status?: string;
  /** "yeson" if the quotation only contains compulsory cover. */
  prb?: string;
  datestart?: string;
  /** Thai name of the insurance type. Quotations without it are for motor insurance. */
  type_insure?: string | null;
  flow?: string;
  plans?: readonly {company?: string}[] | null;
  /** Thai name of the COVID product. */
  typecovid?: string;
}

/** The server's response to saving a quotation. */
export interface SavedQuotation {
  quo_num: string;
}

/** A plan in a saved quotation. */
export interface SavedPlan extends PolicyFacts {
  /** Name of the plan, or its number in the price list. */
  p_name?: string;
  company_url?: string;
  amount_inc?: number | string;
  amount_prb?: number | string;
  amount_inc_prb?: number | string;
  /** Whether `amount_inc` includes a discount that depends on the driver. */
  tanachart_customize?: ServerFlag;
  /** Line of business, for non-motor plans only. */
  flow?: string;
}

/** The plan that the customer has chosen from a saved quotation. */
export interface PlanChoice extends Omit<SavedPlan, 'p_name'> {
  quo_num: string;
  /** Name of the plan (`p_name`). */
  cusnop?: string;
}

/** A saved quotation, with the plans from which the customer can choose. */
export interface SavedPlans extends Pick<PolicyFacts, 'type_insure' | 'type' | 'material_type'> {
  flow?: string;
  plans?: readonly SavedPlan[] | null;
}

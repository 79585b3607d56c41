import type {ServerFlag} from '@/core/types/records';
import type {InstalmentChoice, MoneyValue} from './payment';
import type {DriverDiscount, PlanCustomization, PlanPackage} from './plan';
import type {Customer, InsuranceKind, ListedSale, PolicyFacts, PolicyHolder, Premiums} from './policy';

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

/**
 * The data of a quotation that is sent both to issue and to save it. `amount_inc` is the premium of a manually entered
 * quotation or a renewal. Plans from a price comparison have their own.
 */
interface QuotationData
  extends PolicyFacts,
    Customer,
    QuotationKind,
    Premiums,
    InstalmentChoice,
    Partial<PlanCustomization> {
  /** Code of the seller. */
  cuscode?: string | null;
  chanel_buy?: string;
  /** Always empty. */
  status_work_transfer?: string;

  // The car.
  addon?: string;
  year_warranty?: string;

  // The price.
  discount?: MoneyValue;
  /** Whether the prices are those for government officers. */
  is_government_officer?: ServerFlag;

  /** ID of the price comparison from which the quotation was created. */
  uuid?: string;
  // Motor plans from a price comparison.
  package_chosse?: readonly PlanPackage[];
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
   * The selected plans, each as the string by which the server identifies it. For compulsory cover only, the list
   * contains the plans themselves. Missing for renewals, price checks and all other manually entered quotations.
   */
  no?: readonly (string | CompulsoryOffer)[] | null;
  /** Number of the price check that the insurer has answered. */
  order_run?: string;
  /** Marks manually entered non-motor quotations and non-motor renewals, which are saved at other endpoints. */
  jobType?: string;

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
  discount_kuv?: MoneyValue;
  /** "yes" if the quotation shows instalments. */
  show_ins?: string;
  show_price?: MoneyValue;
  /** Whether the user has selected the cheaper offer of another insurer for a renewal (`data_kpi`). */
  confirm_kpi?: boolean;
}

/** A request to save an issued quotation, or a plan that a member has selected. */
export interface SaveQuotationRequest extends QuotationData, PolicyHolder {
  /**
   * The selected plans, each as the string by which the server identifies it. For compulsory cover only, this is the
   * insurer's name. Missing for renewals, price checks and all other manually entered quotations.
   */
  plans?: readonly string[] | null;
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

/** An issued quotation: its files, and the data that was sent to issue it. It has a `quo_num` once it is saved. */
export interface IssuedItem extends QuotationRequest, Partial<SavedQuotation> {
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
export interface WaitItem
  extends ListedSale,
    SavedSale,
    QuotationKind,
    InsuranceKind,
    Pick<PolicyFacts, 'datestart' | 'typecovid'> {
  plans?: readonly InsuranceKind[] | null;
}

/** The number of a saved quotation. It stays the same for the sale and its job. */
export interface SavedQuotation {
  quo_num: string;
}

/** The number and the status of a sale. */
export interface SavedSale extends SavedQuotation {
  /**
   * Status of the sale, such as "wait-pay" while a payment is pending. `isPaidStatus` tells whether it is paid.
   * "verify" as long as the submitted job can be corrected.
   */
  status?: string;
}

/** The line of business of a plan. */
export interface PlanKind {
  /** Code of the line of business; motor if missing. Motor quotations have several codes, such as "AUTO" and "KEY". */
  flow?: string;
  /** Whether a motor plan is customised: its premium then includes a discount that depends on the driver. */
  tanachart_customize?: ServerFlag;
}

/** The line of business and the origin of a quotation. */
export interface QuotationKind extends PlanKind {
  /**
   * How the quotation was created, e.g. "key" (entered manually, or a renewal), "auto" (from selected plans), "code"
   * (price check for a code transfer) or "new" (price check for new cover).
   */
  type_status?: string;
  /** Job type, such as "งานต่ออายุ" (renewal). `workTypes.ts` lists all types. */
  type_work?: string;
  /** "yes" with compulsory cover, "no" without, "yeson" for compulsory cover only. */
  prb?: string;
}

/** A plan in a saved quotation. */
export interface SavedPlan extends PolicyFacts, Premiums, PlanKind {
  /** Name of the plan, or its number in the price list. */
  p_name?: string;
}

/** The plan that the customer has chosen from a saved quotation. */
export interface PlanChoice extends Omit<SavedPlan, 'p_name'> {
  quo_num: string;
  /** Name of the plan (`p_name`). */
  cusnop?: string;
}

/** A saved quotation, with the plans from which the customer can choose. */
export interface SavedPlans extends PolicyFacts, PlanKind {
  plans?: readonly SavedPlan[] | null;
}

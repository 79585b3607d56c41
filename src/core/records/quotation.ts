import type {ServerFlag} from '@/core/types/records';
import type {HolderAnswers} from './job';
import type {InstalmentAnswers, MoneyValue, PaymentRecord} from './payment';
import type {DriverDiscount, PlanCustomization, PlanPackage} from './plan';
import type {Customer, JobFigures, ListedSale, PolicyFacts} from './policy';
import type {PriceCheckRequest} from './priceCheck';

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
    Pick<JobFigures, 'amount_inc' | 'amount_prb'>,
    Pick<PaymentRecord, 'flow' | 'prb' | 'year_warranty' | 'type_pay' | 'condition_install'>,
    Partial<PlanCustomization> {
  /** Code of the seller. */
  cuscode?: string | null;
  chanel_buy?: string;
  /** Always empty. */
  status_work_transfer?: string;

  // The car.
  addon?: string;

  // The price.
  discount?: MoneyValue;
  /** Whether the prices are those for government officers. */
  is_government_officer?: ServerFlag;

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
export interface QuotationRequest
  extends QuotationData,
    Pick<JobFigures, 'amount_inc_prb'>,
    Pick<InstalmentAnswers, 'show_ins'>,
    Pick<HolderAnswers, 'id_card'>,
    Partial<Pick<PriceCheckRequest, 'order_run'>> {
  /**
   * The selected plans, each as the string by which the server identifies it. Missing for a manually entered quotation
   * or a renewal, unless it is for compulsory cover only.
   */
  no?: readonly (string | CompulsoryOffer)[] | null;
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
  show_price?: MoneyValue;
  /** Whether the user has selected the cheaper offer of another insurer for a renewal (`data_kpi`). */
  confirm_kpi?: boolean;
}

/** A request to save an issued quotation, or a plan that a member has selected. */
export interface SaveQuotationRequest
  extends QuotationData,
    Pick<PaymentRecord, 'type_status' | 'type_work' | 'idcard' | 'amount' | 'priceprb' | 'show_price_transfer'> {
  /**
   * The selected plans, each as the string by which the server identifies it. For compulsory cover only, this is the
   * insurer's name. Missing for a manually entered quotation or a renewal.
   */
  plans?: readonly string[];
  /** ID of the price comparison from which the quotation was created. */
  uuid?: string;
  /** The values of `prb` and `camera`, for plans from a price comparison. */
  selectprb?: string;
  selectcamera?: string;
  /** Region of the licence plate. */
  carprovince_type?: string;
}

/** An issued quotation: its files, and the data that was sent to issue it. It has a `quo_num` once it is saved. */
export interface IssuedItem extends QuotationRequest, Pick<SaveQuotationRequest, 'uuid'>, Partial<SavedQuotation> {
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
    Pick<PaymentRecord, 'flow' | 'type_insure' | 'typecovid' | 'type_status' | 'status' | 'prb' | 'datestart'> {
  plans?: readonly Pick<PolicyFacts, 'company'>[] | null;
}

/** The number of a saved quotation. It stays the same for the sale and its job. */
export interface SavedQuotation {
  quo_num: string;
}

/** A plan in a saved quotation. */
export interface SavedPlan
  extends PolicyFacts,
    Pick<JobFigures, 'amount_inc' | 'amount_prb' | 'amount_inc_prb'>,
    Pick<PaymentRecord, 'flow' | 'tanachart_customize'> {
  p_name?: string;
}

/** The plan that the customer has chosen from a saved quotation. */
export interface PlanChoice extends Omit<SavedPlan, 'p_name'> {
  quo_num: string;
  /** Name of the plan (`p_name`). */
  cusnop?: string;
}

/** A saved quotation, with the plans from which the customer can choose. */
export interface SavedPlans extends Pick<SavedPlan, 'flow' | 'type_insure' | 'type' | 'material_type'> {
  plans?: readonly SavedPlan[] | null;
}

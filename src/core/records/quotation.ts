import type {OpenRecord, ServerFlag} from '@/core/types/records';
import type {MoneyValue} from './payment';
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

/**
 * An issued quotation: its files, and the data that was sent to issue it. This data depends on the line of business.
 */
export interface IssuedItem {
  /** Code of the line of business. Motor quotations have several codes, such as "AUTO" and "KEY". */
  flow?: string;
  /** Identifies the price comparison from which the quotation was created. */
  uuid?: string;
  /** Marks manually entered non-motor quotations and non-motor renewals, which are saved at other endpoints. */
  jobType?: string;
  // Files.
  filename?: string;
  quo_url?: string;
  quo_img?: string;
  quo_img_s?: string;
  flow_shared?: unknown;
  // The customer.
  cuscode?: unknown;
  title?: unknown;
  name?: string;
  lastname?: unknown;
  tel?: unknown;
  id_card?: unknown;
  type_holder?: unknown;
  birth_day?: unknown;
  birth_month?: unknown;
  birth_year?: unknown;
  birthDate?: unknown;
  // The car.
  brand?: unknown;
  brands?: unknown;
  year?: unknown;
  series?: unknown;
  sub_series?: unknown;
  no_car?: unknown;
  number_car?: unknown;
  /** Province of the licence plate. The price comparison only asks for its region (`selectprovince_car`). */
  carprovince?: unknown;
  selectprovince_car?: unknown;
  id_motor2?: unknown;
  id_motor_1?: unknown;
  id_motor_2?: unknown;
  camera?: unknown;
  // The address.
  address?: unknown;
  province?: unknown;
  amphoe?: unknown;
  district?: unknown;
  zipcode?: unknown;
  // The cover.
  iconType?: string;
  type_insure?: string;
  /** Selected plans. */
  no?: readonly OpenRecord[] | null;
  type?: unknown;
  repair_type?: unknown;
  repair_car?: unknown;
  addon?: unknown;
  prb?: unknown;
  company_prb?: unknown;
  year_warranty?: unknown;
  assured_catch_fire?: unknown;
  assured_flood?: unknown;
  answer?: unknown;
  tariffList?: unknown;
  package_chosse?: unknown;
  ThanachartCustomize?: unknown;
  is_government_officer?: unknown;
  // Price and payment.
  amount_before_vat?: unknown;
  amount_prb?: unknown;
  discount?: unknown;
  discount_kuv?: unknown;
  show_ins?: unknown;
  show_price?: unknown;
  type_pay?: unknown;
  condition_install?: unknown;
  // The sale.
  quo_num_old?: unknown;
  chanel_buy?: unknown;
  status_work_transfer?: unknown;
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
  p_name?: string;
  company_url?: string;
  amount_inc?: number | string;
  amount_prb?: number | string;
  amount_inc_prb?: number | string;
  tanachart_customize?: ServerFlag;
  /** Line of business, for non-motor plans only. */
  flow?: string;
}

/** A saved quotation, with the plans from which the customer can choose. */
export interface SavedPlans {
  flow?: string;
  plans?: readonly SavedPlan[] | null;
}

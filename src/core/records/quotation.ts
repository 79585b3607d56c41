import type {Mark, OpenRecord} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {PolicyFacts} from './policy';

/** The papers of a quotation that isn't saved yet. */
export interface IssuedQuotation {
  /** The PDF: its address, or the document itself in Base64. */
  url: string;
  /** Address of its picture. */
  url_img: string;
  filename: string;
  /** That of the compulsory cover. */
  price?: MoneyValue;
}

/**
 * An issued quotation on its way to the next screens: what it was asked for with, and its papers. Lines of insurance
 * differ in what it holds besides.
 */
export interface IssuedItem {
  /** Code of the line, or of the way on which a motor quotation came about. */
  flow?: string;
  /** Names the price comparison from which it comes. */
  uuid?: string;
  /** Set for a non-motor offer that was keyed by hand. */
  jobType?: string;
  // Its papers.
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
  /** The province of the plate. A comparison only knows the region. */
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
  /** The chosen plans. */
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
  // The price, and how it is paid.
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

/** A saved quotation that has not become a job yet. The server's record travels on to the next screen as it is. */
export interface WaitItem {
  quo_num: string;
  name?: string;
  /** Plate, of motor quotations. */
  number_car?: string;
  tel?: string;
  status?: string;
  /** Kind of the job: "key", "auto", "code", "new" or another text. */
  type_status?: string;
  /** "yeson" for compulsory cover alone. */
  prb?: string;
  datestart?: string;
  /** Thai name of the insurance type; motor when missing. */
  type_insure?: string | null;
  flow?: string;
  plans?: readonly {company?: string}[] | null;
  /** Kind of a COVID product. */
  typecovid?: string;
}

/** What tells of a quotation that it was saved. */
export interface SavedQuotation {
  quo_num: string;
}

/** An insurer's plan of a saved quotation. */
export interface SavedPlan extends PolicyFacts {
  p_name?: string;
  company_url?: string;
  amount_inc?: number | string;
  amount_prb?: number | string;
  amount_inc_prb?: number | string;
  tanachart_customize?: Mark;
  /** Line of insurance, of the plans beside motor. */
  flow?: string;
}

/** A saved quotation with the plans out of which the customer chooses. */
export interface SavedPlans {
  flow?: string;
  plans?: readonly SavedPlan[] | null;
}

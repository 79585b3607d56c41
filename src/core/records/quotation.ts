import type {OpenRecord} from '@/core/types/records';

/** The papers of a quotation that isn't saved yet. */
export interface IssuedQuotation extends OpenRecord {
  /** The PDF: its address, or the document itself in Base64. */
  url: string;
  /** Address of its picture. */
  url_img: string;
  filename: string;
}

/** A saved quotation that has not become a job yet. The server's record travels on to the next screen as it is. */
export interface WaitItem extends OpenRecord {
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
  plans?: readonly unknown[] | null;
  /** Kind of a COVID product. */
  typecovid?: string;
}

/** An insurer's plan of a saved quotation. */
export interface SavedPlan extends OpenRecord {
  p_name?: string;
  company?: string;
  company_url?: string;
  assured_insurance_capital1?: number | string;
  amount_inc?: number | string;
  amount_prb?: number | string;
  deductible?: number | string;
  tanachart_customize?: number | string;
}

/** A saved quotation with the plans out of which the customer chooses. */
export interface SavedPlans extends OpenRecord {
  plans?: readonly SavedPlan[] | null;
}

import type {FieldOption} from '@/core/types/form';
import type {ServerFlag} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {PolicyHolder} from './policy';
import type {QuotationKind} from './quotation';

/** A main plan for life insurance, or a rider. */
export interface LifeCover {
  logo_path?: string;
  company?: string;
  name_package?: string;
  /** Short description of a rider. */
  short_description?: string;
  /** Sum insured of a rider. */
  option?: number | string;
  /** Sum insured of a main plan. If missing or 0, the buyer chooses the sum. */
  sum_insured?: number | string;
  minimum_sum_insured?: MoneyValue;
  maximum_sum_insured?: MoneyValue;
  /** Yearly premium. */
  premium?: number;
  premium_after_discount?: number;
  /** Member discount in per cent. */
  percent_discount?: MoneyValue;
}

/** How often a life premium is paid. */
export interface PaymentInterval {
  /** Payment interval of the premium, such as "รายปี" (yearly). */
  pay_period?: string | null;
}

/** A life plan with its price. */
export interface LifePlan extends PaymentInterval {
  main?: LifeCover | null;
  additional?: readonly LifeCover[] | null;
  /** A number, or a string with thousands separators. */
  total_premium?: number | string | null;
  total_premium_after_discount?: number | null;
  total_discount?: MoneyValue;
  total_premium_per_period?: number | string | null;
}

export interface LifeInsurer {
  company: string;
  logo_path: string;
  /** "active" if the insurer's life packages can be selected. Not used for manually entered plans. */
  status?: string;
}

/** The answers about the person to be insured (`age` to `career`) and the payer (`personal_age` to `income`). */
export interface LifeNeeds {
  age?: string;
  gender?: string;
  /** Whether the person smokes. */
  question1?: string;
  career?: string;
  /** Whether this person also pays the premium. If not, the answers with the prefix `personal_` are about the payer. */
  question2?: string;
  personal_age?: string;
  personal_gender?: string;
  personal_career?: string;
  /** Highest yearly income of the payer. */
  income?: number | string;
}

/** A life insurance package: a main plan, with or without riders. */
export interface LifePackageSet {
  set_package_name: string;
  /** Type of the package, such as "สุขภาพ" (health). The constant `filter_life_main_clean` lists all types. */
  set_type: string;
  main: LifeCover;
  additional?: readonly LifeCover[];
  min_age: number;
  max_age: number;
  /** Lowest premium of the package; 0 or empty if the buyer chooses the sum insured. */
  total_premium: number | string;
  total_premium_with_discount?: MoneyValue;
  detail?: readonly string[];
  remark?: readonly string[];
  /** Payment intervals that agents can offer to their customers. */
  period?: readonly string[];
  /** How often the package has been sold, for the list of best-selling packages. */
  count?: number;
}

/** A request to calculate one person's premium for a package. */
export interface LifePremiumRequest {
  set_package_name: string;
  company?: string;
  main: LifeCover;
  additional: readonly LifeCover[];
  /** Date of birth, "YYYY-MM-DD" in the common era. */
  birthDate: string;
  sex: 'M' | 'F';
  pay_period: string;
}

export interface QuotedCover {
  name_package: string;
  premium: number;
  /** Member discount in per cent. */
  discount_percent?: MoneyValue;
}

export interface LifePremium {
  main: QuotedCover;
  /** The riders, in the same order as in the request. */
  additional: readonly QuotedCover[];
  age: number;
  total_premium_per_period: number;
}

/** A request for the cost and benefits of a package, year by year. */
export type LifeSummaryRequest = LifePlan &
  Pick<LifePremiumRequest, 'set_package_name' | 'company' | 'main' | 'additional' | 'sex'> & {age: number};

/** A package with its price and the data entered about the insured. */
type LifeChosenPlan = LifeSummaryRequest & {
  title?: string;
  name?: string;
  lastname?: string;
  tel?: string;
  birth_day: string;
  birth_month: string;
  /** In the Buddhist era. */
  birth_year: string;
};

/**
 * A package with its price for one person. `summaryObj` is used to request the yearly cost and benefits of the package,
 * `DetailObj` to issue a quotation.
 */
export interface LifePackageChoice {
  fullName: string;
  summaryObj: LifeSummaryRequest;
  DetailObj: LifeChosenPlan;
}

/** A request to issue a quotation for a package. */
export type LifeQuotationRequest = Omit<LifeChosenPlan, 'title' | 'name' | 'lastname' | 'tel' | 'age'> &
  Record<'title' | 'name' | 'lastname' | 'tel' | 'age', string>;

/** A cover as sent to save a plan. Its premium can be a string with thousands separators. */
export type SentLifeCover = Omit<LifeCover, 'premium'> & {premium?: MoneyValue};

/** A request to save a plan from an issued quotation, or one that was entered manually. */
export interface SaveLifePlanRequest
  extends Omit<LifePlan, 'main' | 'additional'>,
    Partial<Pick<LifePremiumRequest, 'set_package_name' | 'company' | 'birthDate'>> {
  main: SentLifeCover;
  additional: readonly SentLifeCover[];
  /** Number of the issued quotation. The server assigns a number to a manually entered plan. */
  quo_num?: string;
  title: string;
  name: string;
  lastname: string;
  tel: string;
  sex: string;
  age: string;
}

export interface IssuedLifeQuotation {
  url: string;
  quo_num: string;
  filename: string;
}

/** An issued life quotation, as passed to the quotation screen and the application form. */
export interface LifeQuotationItem extends LifePackageChoice, Omit<LifeInformation, 'DetailObj'> {
  assuredNameLastname: string;
  quo_url: string;
  filename: string;
  /** First name of the insured, used when the quotation is shared. */
  name: string;
  /** Request body with which the PDF was issued. */
  PDFObj: LifeQuotationRequest;
  /** Request body for saving the quotation. */
  SaveOBJ: SaveLifePlanRequest;
}

/**
 * A quoted life plan with the insured's data, as passed to the application form, the payment screen and the job form.
 */
export interface LifeInformation {
  fullName: string;
  quo_num: string;
  assuredTitle: string;
  assuredName: string;
  assuredLastname: string;
  assuredTel: string;
  age: number;
  gender: 'ชาย' | 'หญิง';
  /** The plan. If it was loaded from the server, it also contains the insured's `gender` ("M" or "F"). */
  DetailObj: LifePlan & {age?: number; gender?: string};
}

/** The customer and the plan of a life quotation. */
export type LifeCustomer = Partial<Pick<LifeInformation, 'quo_num' | 'fullName' | 'assuredTel' | 'DetailObj'>>;

/** The questions of an application for life insurance. */
export interface ApplicationQuestions extends Pick<QuotationKind, 'type_status'> {
  /**
   * Codes of the health questions, such as "Q1", for the insured (`questionList`) and for the payer of the premium
   * (`questionList_payer`), in the order in which they are asked.
   */
  questionList?: readonly string[];
  questionList_payer?: readonly string[];
}

/** A life plan as stored by the server, with the insured's data and the health questions to ask. */
export interface SavedLifeInformation extends LifePlan, ApplicationQuestions {
  quo_num: string;
  title: string;
  name: string;
  lastname: string;
  tel: string;
  age: number | string;
  sex: string;
  /** Date of birth, "YYYY-MM-DD" in the common era; empty if unknown. */
  birthDate?: string;
  isAdult?: ServerFlag;
}

/** Details of an answer to a health question, such as the `disease` and the `date`. */
export type LifeHealthDetail = Readonly<Record<string, string>>;

/** The answer to a health question. */
export interface LifeHealthAnswer {
  answer: string;
  /** The ticked options of a checklist, keyed by label. */
  symptom?: Readonly<Record<string, true>>;
  /** A list if the question is about several companies, illnesses or symptoms. */
  detail?: LifeHealthDetail | readonly LifeHealthDetail[];
  /** Only for the question about height and weight. */
  height?: string;
  weight?: string;
}

/** One person's answers to the health questions, keyed by the code of the question, such as "Q1". */
export type LifeQuestionAnswers = Readonly<Record<string, LifeHealthAnswer>>;

type BeneficiaryAddress =
  'house_number' | 'village' | 'moo' | 'alley' | 'road' | 'zipcode' | 'district' | 'amphoe' | 'province';

/**
 * A person who receives a share of the sum insured (`percent`) if the insured dies. `relation` is the relation to the
 * insured. Missing answers are empty strings in the form, and "-" in the application that is sent to the server.
 */
export type LifeBeneficiary = Record<
  'title' | 'name' | 'lastname' | 'age' | 'relation' | 'idcard' | 'percent' | BeneficiaryAddress,
  string
>;

/**
 * A customer's application for life insurance, as sent to the server. It also contains the other answers of the
 * application form.
 */
export interface LifeApplication extends PolicyHolder, ApplicationQuestions {
  quo_num: string;
  sex?: string;
  email?: string;
  carreer?: string;
  annual_income?: string;
  /** Postcode of the workplace. */
  work_zipcode?: string;
  father_name?: string;
  mother_name?: string;
  /** How the insurer pays the customer. */
  payback_method?: string;
  house_number?: string;
  village?: string;
  moo?: string;
  alley?: string;
  road?: string;
  beneficiary?: readonly LifeBeneficiary[];
  /** Answers about the tax status in the United States. */
  FATCA?: Readonly<Record<'no1' | 'no2' | 'no3' | 'no3_US_TIN' | 'no4', string>>;
  /** Expiry date of the ID card, "DD-MM-YYYY" in the Buddhist era. */
  exp_idcard?: string;
  // The person who pays the premium, if it isn't the insured.
  payer_title?: string;
  payer_name?: string;
  payer_lastname?: string;
  payer_sex?: string;
  payer_birthDate?: string;
  payer_idcard?: string;
  payer_zipcode?: string;
  payer_exp_idcard?: string;
  question?: LifeQuestionAnswers;
  question_payer?: LifeQuestionAnswers;
}

export type SignMethod = 'offline' | 'online';

/** Progress of signing an application for life insurance. */
export interface LifeSigningRecord {
  /** URL of the document to sign. */
  applicant: string;
  require_payer: ServerFlag;
  is_sign: ServerFlag;
  sign_method?: SignMethod | '' | null;
  is_main_sign: ServerFlag;
  is_payer_sign: ServerFlag;
  is_agent_sign: ServerFlag;
  /** Place of signing. The server may also send the string "null". */
  location?: string | null;
  /** "sign" when the application is ready to be signed, "sign-succ" once the customers have signed it online. */
  status: string;
}

/** Options for a manually entered life plan: the insurer's main plans and riders. */
export interface LifeKeyPackages {
  main: readonly FieldOption[];
  additional: readonly FieldOption[];
}

export interface LifeDocumentSet {
  company: string;
  files: readonly {filename: string; path: string}[];
}

/** Premiums and benefits of one policy year. */
export interface LifeSummaryYearRow {
  age: number;
  premium: number;
  total_premium: number;
  payback: number;
  total_payback: number;
  death_benefit?: number;
  cash_surrender?: number;
  /** Member discount on the main plan. */
  discount_amount?: number;
  premium_with_discount?: number;
}

export interface LifeSummaryRiderRow {
  age: number;
  premium: number;
  percent_discount?: MoneyValue;
}

/** Cost and benefits of a package, year by year. */
export interface LifeSummary {
  age: number;
  main: LifeCover & {
    /** Type of the plan, such as "ตลอดชีพ" (whole life) or "ชั่วระยะเวลา" (term life). */
    type: string;
    /** For whole life insurance, the age at which the cover ends. Otherwise, the number of years that it lasts. */
    coverage_time: number | string;
    /** "until" if premiums are paid until the age `pay_time`. Otherwise, they are paid for `pay_time` years. */
    pay_type?: string;
    pay_time: number | string;
    maturity_benefit?: number | string;
    tax_allowance?: string;
    ishave_payback?: string;
    detail?: readonly string[];
  };
  table: readonly LifeSummaryYearRow[];
  additional: readonly (LifeCover & {
    table?: readonly LifeSummaryRiderRow[];
    coverage?: readonly {coverage: string; value: string}[];
  })[];
}

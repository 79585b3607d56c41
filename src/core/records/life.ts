import type {FieldOption, ValueMap} from '@/core/types/form';
import type {Mark, OpenRecord} from '@/core/types/records';
import type {MoneyValue} from './payment';

// Life insurance, from the package to the signed application.

/** The main plan of a package or a rider to it. */
export interface LifeCover {
  logo_path?: string;
  company?: string;
  name_package?: string;
  /** A rider in one line. */
  short_description?: string;
  /** A rider's sum insured. */
  option?: number | string;
  /** The main plan's; without one the buyer chooses it. */
  sum_insured?: number | string;
  minimum_sum_insured?: MoneyValue;
  maximum_sum_insured?: MoneyValue;
  /** A year's premium. */
  premium?: number;
  premium_after_discount?: number;
  /** The member's discount, as a quotation has it. */
  percent_discount?: MoneyValue;
}

/** A plan with its price. */
export interface LifePlan {
  main?: LifeCover | null;
  additional?: readonly LifeCover[] | null;
  /** A number, or a text already grouped in thousands. */
  total_premium?: number | string | null;
  total_premium_after_discount?: number | null;
  total_discount?: MoneyValue;
  total_premium_per_period?: number | string | null;
  pay_period?: string | null;
}

export interface LifeInsurer {
  company: string;
  logo_path: string;
  /** Only the packages of an "active" insurer can be opened. The lists for keyed plans say nothing about it. */
  status?: string;
}

/** A main plan that is sold with fixed riders. */
export interface LifePackageSet {
  set_package_name: string;
  /** One of the types of `filter_life_main_clean`. */
  set_type: string;
  main: LifeCover;
  additional?: readonly LifeCover[];
  min_age: number;
  max_age: number;
  /** What it costs at least; nothing where the buyer chooses the sum insured. */
  total_premium: number | string;
  total_premium_with_discount?: MoneyValue;
  detail?: readonly string[];
  remark?: readonly string[];
  /** How often an agent's customer may pay. */
  period?: readonly string[];
  /** How often it was sold, in the list of best sellers. */
  count?: number;
}

/** Whom a premium is asked for. */
export interface LifePremiumRequest {
  set_package_name: string;
  company?: string;
  main: LifeCover;
  additional: readonly LifeCover[];
  /** Year-month-day of the common era. */
  birthDate: string;
  sex: 'M' | 'F';
  pay_period: string;
}

export interface QuotedCover {
  name_package: string;
  premium: number;
  /** The member's discount. */
  discount_percent?: MoneyValue;
}

export interface LifePremium {
  main: QuotedCover;
  /** In the order in which they were asked for. */
  additional: readonly QuotedCover[];
  age: number;
  total_premium_per_period: number;
}

/** The question for the figures of every policy year. */
export type LifeSummaryRequest = LifePlan & {set_package_name: string; company?: string; age: number; sex: 'M' | 'F'};

/** The priced package as the quotation gets it, with what was typed about the insured. */
type LifeChosenPlan = LifeSummaryRequest & {
  title?: string;
  name?: string;
  lastname?: string;
  tel?: string;
  birth_day: string;
  birth_month: string;
  /** Of the Buddhist era. */
  birth_year: string;
};

/** A package with its price for one person. */
export interface LifePackageChoice {
  fullName: string;
  summaryObj: LifeSummaryRequest;
  DetailObj: LifeChosenPlan;
}

export interface IssuedLifeQuotation {
  url: string;
  quo_num: string;
  filename: string;
}

/** An issued life quotation on its way to the application. */
export interface LifeQuotationItem extends LifePackageChoice, Omit<LifeInformation, 'DetailObj'> {
  assuredNameLastname: string;
  quo_url: string;
  filename: string;
  /** By this name the quotation is shared. */
  name: string;
  /** What the quotation was issued for. */
  PDFObj: OpenRecord;
  /** What is saved of it. */
  SaveOBJ: OpenRecord;
}

/** A quoted life plan with the insured, as the screens from the application to the payment pass it on. */
export interface LifeInformation {
  fullName: string;
  quo_num: string;
  assuredTitle: string;
  assuredName: string;
  assuredLastname: string;
  assuredTel: string;
  age: number;
  gender: 'ชาย' | 'หญิง';
  /** What the server holds has the insured's age and sex once more, the latter as its code. */
  DetailObj: LifePlan & {age?: number; gender?: string};
}

/** Whose life quotation it is, as far as it is known. */
export type LifeCustomer = Partial<Pick<LifeInformation, 'quo_num' | 'fullName' | 'assuredTel' | 'DetailObj'>>;

/** What the server holds about an application. */
export interface SavedLifeInformation extends LifePlan {
  quo_num: string;
  title: string;
  name: string;
  lastname: string;
  tel: string;
  age: number | string;
  sex: string;
  /** Year-month-day of the common era; empty when it isn't known. */
  birthDate?: string;
  isAdult?: Mark;
  /** "key" for a plan that was keyed in. */
  type_status?: string;
  /** The health questions "Q1" to "Q21" that are asked, in this order. */
  questionList?: readonly string[];
  questionList_payer?: readonly string[];
}

/** The answers to the health questions of one person, by "Q1" to "Q21". */
export type LifeQuestionAnswers = OpenRecord;

/** The application as it is sent, with all answers of its form. */
export interface LifeApplication extends ValueMap {
  quo_num: string;
  questionList?: readonly string[];
  questionList_payer?: readonly string[];
  question?: LifeQuestionAnswers;
  question_payer?: LifeQuestionAnswers;
}

export type SignMethod = 'offline' | 'online';

/** How far the signing of an application has come. */
export interface LifeSigningRecord {
  /** Address of the document that is signed. */
  applicant: string;
  require_payer: Mark;
  is_sign: Mark;
  sign_method?: SignMethod | '' | null;
  is_main_sign: Mark;
  is_payer_sign: Mark;
  is_agent_sign: Mark;
  /** Where it is signed; the server also sends the word "null". */
  location?: string | null;
  /** "sign" while signatures are awaited online, "sign-succ" once they are there. */
  status: string;
}

/** What an insurer offers outside the packages. */
export interface LifeKeyPackages {
  main: readonly FieldOption[];
  additional: readonly FieldOption[];
}

export interface LifeDocumentSet {
  company: string;
  files: readonly {filename: string; path: string}[];
}

/** A policy year. */
export interface LifeSummaryYearRow {
  age: number;
  premium: number;
  total_premium: number;
  payback: number;
  total_payback: number;
  death_benefit?: number;
  cash_surrender?: number;
  /** The member's, on the main plan. */
  discount_amount?: number;
  premium_with_discount?: number;
}

interface LifeSummaryRiderRow {
  age: number;
  premium: number;
  percent_discount?: MoneyValue;
}

/** What a package costs and gives, year by year. */
export interface LifeSummary {
  age: number;
  main: LifeCover & {
    /** "ตลอดชีพ" for whole life, "ชั่วระยะเวลา" for a term, or another. */
    type: string;
    /** An age for whole life, else years. */
    coverage_time: number | string;
    /** "until" when `pay_time` is an age. */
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

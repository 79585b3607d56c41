import type {PickedFile} from '@/core/types/files';
import type {FieldOption} from '@/core/types/form';
import type {DateLists, PostalRecord} from './job';
import type {MoneyValue, TransferMethod} from './payment';
import type {Address, CoverPeriod, Covers, InsuranceKind, PolicyFacts} from './policy';

/** An insurer's plan for COVID or vaccine allergy cover. */
export interface CovidPlan extends Pick<Covers, 'waiting_time'> {
  no?: string | number;
  typecovid: string;
  company: string;
  /** URL of the insurer's logo. */
  logo_path?: string;
  name_package: string;
  /** Premium that the customer pays. */
  amount: number | string;
  /** Premium before VAT, on which the commission is calculated. */
  amount_before_vat: number | string;
  per_com: number | string;
  /** Minimum and maximum age in years, such as "1-65". */
  age: string;
  /** Sums insured for COVID (`detail…`) and for a vaccine allergy (`va_detail…`). */
  [cover: `detail${number}` | `va_detail${number}`]: MoneyValue;
  /** Terms and conditions. */
  [condition: `remark${number}`]: string;
}

/**
 * Option lists for several forms, such as the COVID application form. `data_year` contains years of birth, sorted so that
 * the index of a year is the age of people born in that year.
 */
export interface CovidDefaults extends DateLists {
  address?: readonly PostalRecord[] | null;
  /** Share of the commission that is withheld as tax, such as 0.03. */
  per_tax?: number | string;
  data_title?: readonly FieldOption[] | null;
  career?: readonly FieldOption[] | null;
  personal?: readonly FieldOption[] | null;
}

/** An application for COVID cover, as sent to save it as a quotation and to order the policy. */
export interface CovidApplication
  extends Address,
    Pick<CovidHolder, 'telplan' | 'idcard' | 'email' | 'date_birthday'>,
    Required<Pick<CovidPolicy, 'company' | 'name_product'>>,
    Pick<CovidPolicy, 'personal' | 'typecovid' | 'date_warranty' | 'date_exp'>,
    Pick<CovidSaleFigures, 'beanet_price' | 'combefore' | 'tax' | 'comtax'> {
  title?: string;
  name?: string;
  lastname?: string;
  sex?: string;
  career?: string;
  /** Name of the beneficiary, whose relation to the insured is in `personal`. */
  title_2?: string;
  personal_name?: string;
  personal_lastname?: string;
  /** Answers to the health questions, and details about them. */
  choice1?: string;
  choice2?: string;
  choice3?: string;
  detailchoice?: string;
  /** Job type: a new or a transferred policy. */
  typeworkcovid?: string;
  /** Premium before VAT. */
  amount?: MoneyValue;
  /** Refund for a transferred policy. */
  show_price?: MoneyValue;
}

/** An order for a COVID policy that has been saved as a quotation. */
export interface CovidOrder extends CovidApplication {
  quo_num: string;
  /** "qrcode" if the customer has paid by Thai QR code. */
  clickbank: string;
  chanel_main: TransferMethod;
  img_covid_idcard?: PickedFile | '';
  /** The transfer slip, or the refund receipt for a transferred policy. */
  img_covid_bill?: PickedFile | '';
}

/** A saved application form for COVID cover, with the plan. Most answers have the same keys as in the form. */
export interface SavedCovidSale extends Partial<Omit<CovidApplication, 'lastname'>> {
  quo_num: string;
  lastname?: string | null;
  /** Shows whether the sale is paid (see `isPaidStatus`). */
  status?: string;
  package?: readonly CovidPlan[] | null;
  Sex?: string;
  /** Mobile number of the insured. */
  tel?: string;
  /** Date of birth, "YYYY-MM-DD" in the common era. */
  birthDate?: string;
}

/** Data of a sold COVID policy: one record for each card of `DetailFollowCovid`. Dates are formatted for display. */
export interface CovidFollowDetail {
  customer?: CovidHolder | null;
  cus_address?: Address | null;
  insurance?: CovidPolicy | null;
  coverage?: Partial<CovidPlan> | null;
  other?: CovidSaleFigures | null;
}

export interface CovidHolder {
  /** Full name of the insured. */
  nameplan?: string;
  telplan?: string;
  idcard?: string;
  email?: string;
  date_birthday?: string;
}

/** A COVID policy. `personal` is the beneficiary. */
export interface CovidPolicy extends InsuranceKind, CoverPeriod, Pick<PolicyFacts, 'personal' | 'typecovid'> {
  typeins?: string;
  name_product?: string;
  datekey?: string;
}

/** Price and commission of the sale, and the URLs of its files. */
export interface CovidSaleFigures {
  beanet_price?: MoneyValue;
  /** Commission before tax (`combefore`) and after tax (`comtax`). */
  combefore?: MoneyValue;
  tax?: MoneyValue;
  comtax?: MoneyValue;
  status_com?: string;
  /** URL of the policy, or "SMS" if the customer receives the policy by text message. */
  file_ins?: string;
  file1?: string;
  file2?: string;
}

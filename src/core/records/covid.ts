import type {FieldOption, ValueMap} from '@/core/types/form';
import type {PostalRecord} from './job';
import type {MoneyValue} from './payment';

/** An insurer's plan of COVID or vaccine-allergy cover, with the texts of its conditions and the figures of its cover. */
export interface CovidPlan {
  no?: string | number;
  typecovid: string;
  company: string;
  /** Address of the insurer's logo. */
  logo_path?: string;
  name_package: string;
  /** The premium that the customer pays. */
  amount: number | string;
  /** The part of it on which the commission is counted. */
  amount_before_vat: number | string;
  per_com: number | string;
  /** Youngest and oldest age in years, such as "1-65". */
  age: string;
  /** Days until the cover begins. */
  waiting_time?: number | string;
  /** The sums of its covers: for COVID, and for an allergy to the vaccine. */
  [cover: `detail${number}` | `va_detail${number}`]: MoneyValue;
  /** The texts of its conditions. */
  [condition: `remark${number}`]: string;
}

/** What a COVID application chooses from. */
export interface CovidDefaults {
  address?: readonly PostalRecord[] | null;
  /** Part of the commission that is withheld as tax. */
  per_tax?: number | string;
  data_title?: readonly FieldOption[] | null;
  career?: readonly FieldOption[] | null;
  personal?: readonly FieldOption[] | null;
  data_day?: readonly FieldOption[] | null;
  data_month?: readonly FieldOption[] | null;
  /** The year at each position is the one in which people of that age were born. */
  data_year?: readonly FieldOption[] | null;
}

/** An application that was saved, under the names with which it was sent, and its plan. */
export interface SavedCovidSale extends ValueMap {
  quo_num: string;
  /** "tran-succ" when paid. */
  status?: string;
  package?: readonly CovidPlan[] | null;
  Sex?: string;
  /** The insured's mobile. */
  tel?: string;
  /** "YYYY-MM-DD" of the common era. */
  birthDate?: string;
}

/** A sold COVID policy, in the parts in which it is shown. Its dates are told as they are shown. */
export interface CovidFollowDetail {
  customer?: CovidHolder | null;
  cus_address?: CovidAddress | null;
  insurance?: CovidPolicy | null;
  coverage?: Partial<CovidPlan> | null;
  other?: CovidSaleFigures | null;
}

export interface CovidAddress extends Partial<Pick<PostalRecord, 'district' | 'amphoe' | 'province' | 'zipcode'>> {
  address?: string;
}

export interface CovidHolder {
  nameplan?: string;
  telplan?: string;
  idcard?: string;
  email?: string;
  date_birthday?: string;
}

export interface CovidPolicy {
  typeins?: string;
  company?: string;
  name_product?: string;
  /** Who gets the money. */
  personal?: string;
  datekey?: string;
  date_warranty?: string;
  date_exp?: string;
}

/** What the sale has cost and earned, and the addresses of its pictures. */
export interface CovidSaleFigures {
  beanet_price?: MoneyValue;
  /** The commission before and after its tax. */
  combefore?: MoneyValue;
  tax?: MoneyValue;
  comtax?: MoneyValue;
  status_com?: string;
  /** The policy; "SMS" when the customer gets it as a text message. */
  file_ins?: string;
  file1?: string;
  file2?: string;
}

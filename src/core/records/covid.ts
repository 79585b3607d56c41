import type {FieldOption, ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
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

/** A sold COVID policy, in the parts in which it is shown. */
export interface CovidFollowDetail {
  customer?: OpenRecord | null;
  cus_address?: OpenRecord | null;
  insurance?: OpenRecord | null;
  coverage?: OpenRecord | null;
  other?: OpenRecord | null;
}

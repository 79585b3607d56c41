import type {FieldOption} from '@/core/types/form';
import type {ServerFlag} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {Covers} from './policy';

/** The kind of price check: "CODE" for a code transfer (one insurer), "NEW" for new cover (up to four insurers). */
export type PriceCheckFlow = 'CODE' | 'NEW';

/** A price check, without the insurers' replies. */
export interface PriceCheckRequest {
  order_run: string;
  company?: string;
  number_car?: string;
  name?: string;
  /** Date on which the request was sent. */
  datekey?: string;
  /** "wait" at first, "active-code" once there is an offer, "reject" if no insurer offers a price. */
  status?: string;
  /** Whether the insurers have already been reminded today. */
  todayClick?: ServerFlag;
}

/** Option lists for the price check form. */
export interface PriceCheckLists {
  companies: readonly FieldOption[];
  brands: readonly FieldOption[];
  /** Provinces of licence plates. */
  address: readonly FieldOption[];
  /** Sales groups to which the user belongs. */
  group_sale: readonly FieldOption[];
  /** Options that combine a class of cover with a type of repair. */
  type: readonly FieldOption[];
}

/** An insurer's reply to a price check. */
export interface PriceCheckAnswer extends Covers {
  order_run: string;
  company?: string;
  company_url?: string;
  /** Name of the customer. */
  name?: string;
  brand?: string;
  brand_url?: string;
  model?: string;
  submodel?: string;
  yearcar?: string;
  /** Usage code of the car. */
  nocar?: string;
  /** Licence plate and its province, joined by "-". */
  number_car?: string;
  price_inc?: MoneyValue;
  amount_prb?: MoneyValue;
  /** "no" if there is no compulsory cover. */
  prb?: string;
  tunprakan?: MoneyValue;
  /** Deductible; "-" for none. */
  deduct?: MoneyValue;
  /** Class of cover. */
  type?: string;
  /** Class of cover and type of repair, such as "ชั้น 2+ ซ่อมอู่". */
  type_ins?: string;
  status?: string;
  /** Remark on the reply, such as the reason for a rejection. */
  comment?: string | null;
  /** URLs of the insurer's documents. */
  files?: readonly string[] | null;
}

/** A car and its price, with which the form for manually entered quotations starts. */
export type PricedCar = Partial<Omit<PriceCheckAnswer, 'files'>>;

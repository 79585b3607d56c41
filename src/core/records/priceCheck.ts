import type {FieldOption} from '@/core/types/form';
import type {ServerFlag} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {Contact, Covers, InsuranceKind, LicencePlate, Premiums} from './policy';

/** The kind of price check: "CODE" for a code transfer (one insurer), "NEW" for new cover (up to four insurers). */
export type PriceCheckFlow = 'CODE' | 'NEW';

/** A price check, without the insurers' replies. `number_car` is the licence plate and its province, joined by "-". */
export interface PriceCheckRequest extends InsuranceKind, Contact, LicencePlate {
  /** Number of the price check. */
  order_run: string;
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

/** An insurer's reply to a price check. `deduct` is "-" if there is no deductible. */
export interface PriceCheckAnswer extends Covers, Premiums, Omit<PriceCheckRequest, 'datekey' | 'todayClick'> {
  brand?: string;
  brand_url?: string;
  model?: string;
  submodel?: string;
  yearcar?: string;
  /** Usage code of the car. */
  nocar?: string;
  price_inc?: MoneyValue;
  /** "no" if there is no compulsory cover. */
  prb?: string;
  tunprakan?: MoneyValue;
  /** Remark on the reply, such as the reason for a rejection. */
  comment?: string | null;
  /** URLs of the insurer's documents. */
  files?: readonly string[] | null;
}

/** A car and its price, with which the form for manually entered quotations starts. */
export type PricedCar = Partial<Omit<PriceCheckAnswer, 'files'>>;

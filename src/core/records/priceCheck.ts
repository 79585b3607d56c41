import type {FieldOption} from '@/core/types/form';
import type {Mark} from '@/core/types/records';
import type {MoneyValue} from './payment';
import type {Covers} from './policy';

/** Whether one insurer is asked to take a car over, or several for new cover. */
export type PriceCheckFlow = 'CODE' | 'NEW';

/** A request to the staff to ask insurers for a price that no list has. */
export interface PriceCheckRequest {
  order_run: string;
  company?: string;
  number_car?: string;
  name?: string;
  /** Day on which it was sent. */
  datekey?: string;
  /** "wait", "active-code" when it is answered, "reject" when nobody offers a price. */
  status?: string;
  /** Whether it has been chased today. */
  todayClick?: Mark;
}

/** The lists from which a request is filled in. */
export interface PriceCheckLists {
  companies: readonly FieldOption[];
  brands: readonly FieldOption[];
  /** Provinces of licence plates. */
  address: readonly FieldOption[];
  /** The sale groups to which the user belongs. */
  group_sale: readonly FieldOption[];
  /** Classes of cover. */
  type: readonly FieldOption[];
}

/** What one insurer has answered. */
export interface PriceCheckAnswer extends Covers {
  order_run: string;
  company?: string;
  company_url?: string;
  /** The customer. */
  name?: string;
  brand?: string;
  brand_url?: string;
  model?: string;
  submodel?: string;
  yearcar?: string;
  /** Usage code of the car. */
  nocar?: string;
  /** Plate and its province, joined by "-". */
  number_car?: string;
  price_inc?: MoneyValue;
  amount_prb?: MoneyValue;
  /** "no" without compulsory cover. */
  prb?: string;
  tunprakan?: MoneyValue;
  /** "-" for none. */
  deduct?: MoneyValue;
  /** Class of the cover. */
  type?: string;
  /** Class and repair, such as "ชั้น 2+ ซ่อมอู่". */
  type_ins?: string;
  status?: string;
  /** What the staff write. */
  comment?: string | null;
  /** Addresses of the insurer's documents. */
  files?: readonly string[] | null;
}

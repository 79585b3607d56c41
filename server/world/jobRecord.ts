import type {LifeCover} from '@/core/records/life';
import type {PaidSale, PaymentDetail} from '@/core/records/payment';
import type {SoldPolicy} from '@/core/records/policy';
import type {RenewalItem} from '@/core/records/renewal';
import type {PickedFile} from '@/core/types/files';
import type {OpenRecord} from '@/core/types/records';
import type {Chase} from '../seed/chases';
import type {Endorsement} from '../seed/endorsements';
import type {Installment} from './installments';
import type {Signatures} from './lifeApplication';
import type {OfferCase} from './renewalOffer';

/** The endpoints tell one sale by several records, which name most of its values alike. */
type Told = SoldPolicy & Omit<PaymentDetail, keyof SoldPolicy>;

/** How it was paid, and what that earned. */
interface Payment extends Pick<PaidSale, 'clickbank' | 'name_credit'> {
  bill_slip?: string;
  installments?: Installment[];
  /** Pages of the signed contract. */
  con_ins?: string;
  con_ins2?: string;
  con_ins3?: string;
  com_final?: string | number;
  /** What it earns came off the price. */
  isPaidNet?: boolean;
  /** When the commission was paid. */
  com_paid?: string;
}

/** What the office does with a job that was handed in. */
interface OfficeNotes {
  /** When it was handed in, in milliseconds. */
  handedIn?: number;
  /** The files that came with it, by the parts of the form. */
  documents?: Record<string, PickedFile>;
  file_car_research?: string;
  event?: string;
  problem?: string;
  endorsements?: Endorsement[];
  chases?: Chase[];
  reply_name?: string;
  ems_insurance?: string;
  ems_gift?: string;
  status_detail?: string;
  cancel_date?: string;
  /** Code of a coupon that it has earned. */
  coupon?: string;

  /** Another year isn't wanted. */
  not_renewing?: boolean;
  /** Day of the last reminder. */
  reminded?: string;
  /** What the row of its renewal tells otherwise than most, and the offer. */
  renewal?: Partial<RenewalItem>;
  offerCase?: OfferCase;
}

interface CovidSale {
  name_product?: string;
  nameplan?: string;
  telplan?: string;
  email?: string;
  date_birthday?: string;
  beanet_price?: string | number;
  /** The commission before and after its tax. */
  combefore?: string;
  tax?: string;
  comtax?: string;
  img_covid_idcard?: string;
  img_covid_bill?: string;
}

interface LifeSale {
  set_package_name?: string;
  main?: LifeCover;
  additional?: readonly LifeCover[];
  total_premium?: number;
  total_premium_per_period?: number;
  /** The answers to its form. */
  application?: OpenRecord;
  signs?: Signatures;
}

/** All that can be known of a sale. */
export interface SaleRecord extends Told, Payment, OfficeNotes, CovidSale, LifeSale {
  firstname?: string;
  sex?: string;
  /** As a price search calls the birth date. */
  birthdate?: string;
  is_government_officer?: number | string | boolean;
  /** The name of the chosen plan. */
  p_name?: string;
}

import type {LifeApplication, LifeCover} from '@/core/records/life';
import type {PaidSale, PaymentDetail} from '@/core/records/payment';
import type {SoldPolicy} from '@/core/records/policy';
import type {RenewalItem} from '@/core/records/renewal';
import type {PickedFile} from '@/core/types/files';
import type {Chase} from '../seed/chases';
import type {Endorsement} from '../seed/endorsements';
import type {Installment} from './installments';
import type {Signatures} from './lifeApplication';
import type {OfferCase} from './renewalOffer';

/** All fields of a sale in the responses about policies and payments. */
type ResponseFields = SoldPolicy & Omit<PaymentDetail, keyof SoldPolicy>;

/** Data about the payment of a sale, and the commission. */
interface Payment extends Pick<PaidSale, 'clickbank' | 'name_credit'> {
  bill_slip?: string;
  installments?: Installment[];
  /** URLs of the pages of the signed instalment contract (`con_ins` to `con_ins3`). */
  con_ins?: string;
  con_ins2?: string;
  con_ins3?: string;
  com_final?: string | number;
  /** Extra commission of the chosen plan, in per cent. */
  com_sp?: number;
  /** Whether the commission was deducted from the price. */
  isPaidNet?: boolean;
}

/** Data about the processing and the renewal of a job. */
interface OfficeNotes {
  /** Time at which the job was submitted, in milliseconds. */
  submittedAt?: number;
  /** The files that were submitted with the job, by form field. */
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
  /** Code of a coupon that was earned with the job. */
  coupon?: string;

  /** Whether the policy is excluded from the renewal report, as it won't be renewed. */
  not_renewing?: boolean;
  /** Date of the last renewal reminder. */
  reminded?: string;
  /** Values that replace the calculated ones in the renewal report. */
  renewal?: Partial<RenewalItem>;
  /** Special cases of the renewal offer, such as a lower premium from another insurer. */
  offerCase?: OfferCase;
}

interface CovidSale {
  name_product?: string;
  nameplan?: string;
  telplan?: string;
  email?: string;
  date_birthday?: string;
  beanet_price?: string | number;
  /** Commission before tax (`combefore`), the tax (`tax`), and the commission after tax (`comtax`). */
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
  /** Answers to the application form. */
  application?: Partial<LifeApplication>;
  signs?: Signatures;
}

/** Optional fields of a sale. `Job` adds the required ones. */
export interface SaleRecord extends ResponseFields, Payment, OfficeNotes, CovidSale, LifeSale {
  firstname?: string;
  sex?: string;
  /** Date of birth that was entered for a price search. */
  birthdate?: string;
  is_government_officer?: number | string | boolean;
  /** Name of the chosen plan, or its number in the price list. */
  p_name?: string;
}

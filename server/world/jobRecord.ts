import type {CovidApplication, CovidHolder} from '@/core/records/covid';
import type {ChaseEntry} from '@/core/records/followup';
import type {InstallmentContract} from '@/core/records/installment';
import type {FollowItem, HolderAnswers, JobDetail, JobDocuments, JobHistoryRecord} from '@/core/records/job';
import type {LifeApplication, LifePackageSet, LifePlan} from '@/core/records/life';
import type {PaidSale, PaymentAmounts, PaymentDetail} from '@/core/records/payment';
import type {SoldPolicy} from '@/core/records/policy';
import type {QuotationRequest, SavedPlan, SaveQuotationRequest} from '@/core/records/quotation';
import type {RenewalItem} from '@/core/records/renewal';
import type {Endorsement} from '../seed/endorsements';
import type {Installment} from './installments';
import type {Signatures} from './lifeApplication';
import type {OfferCase} from './renewalOffer';

/** All fields of a sale in the responses about policies and payments. */
type ResponseFields = SoldPolicy & Omit<PaymentDetail, keyof SoldPolicy>;

/** Data about the payment of a sale, and the commission. */
interface Payment
  extends Pick<PaidSale, 'clickbank' | 'name_credit'>,
    Pick<InstallmentContract, 'con_ins' | 'con_ins2' | 'con_ins3'>,
    Pick<PaymentAmounts, 'com_final'> {
  /** URL of the transfer slip's image. */
  bill_slip?: string;
  installments?: Installment[];
  /** Extra commission of the chosen plan, in per cent. */
  com_sp?: number;
  /** Whether the commission was deducted from the price. */
  isPaidNet?: boolean;
}

/** Data about the processing and the renewal of a job. */
interface OfficeNotes
  extends Pick<JobDocuments, 'reply_name' | 'ems_insurance' | 'ems_gift'>,
    Pick<JobDetail, 'file_car_research'>,
    Pick<FollowItem, 'event'>,
    Pick<InstallmentContract, 'status_detail' | 'cancel_date'>,
    Pick<JobHistoryRecord, 'coupon'> {
  /** Time at which the job was submitted, in milliseconds. */
  submittedAt?: number;
  /** URLs of the files that were submitted with the job, by form field. */
  documents?: Record<string, string>;
  problem?: string;
  endorsements?: Endorsement[];
  chases?: ChaseEntry[];

  /** Whether the policy is excluded from the renewal report, as it won't be renewed. */
  not_renewing?: boolean;
  /** Date of the last renewal reminder. */
  reminded?: string;
  /** Values that replace the calculated ones in the renewal report. */
  renewal?: Partial<RenewalItem>;
  /** Special cases of the renewal offer, such as a lower premium from another insurer. */
  offerCase?: OfferCase;
}

/** An application for COVID cover, with the URLs of its files. */
interface CovidSale extends Partial<Omit<CovidApplication, keyof ResponseFields>>, Pick<CovidHolder, 'nameplan'> {
  img_covid_idcard?: string;
  img_covid_bill?: string;
}

interface LifeSale
  extends Partial<Pick<LifePackageSet, 'set_package_name' | 'main' | 'additional'>>,
    Pick<LifePlan, 'total_premium' | 'total_premium_per_period'> {
  /** Answers to the application form. */
  application?: Partial<LifeApplication>;
  signs?: Signatures;
}

/** Optional fields of a sale. `Job` adds the required ones. */
export interface SaleRecord
  extends ResponseFields,
    Payment,
    OfficeNotes,
    CovidSale,
    LifeSale,
    Pick<HolderAnswers, 'type_holder'>,
    Pick<SaveQuotationRequest, 'is_government_officer' | 'chanel_buy'>,
    Pick<QuotationRequest, 'amount_before_vat'>,
    Pick<SavedPlan, 'p_name'> {
  firstname?: string;
}

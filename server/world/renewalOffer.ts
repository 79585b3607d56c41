import {RENEWED_WORK} from '@/constants/jobs/workTypes';
import type {RenewalItem} from '@/core/records/renewal';
import {KRUNGTHAI, logo} from '../seed/insurers';
import {compulsoryPrice, coverClasses} from '../seed/motorOptions';
import type {Job} from './job';
import {paper} from './jobView';
import {amountOf} from './money';

/** Special cases of a renewal offer, which the seed data sets for some jobs. */
export interface OfferCase {
  /** Whether another insurer offers a lower premium for the car. */
  isCheaperElsewhere?: boolean;
  /** Whether the insurer doesn't accept instalments. If so, two other insurers also make an offer. */
  takesNoInstalments?: boolean;
  /** Whether the cover of the expiring policy is unknown. */
  hasNoDetails?: boolean;
}

const offerOf = (company: string, premium: number): Partial<RenewalItem> => ({
  company,
  company_url: logo(company),
  amount_inc_prb: premium.toFixed(2),
});

/** Returns the insurer's offer for renewing a policy, and in special cases the offers of other insurers. */
export function renewalOffer(job: Job): Partial<RenewalItem> {
  const {company = '', flow, renewal} = job;
  const {isCheaperElsewhere, takesNoInstalments, hasNoDetails}: OfferCase = job.offerCase ?? {};
  const premium = Math.round(amountOf(job.amount_inc) * 0.98);
  const data = {...offerOf(company, premium), ...(renewal?.amount_inc_prb && {amount_inc_prb: renewal.amount_inc_prb})};
  const common: Partial<RenewalItem> = {
    ...data,
    data,
    quo_num_old: job.quo_num,
    type_work: RENEWED_WORK,
    id_card: job.idcard,
    oldDetail: hasNoDetails ? null : 1,
    bill_exp: paper('renewal', job),
  };
  if (flow !== 'AUTO') {
    // Adds thousands separators, as the app displays the sum insured of non-motor policies unchanged.
    const tunprakan = amountOf(job.assured_insurance_capital1).toLocaleString('en');
    return {...common, tunprakan, assured_insurance_capital1: tunprakan};
  }
  const cheaperOffer: Partial<RenewalItem> = {kpi_status: 'yes', data_kpi: offerOf(KRUNGTHAI, premium * 0.93)};
  const offersWithInstalments: Partial<RenewalItem> = {
    current_transfer_company: company,
    transfer_company: {
      thaisri: offerOf('ไทยศรีประกันภัย', premium * 1.01),
      muangthai: offerOf('เมืองไทยประกันภัย', premium * 1.02),
    },
  };
  return {
    ...common,
    number_car: `${job.number_car}-${job.carprovince}`,
    amount_prb: compulsoryPrice(job.no_car).toFixed(2),
    deduct: '-',
    data_type_company: coverClasses,
    ...(isCheaperElsewhere && cheaperOffer),
    ...(takesNoInstalments && offersWithInstalments),
  };
}

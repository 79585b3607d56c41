import {isFullCard} from '@/core/lib/payment/channels';
import {isInstalmentCount, isPaidByPeriod, parseBaht, parseCommission} from '@/core/lib/payment/figures';
import type {PaymentRecord} from '@/core/records/payment';
import {form_payment_1_life, form_payment_1_life_install} from '@/forms/payment/payment';
import type {PaymentRow} from '@/forms/payment/paymentRows';
import {cardFeeRow, couponRow, form_payment_non3, form_payment_non3_rank1} from '@/forms/payment/paymentRows';
import type {PaymentChange, Warn} from './calPayment';
import {deductAgentDeliveryFee} from './deductAgentDeliveryFee';
import {lifeChoiceFields, lifePayTerms} from './life';
import {nonMotorEarnings} from './nonMotor';
import type {PayTerms} from './payTerms';
import {sharedAmounts} from './sharedAmounts';

/** Delivery fee in baht for life policies that agents sell. */
const DELIVERY_FEE = 30;

/** Returns what a customer pays for life insurance, and what the agent earns. */
export function calculateLifeForAgent(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const {candidate} = change;
  const commission = parseCommission(candidate);
  const method = agentPayTerms(change, warn);
  // The commission includes 7 % value-added tax.
  const terms = {instalmentCost: 0, vatShare: 7 / 107};
  const {earnings, tax, earned, figures} = nonMotorEarnings(change, commission, method, terms);
  const {patch, ...balance} = deductAgentDeliveryFee(change, commission, earned, warn, DELIVERY_FEE);

  const isByPeriod = isPaidByPeriod(candidate, 'LIFE');
  return {
    ...sharedAmounts(change, method, {earnings, tax, ...balance}),
    ...figures,
    ...patch,
    choice_fields: lifeChoiceFields(change, isByPeriod ? form_payment_1_life_install : form_payment_1_life),
    earning_rows: agentRows(change, method),
  };
}

/**
 * Returns how the premium is paid. If it is due several times a year, it goes to the insurer, even if it is too low for
 * instalments.
 */
function agentPayTerms(change: PaymentChange, warn: Warn): PayTerms {
  const method = lifePayTerms(change, warn);
  return !isInstalmentCount(method.count) && isPaidByPeriod(change.candidate, 'LIFE')
    ? {...method, chanel: 'เข้าประกัน'}
    : method;
}

/** Returns the summary rows for the agent's earnings. A coupon and a card payment in full each add a row. */
function agentRows({candidate}: PaymentChange, {chanel_main}: PayTerms): PaymentRow[] {
  const {rank_type, coupon_addon, select_coupon} = candidate;
  const [commission, ...rest] = String(rank_type) === '1' ? form_payment_non3_rank1 : form_payment_non3;
  return [
    commission,
    ...(parseBaht(coupon_addon) ? [couponRow(select_coupon)] : []),
    ...rest,
    ...(isFullCard(chanel_main) ? [cardFeeRow] : []),
  ];
}

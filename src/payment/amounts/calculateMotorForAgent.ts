import {isSet} from '@/core/forms/given';
import {isCardInstalments, isFullCard, isTransferInstalments} from '@/core/lib/payment/channels';
import {
  type Commission,
  type Earnings,
  earningsAfterDelivery,
  earningsAfterTax,
  NET_OF_COMMISSION,
  parseBaht,
  parseCommission,
  percentageOf,
  priceAfterReductions,
} from '@/core/lib/payment/figures';
import {TEN_INSTALMENTS_REFUSED} from '@/core/lib/payment/instalmentConditions';
import {comTop, getTypePay, getTypePayCredit} from '@/core/lib/payment/money';
import {to2Digit} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {form_payment_3, form_payment_3_rank1} from '@/forms/payment/paymentRows';
import type {PaymentChange, Warn} from './calPayment';
import {earningRows} from './earningRows';
import {agentChoiceFields, instalmentCountOptions, instalmentTerms} from './motorAgentLists';
import {limitMotorInstalments} from './motorInstalments';
import {type AllowedInstalments, type PayTerms, payTerms} from './payTerms';
import {sharedAmounts} from './sharedAmounts';
import {acceptedDiscount, shouldWarnOfLowerDiscount} from './typedDiscount';
import {warnOfWaivedDelivery} from './warnOfWaivedDelivery';

/** The fund for government officers pays a share of the premium including stamp duty and value-added tax. */
const FUND_FACTOR = 1.074;

const isFundMember = ({gpf_info}: PaymentRecord) => isSet(gpf_info?.is_go);

/**
 * Returns what the customer pays for a motor sale, and what the agent earns. First determines how the sale can be paid:
 * the amounts only depend on that, not on earlier choices.
 */
export function calculateMotorForAgent(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const {candidate, loaded} = change;
  const commission = parseCommission(candidate);
  const limits = {
    canBeNet: commission.earns,
    limitInstalments: (asked: number) => limitInstalments(asked, candidate, commission),
    offered: instalmentCountOptions(candidate),
  };
  const method = payTerms(change, limits, warn);
  const terms = method.count < 3 ? undefined : instalmentTerms(change, commission, method.count);
  const deduction = terms?.deduction ?? 0;
  /** Percentage points that instalments deduct from the commission. Sellers without commission lose nothing. */
  const percent_install = commission.earns ? deduction : 0;

  const isByCard = isFullCard(method.chanel_main);
  const isTransfer = !terms && !isByCard;
  const earnings: Earnings = {
    premium: isTransfer ? loaded.loaded_com_insurance : percentageOf(commission.amount, commission.percent - deduction),
    compulsory: isTransfer ? loaded.loaded_com_prb : percentageOf(commission.compulsory, commission.percentCompulsory),
    coupon: parseBaht(candidate.coupon_addon),
    cheer: terms ? loaded.cheer_install : loaded.cheer_one,
    plus: parseBaht(candidate.com_plus_new),
  };
  const {tax, earned} = earningsAfterTax(earnings, isTransfer);
  const {patch: balancePatch, ...balance} = motorBalance(change, commission, earned, warn);
  const fund = fundDiscount(candidate, method.count);
  const premium = to2Digit(earnings.premium);
  const rows = String(candidate.rank_type) === '1' ? form_payment_3_rank1 : form_payment_3;

  return {
    ...sharedAmounts(change, method, {earnings, tax, ...balance}),
    condition_install: '',
    ...terms?.choices,
    percent_install,
    com_insurance: premium,
    force_com_insurance: isByCard ? premium : loaded.loaded_com_insurance,
    vat_installment: terms ? premium : 0,
    card_installment: terms ? premium : 0,
    show_com_top: comTop(
      isFundMember(candidate) ? parseBaht(candidate.amount) : commission.amount,
      commission.compulsory,
    ),
    discount_government: to2Digit(fund),
    amount_pay: amountToPay(candidate, method, {...balance, fund}),
    ...balancePatch,
    choice_fields: agentChoiceFields(change, terms?.field),
    // For agents, instalments by card cost no more commission than instalments by transfer.
    earning_rows: earningRows(rows, change, method, percent_install, false),
  };
}

/** Returns the earnings after the delivery fee, the discount, and a patch with the corrected choices. */
function motorBalance(change: PaymentChange, commission: Commission, earned: number, warn: Warn) {
  const {candidate, key} = change;
  const isFree = ['ปกติ', 'E-Policy', 'e-policy'].includes(candidate.chanel_trans ?? '');
  const discount = allowedDiscount(change, commission, earningsAfterDelivery(earned, isFree).total, warn);
  const {isWaived, fee, total} = earningsAfterDelivery(earned, isFree, discount);
  const freeDelivery = isSet(candidate.show_policy) ? 'e-policy' : 'ปกติ';
  const lowEarningsMessage = key === 'discount' ? undefined : 'ผลตอบแทนที่ได้รับ น้อยกว่าค่าจัดส่ง';
  if (isWaived)
    warnOfWaivedDelivery(
      change,
      commission.earns,
      lowEarningsMessage,
      warn,
      freeDelivery === 'ปกติ' ? 'ปกติ' : ' E-Policy ',
    );
  const patch: Partial<PaymentRecord> = {
    ...(isWaived && {chanel_trans: freeDelivery}),
    // Leaves what the user is typing unchanged, unless the discount is too high.
    ...(discount !== parseBaht(candidate.discount) && {discount: String(discount)}),
    show_product: !discount,
  };
  return {fee, total, discount, patch};
}

/** Returns the price minus all reductions. If the commission is set off, the agent's earnings replace the discount. */
function amountToPay(
  sale: PaymentRecord,
  {chanel_main, count}: PayTerms,
  {total, discount, fund}: {total: number; discount: number; fund: number},
) {
  return priceAfterReductions(
    sale.amount_inc_prb,
    count === NET_OF_COMMISSION ? total : discount,
    fund,
    parseBaht(sale.discount_special),
    parseBaht(sale.show_price_transfer),
    // With instalments by transfer, this reduction is only deducted from the last instalment.
    isTransferInstalments(chanel_main) ? 0 : parseBaht(sale.show_price_customer),
  );
}

/** Returns the requested number of instalments, or a lower number that the sale and its commission allow. */
function limitInstalments(asked: number, sale: PaymentRecord, commission: Commission): AllowedInstalments {
  const {earns, percent, costOf} = commission;
  const isByCard = isCardInstalments(sale.chanel_main) && !isFundMember(sale);
  const maximumByTransfer = getTypePay(percent);
  return limitMotorInstalments(asked, sale, {
    forLargeVehicle: {count: 3, warnings: [TEN_INSTALMENTS_REFUSED]},
    isCovered: (count) => !earns || percent > costOf(count),
    usualMaximum: isByCard ? getTypePayCredit(percent) : maximumByTransfer,
    uncoveredWarnings: (_, count) => [
      `ผ่อนได้สูงสุด ${Math.max(maximumByTransfer, count)} งวด`,
      ...(isByCard ? ['% ผลตอบแทนไม่พอ สำหรับการผ่อนบัตร'] : []),
    ],
  });
}

/** Returns the discount as entered, or a lower one if the seller may not give that much. */
function allowedDiscount(change: PaymentChange, {earns}: Commission, earned: number, warn: Warn): number {
  const {candidate, before, isKVX, highestDiscount} = change;
  let discount = parseBaht(candidate.discount);
  const limit = highestDiscount ?? parseBaht(before.discount);
  if (isKVX && discount > limit) {
    if (highestDiscount === undefined) warn('ตรวจสอบส่วนลดสูงสุดไม่ได้ กรุณากรอกส่วนลดอีกครั้ง');
    else if (shouldWarnOfLowerDiscount(change, limit)) warn(limit ? `ใส่ส่วนลดได้สูงสุด ${limit} บาท` : 'ไม่สามารถใส่ส่วนลดได้');
    discount = limit;
  }
  if (isKVX && earns) return discount;
  return acceptedDiscount(change, discount, {earns, earned, refusal: 'ส่วนลดเกินผลตอบแทนที่ได้รับ'}, warn);
}

/**
 * Returns what the fund for government officers pays for its members; 0 for other customers. Instalments reduce the
 * broker's share of it.
 */
function fundDiscount(sale: PaymentRecord, count: number): number {
  if (!isFundMember(sale)) return 0;
  const ofBroker = parseBaht(sale.gpf_info?.com_kuv);
  const ofInsurer = parseBaht(sale.gpf_info?.com_ins);
  const left = Math.max(ofBroker - (count < 3 ? 0 : count), 0);
  return percentageOf(FUND_FACTOR * parseBaht(sale.amount), left + ofInsurer);
}

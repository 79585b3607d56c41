import {isSet} from '@/core/forms/given';
import {isCardInstalments, isFullCard, isTransferInstalments} from '@/core/lib/payment/channels';
import {
  afterDelivery,
  afterTax,
  baht,
  type Commission,
  commissionOf,
  NET_OF_COMMISSION,
  reduced,
  share,
} from '@/core/lib/payment/figures';
import {NOT_TEN} from '@/core/lib/payment/instalmentConditions';
import {comTop, getTypePay, getTypePayCredit} from '@/core/lib/payment/money';
import {to2Digit} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {form_payment_3, form_payment_3_rank1} from '@/forms/payment/paymentRows';
import type {PaymentChange, Warn} from './calPayment';
import {agentForm, instalmentTerms, offeredCounts} from './motorAgentLists';
import {payTerms} from './payTerms';
import {sharedAmounts} from './sharedAmounts';
import {earningRows} from './summaryRows';
import {isLower, typedDiscount} from './typedDiscount';
import {tellWaived} from './waivedDelivery';

/** The fund of the government officers reckons a premium with its stamp duty and value-added tax. */
const FUND_FACTOR = 1.074;

const isFundMember = ({gpf_info}: PaymentRecord) => isSet(gpf_info?.is_go);

/**
 * What a motor sale costs the customer, and what it earns the agent. First it settles how the sale can be paid; the
 * amounts then follow from that alone, whichever way led there.
 */
export function calMotorAgent(change: PaymentChange, warn: Warn): Partial<PaymentRecord> {
  const {candidate, key, loaded} = change;
  const commission = commissionOf(candidate);
  const allowed = (asked: number) => allowedCount(asked, candidate, commission, warn);
  const way = payTerms(change, commission.earns, allowed, warn, offeredCounts(candidate));
  const {chanel_main, count} = way;
  const terms = count < 3 ? undefined : instalmentTerms(change, commission, count);
  const deduction = terms?.deduction ?? 0;
  /** Who earns nothing loses nothing by the instalments. */
  const percent_install = commission.earns ? deduction : 0;

  const isByCard = isFullCard(chanel_main);
  const isTransfer = !terms && !isByCard;
  const earnings = {
    premium: isTransfer ? loaded.loaded_com_insurance : share(commission.amount, commission.percent - deduction),
    compulsory: isTransfer ? loaded.loaded_com_prb : share(commission.compulsory, commission.percentCompulsory),
    coupon: baht(candidate.coupon_addon),
    cheer: terms ? loaded.cheer_install : loaded.cheer_one,
    plus: baht(candidate.com_plus_new),
  };
  const {tax, earned} = afterTax(earnings, isTransfer);
  const isFree = ['ปกติ', 'E-Policy', 'e-policy'].includes(candidate.chanel_trans ?? '');
  const discount = allowedDiscount(change, commission, afterDelivery(earned, isFree).total, warn);
  const {isWaived, fee, total} = afterDelivery(earned, isFree, discount);
  const free = isSet(candidate.show_policy) ? 'e-policy' : 'ปกติ';
  const told = key === 'discount' ? undefined : 'ผลตอบแทนที่ได้รับ น้อยกว่าค่าจัดส่ง';
  if (isWaived) tellWaived(change, commission.earns, told, warn, free === 'ปกติ' ? free : ' E-Policy ');

  const fund = fundDiscount(candidate, count);
  const reductions = [
    count === NET_OF_COMMISSION ? total : discount,
    fund,
    baht(candidate.discount_special),
    baht(candidate.show_price_transfer),
    // Paid by instalments, this one comes off the last.
    isTransferInstalments(chanel_main) ? 0 : baht(candidate.show_price_customer),
  ];
  const premium = to2Digit(earnings.premium);
  const rows = String(candidate.rank_type) === '1' ? form_payment_3_rank1 : form_payment_3;

  return {
    ...sharedAmounts(change, way, {earnings, tax, fee, total, discount}),
    condition_install: '',
    ...terms?.choices,
    percent_install,
    com_insurance: premium,
    force_com_insurance: isByCard ? premium : loaded.loaded_com_insurance,
    vat_installment: terms ? premium : 0,
    card_installment: terms ? premium : 0,
    show_com_top: comTop(isFundMember(candidate) ? baht(candidate.amount) : commission.amount, commission.compulsory),
    discount_government: to2Digit(fund),
    amount_pay: reduced(candidate.amount_inc_prb, ...reductions),
    ...(isWaived && {chanel_trans: free}),
    // What is typed stays as it is, unless it was too much.
    ...(discount !== baht(candidate.discount) && {discount: String(discount)}),
    show_product: !discount,
    choice_fields: agentForm(change, terms?.field),
    // A card that pays instalments costs the agent nothing.
    earning_rows: earningRows(rows, change, way, percent_install, false),
  };
}

/** The number of instalments asked for, or a lower one that the sale allows; 0 when it allows none. */
function allowedCount(asked: number, sale: PaymentRecord, commission: Commission, warn: Warn): number {
  const {company = '', text_installment, detail} = sale;
  const {earns, percent, costOf} = commission;
  const lower = (count: number, ...headers: string[]) => {
    headers.forEach(warn);
    return count && allowedCount(count, sale, commission, warn);
  };
  const refusal = `${company} ไม่สามารถผ่อนได้`;

  if (!isSet(sale.installment)) return lower(0, text_installment || refusal);
  if (asked === 10 && detail === 'B') return lower(3, NOT_TEN);
  const cap = baht(sale.type_pay_campaign);
  if (cap && asked > cap) return lower(cap, text_installment || `ผ่อนได้สูงสุด ${cap} งวด`);

  const isCovered = (count: number) => count >= 3 && (!earns || percent > costOf(count));
  if (isCovered(asked)) return asked;
  const isByCard = isCardInstalments(sale.chanel_main) && !isFundMember(sale);
  const highest = getTypePay(percent);
  const count = [isByCard ? getTypePayCredit(percent) : highest, 3].find((few) => few < asked && isCovered(few));
  if (!count) return lower(0, refusal);
  const header = `ผ่อนได้สูงสุด ${Math.max(highest, count)} งวด`;
  return isByCard ? lower(count, header, '% ผลตอบแทนไม่พอ สำหรับการผ่อนบัตร') : lower(count, header);
}

/** The discount as it was typed, or as much of it as the seller may give. */
function allowedDiscount(change: PaymentChange, {earns}: Commission, earned: number, warn: Warn): number {
  const {candidate, before, isKVX, highestDiscount} = change;
  let discount = baht(candidate.discount);
  const limit = highestDiscount ?? baht(before.discount);
  if (isKVX && discount > limit) {
    if (highestDiscount === undefined) warn('ตรวจสอบส่วนลดสูงสุดไม่ได้ กรุณากรอกส่วนลดอีกครั้ง');
    else if (isLower(change, limit)) warn(limit ? `ใส่ส่วนลดได้สูงสุด ${limit} บาท` : 'ไม่สามารถใส่ส่วนลดได้');
    discount = limit;
  }
  if (isKVX && earns) return discount;
  return typedDiscount(change, discount, {earns, earned, refusal: 'ส่วนลดเกินผลตอบแทนที่ได้รับ'}, warn);
}

/** What the fund of the government officers takes over for its members. Instalments lower the broker's part. */
function fundDiscount(sale: PaymentRecord, count: number): number {
  if (!isFundMember(sale)) return 0;
  const ofBroker = baht(sale.gpf_info?.com_kuv);
  const ofInsurer = baht(sale.gpf_info?.com_ins);
  const left = Math.max(ofBroker - (count < 3 ? 0 : count), 0);
  return share(FUND_FACTOR * baht(sale.amount), left + ofInsurer);
}

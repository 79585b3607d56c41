import {rowsOf} from '@/constants/rows';
import {frozen} from '@/core/frozen';
import {isTransferInstalments, paymentMethodKind} from '@/core/lib/payment/channels';
import {WITHHOLDING_RATE} from '@/core/lib/payment/figures';
import {fractionToPercentText} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {DisplayRow, RowsOf} from '@/core/types/tables';

// Rows of the payment summary: the premium, the seller's earnings, the net amounts, and the amount to pay. Screens and
// cards insert further rows into copies of these lists, so the order of the rows matters.

type Ref = keyof PaymentRecord;
export type PaymentRow = DisplayRow<Ref>;

const emphasised = frozen({fontFamily: fontType.bold, color: color.black, textDecorationLine: 'underline'});
const red = frozen({color: color.red_main});
export const headline = frozen({fontFamily: fontType.black, fontSize: size.s26, color: color.red_main});
const redLine = {labelStyle: red, valueStyle: red};
const choiceStyle = frozen({fontFamily: fontType.regular, fontSize: size.s20, color: color.red_main});

const moneyRow = (ref: Ref, label: string, settings?: Partial<PaymentRow>): PaymentRow => ({
  ref,
  label,
  format: 'money',
  ...settings,
});
const totalRow = (ref: Ref, label: string) => moneyRow(ref, label, {valueStyle: emphasised});

const withheld = moneyRow('discount_com', `หักภาษี ณ ที่จ่าย ${fractionToPercentText(WITHHOLDING_RATE)}`);
const delivery = moneyRow('amount_trans', 'ค่าจัดส่ง');
/**
 * Creates the row for the seller's sales bonus. Only motor insurance has this row, as the bonus for other lines of
 * business is paid separately from the commission.
 */
const salesBonusRow = (label: string) => moneyRow('com_cheer', label, {isEmpty: true});
const salesBonus = salesBonusRow('ค่าเชียร์ขาย');

// Motor insurance.

export const form_payment_2 = rowsOf<PaymentRecord>([
  moneyRow('amount_inc', 'ราคาเบี้ยประกัน'),
  moneyRow('priceprb', 'ราคา พรบ'),
  totalRow('amount_inc_prb', 'ราคาเบี้ยรวม พรบ'),
]);

/** Creates the rows for the seller's commission. `commissionLabel` depends on the seller's rank. */
const motorCommissionRows = (commissionLabel: string) =>
  rowsOf<PaymentRecord>([
    moneyRow('force_com_insurance', `${commissionLabel}ประกันภัย`),
    moneyRow('com_prb', `${commissionLabel} พรบ`, {format: 'money_digit'}),
    salesBonus,
    withheld,
    delivery,
    totalRow('com_inc_prb', `${commissionLabel}ทั้งหมด`),
  ]);

export const form_payment_3 = motorCommissionRows('ผลตอบแทน');
export const form_payment_3_rank1 = motorCommissionRows('ค่าบริการ');

// Other lines of business.

export const form_payment_non2 = rowsOf<PaymentRecord>([moneyRow('amount_inc', 'ราคาเบี้ยประกัน')]);

const nonMotorCommissionRows = (commissionLabel: string, totalLabel: string) =>
  rowsOf<PaymentRecord>([
    moneyRow('force_com_insurance', commissionLabel),
    withheld,
    delivery,
    totalRow('com_inc_prb', totalLabel),
  ]);

export const form_payment_non3 = nonMotorCommissionRows('ผลตอบแแทนประกัน', 'ผลตอบแทนทั้งหมด');
export const form_payment_non3_rank1 = nonMotorCommissionRows('เงินคืนประกันภัย', 'เงินคืนทั้งหมด');

// Members get a discount instead of a commission.

const memberDiscount = moneyRow('force_com_insurance', 'ส่วนลดเบี้ยประกัน');
const memberTotal = totalRow('com_inc_prb', 'ส่วนลดทั้งหมด');

export const form_payment_3_member = rowsOf<PaymentRecord>([
  memberDiscount,
  moneyRow('com_prb', 'ส่วนลด พรบ', {format: 'money_digit'}),
  salesBonusRow('ส่วนลดพิเศษ'),
  withheld,
  delivery,
  memberTotal,
]);
export const form_payment_non3_mem = rowsOf<PaymentRecord>([memberDiscount, withheld, delivery, memberTotal]);

// Net amounts.

const premium = moneyRow('amount_sum', 'ราคาเบี้ยสุทธิ (หักส่วนลด)');
const earnings = moneyRow('com_sum', 'ผลตอบแทนสุทธิ (หักส่วนลด)', {isEmpty: true});
const fee = moneyRow('com_sum', 'ค่าบริการสุทธิ (หักส่วนลด)');
const government = moneyRow('discount_government', 'ส่วนลด กบข.');
const special = moneyRow('discount_special', 'ส่วนลดพิเศษ');
const discount = totalRow('discount', 'ส่วนลดเพิ่มเติม');
const givenDiscounts = [
  moneyRow('show_price_transfer', 'ส่วนลดเบี้ยคืนกรมธรรม์rarezัe', {valueStyle: red, isEmpty: true}),
  moneyRow('show_price_customer', 'ส่วนลดลูกค้า', {valueStyle: red, isEmpty: true}),
];

export const form_payment_4 = rowsOf<PaymentRecord>([premium, earnings, special, discount, ...givenDiscounts]);
export const form_payment_4_tele = rowsOf<PaymentRecord>([
  premium,
  earnings,
  government,
  totalRow('discount', 'เทเลเซลลดให้ลูกค้า'),
  ...givenDiscounts,
]);
export const form_payment_4_rank1 = rowsOf<PaymentRecord>([premium, fee, discount, ...givenDiscounts]);
export const form_payment_4_gpf = rowsOf<PaymentRecord>([
  premium,
  earnings,
  government,
  special,
  discount,
  ...givenDiscounts,
]);
export const form_payment_4_gpf_rank1 = rowsOf<PaymentRecord>([
  premium,
  fee,
  government,
  special,
  discount,
  ...givenDiscounts,
]);

export const form_payment_4_member = rowsOf<PaymentRecord>([premium, moneyRow('com_sum', 'ส่วนลดรวม')]);

export const form_payment_5 = rowsOf<PaymentRecord>([
  moneyRow('amount_pay', 'จำนวนเงินที่ต้องจ่าย', {valueStyle: headline}),
]);

/**
 * The row for a coupon or gift. Pressing it opens the list of coupons or gifts. If one is already selected, it is
 * removed instead.
 */
export interface OfferRow extends PaymentRow {
  ref: 'select_coupon' | 'select_product';
}

export const form_coupon = frozen<readonly OfferRow[]>([
  {ref: 'select_coupon', label: 'คูปองเงินคืน', valueStyle: choiceStyle},
]);
export const form_product = frozen<readonly OfferRow[]>([
  {ref: 'select_product', label: 'สินค้าพรีเมียม', valueStyle: choiceStyle},
]);

// Rows that only some payments have.

/** Returns the index at which to insert `afterInstalmentCostRow`: directly below the commission. */
export const findCommissionEnd = (rows: RowsOf<PaymentRecord>) =>
  rows.findIndex(({ref}) => ref === salesBonus.ref || ref === withheld.ref);

/** Creates the row for the commission that remains after the deduction for instalments. */
export const afterInstalmentCostRow = (percent: unknown) => moneyRow('vat_installment', `หักค่าผ่อน ${percent}% เหลือ`);
/** The row for the commission that remains after the additional deduction for instalments by card. */
export const afterCardCostRow = frozen(moneyRow('card_installment', 'ผ่อนบัตรหัก 1.5% เหลือ'));
export const afterCardCostRows = (payment: Parameters<typeof paymentMethodKind>[0]) =>
  paymentMethodKind(payment) === 'card' ? [afterCardCostRow] : [];
/** A note about the fee for a full payment by card. The row has no amount. */
export const cardFeeRow = frozen<PaymentRow>({ref: 'dis_cre', label: '(กรณีรูดบัตรเต็มมีค่าธรรมเนียม 1.5%)'});
/** Creates the row for the applied coupon. The label is the coupon's name. */
export const couponRow = (coupon = '') => moneyRow('coupon_addon', coupon, redLine);
export const giftRow = frozen<PaymentRow>({ref: 'select_product', label: 'รายการของแถม ', ...redLine});

/**
 * Returns the rows with the net amounts for motor insurance. With instalments by bank transfer, changes the label of
 * the customer's discount (`show_price_customer`), as it is only deducted from the last instalment.
 */
export const relabelCustomerDiscount = (rows: RowsOf<PaymentRecord>, channel: unknown) =>
  isTransferInstalments(channel)
    ? rows.map((row) => (row.ref === 'show_price_customer' ? {...row, label: 'ส่วนลดลูกค้า (งวดสุดท้าย)'} : row))
    : rows;

const sellerRefs = new Set(
  [...form_payment_3, afterInstalmentCostRow(0), afterCardCostRow, cardFeeRow, earnings].map(({ref}) => ref),
);
const reductions = [government, special, discount];

/** Adapts the rows to general users: removes the seller's earnings, and hides discounts of 0 (`isEmpty`). */
export const withoutEarnings = (rows: RowsOf<PaymentRecord>): RowsOf<PaymentRecord> =>
  rows
    .filter(({ref}) => !sellerRefs.has(ref))
    .map((row) => {
      const reduction = reductions.find(({ref}) => ref === row.ref);
      return reduction ? {...reduction, isEmpty: true} : row;
    });

/** Whether a payment has a coupon. Coupons with "TSH" in their code are valid without an amount. */
export const hasCoupon = (coupon: unknown, code: unknown) =>
  Number(coupon ?? 0) !== 0 || String(code ?? '').includes('TSH');

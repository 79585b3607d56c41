import type {PaymentKey, PaymentRecord} from '@/core/records/payment';
import type {CalPayment, PaymentChange, QuotedFigures} from '@/payment/amounts/calPayment';

/**
 * Voluntary cover for 10,743 baht and compulsory cover for 645.21. The commission is 12 % of 10,000 and 10 % of 600,
 * that is 1,200 and 60.
 */
export const sale: PaymentRecord = {
  quo_num: 'Q1',
  company: 'ทดสอบประกันภัย',
  rank_type: '2',
  amount: '10,000.00',
  percent: '12',
  prb_before_vat: 600,
  percent_prb: 10,
  amount_inc_prb: '11,388.21',
  installment: 1,
  per_install: {3: 3, 4: 4, 6: 6, 7: 7, 8: 8, 10: 10, 11: 11},
  data_type_installment: {
    ref: 'condition_install',
    type: 'RADIO',
    data: [{value: '250002'}, {value: '208002', hidden: true}, {value: '000002'}],
  },
  detail: 'A',
  chanel_main: 'โอนเงิน',
  chanel: 'เข้าคูฟ',
  chanel_trans: 'ปกติ',
  type_pay: 0,
};
export const quotedFigures: QuotedFigures = {
  loaded_com_insurance: 1200,
  loaded_com_prb: 60,
  cheer_install: 50,
  cheer_one: 100,
  quoted_type_pay: 0,
  quoted_condition_install: '',
};

export const instalments = (type_pay: number, overrides: Partial<PaymentRecord> = {}): Partial<PaymentRecord> => ({
  chanel_main: 'ผ่อนชำระ',
  chanel: 'ผ่อนโอน',
  type_pay,
  ...overrides,
});
export const byCard = (type_pay: number, overrides: Partial<PaymentRecord> = {}): Partial<PaymentRecord> => ({
  chanel_main: 'ผ่อนบัตรเครดิต',
  chanel: 'ผ่อนบัตร',
  type_pay,
  ...overrides,
});
export const card: Partial<PaymentRecord> = {chanel_main: 'ตัดบัตรเครดิต'};

/** The quoted figures of a sale that earns the seller nothing (`unpaid`) or 20 baht (`little`). */
const nothing = {...quotedFigures, loaded_com_insurance: 0, loaded_com_prb: 0, cheer_install: 0, cheer_one: 0};
export const unpaid = {quotedFigures: nothing};
export const little = {quotedFigures: {...nothing, loaded_com_insurance: 20}};

/** Returns a change to the sale, for `calPayment`. `key` names the changed value, by default the first day of cover. */
export const changeOf = (
  values: Partial<PaymentRecord>,
  key: PaymentKey = 'date_warranty',
  overrides: Partial<PaymentChange> = {},
): PaymentChange => ({
  candidate: {...sale, ...values},
  key,
  before: sale,
  quotedFigures,
  isKVX: false,
  now: new Date(2026, 5, 10, 9),
  ...overrides,
});

/** Returns the patch and the warnings of `calPayment` for a change. */
export function amountsAfter(change: PaymentChange, calPayment: CalPayment) {
  const warnings: string[] = [];
  const patch = calPayment(change, (header) => warnings.push(header));
  return {patch, warnings};
}

import type {PaymentRecord} from '@/core/records/payment';
import type {OpenRecord} from '@/core/types/records';
import {agentPaymentBody} from './agentPaymentBody';
import {parseQuotedFigures} from './initialPaymentValues';

const quotedFigures = parseQuotedFigures({com_insurance: 1800}, {});
const values: PaymentRecord = {
  quo_num: 'KV1',
  discount: '',
  amount_inc: '12,500.00',
  priceprb: 645.21,
  com_insurance: '1750.00',
  card_installment: '1500.00',
  vat_installment: '1600.00',
  chanel_trans: 'ปกติ',
  chanel_main: 'โอนเงิน',
  chanel: 'เข้าคูฟ',
  type_pay: 0,
  date_warranty: '2026-05-21',
};

test.each<[string, Partial<PaymentRecord>, OpenRecord]>([
  [
    'in full',
    {},
    {
      show_discount_ins: 0,
      show_price_ins: '12500.00',
      show_com_ins: '1800',
      cal_com_ins: '1750.00',
      show_ems_type: 'nor',
      chanel: 'เข้าคูฟ',
      comcheck: 'wait',
      discom: 0,
      date_warranty: '2026-05-21',
    },
  ],
  ['net of commission', {type_pay: 1}, {comcheck: 'success', discom: 0}],
  [
    'by instalments by transfer',
    {type_pay: '6', chanel_main: 'ผ่อนชำระ', chanel: 'ผ่อนโอน'},
    {chanel: 'เข้าคูฟ', comcheck: 'wait', cal_com_ins: '1750.00', discom: '1600.00'},
  ],
  [
    'by instalments by card',
    {type_pay: 3, chanel_main: 'ผ่อนบัตรเครดิต', chanel: 'ผ่อนบัตร', chanel_trans: 'e-policy'},
    {chanel: 'เข้าคูฟ', cal_com_ins: '1500.00', discom: '1500.00', show_ems_type: 'e-policy'},
  ],
])('returns the request body for a sale that is paid %s', (_, choice, body) => {
  expect(agentPaymentBody({...values, ...choice}, quotedFigures)).toMatchObject(body);
});

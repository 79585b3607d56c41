/*
 * Checks how `cardLinkRequest` maps a payment to a request, in full and by instalments, without
 * sending it.
 */
import type {PayChannel} from '@/core/lib/payment/channels';
import type {CardLinkRequest, MoneyValue} from '@/core/records/payment';
import {cardLinkRequest} from './cardLink';

test.each<[PayChannel, MoneyValue, string, Partial<CardLinkRequest>]>([
  ['ตัดบัตรเครดิต', 0, '0101', {paymentChannel: ['CC']}],
  ['ตัดบัตรเครดิต', 1, '0101', {paymentChannel: ['CC']}],
  ['ผ่อนบัตรเครดิต', '6', '0601', {paymentChannel: ['IPP'], installmentPeriodFilter: [6]}],
  ['ผ่อนชำระ', 10, '1001', {paymentChannel: ['IPP'], installmentPeriodFilter: [10]}],
])(
  'returns the request for an online card payment with the channel %s and the type_pay %s',
  (chanel_main, type_pay, suffix, way) => {
    const payment = {quo_num: 'KV26-12-1', amount_pay: '19,645.21', chanel_main, type_pay, tel: '0812345678'};
    // `toEqual` ignores keys that are `undefined`, so the rows for a payment in full can omit
    // `installmentPeriodFilter`. The string '6' must arrive as the number 6, while `amount` keeps
    // its comma.
    expect(cardLinkRequest(payment)).toEqual({
      quo_num: 'KV26-12-1',
      invoiceNo: `KV26121${suffix}`,
      description: 'เลขรายการ: KV26-12-1',
      amount: '19,645.21',
      ...way,
    });
  },
);

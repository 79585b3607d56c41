import type {PaymentRecord} from '@/core/records/payment';
import {parseQuotedFigures} from './initialPaymentValues';
import {memberPaymentBody} from './memberPaymentBody';

test("omits values that only concern agents from a member's payment request", () => {
  const values: PaymentRecord = {
    quo_num: 'KV1',
    amount_inc: '12,500.00',
    card_installment: '1500.00',
    vat_installment: '1600.00',
    chanel_trans: 'ปกติ',
    chanel_main: 'ผ่อนบัตรเครดิต',
    chanel: 'ผ่อนบัตร',
    type_pay: 6,
    date_warranty: '2026-05-21',
    gpf_info: {is_go: 1},
    discount_special: 100,
  };
  const body = memberPaymentBody(values, parseQuotedFigures({com_insurance: 1800}, {}));
  expect(Object.keys(body).join(' ')).toBe(
    'quo_num show_discount_ins show_price_ins show_price_prb show_com_ins cal_com_ins show_com_prb distax ' +
      'show_com_top show_ems_type show_ems_price chanel_main chanel comcheck type_pay percent com_cheer com_final ' +
      'coupon_addon code_show condition_install percent_install com_plus_new date_warranty discom',
  );
  expect(body).toMatchObject({comcheck: 'success', chanel: 'เข้าคูฟ', discom: '1500.00', show_ems_type: 'nor'});
});

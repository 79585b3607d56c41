import type {PaymentRecord} from '@/core/records/payment';
import type {OpenRecord} from '@/core/types/records';
import {initialPaymentValues, parseQuotedFigures, savedChoices, upcomingCoverDay} from './initialPaymentValues';

const now = new Date(2026, 4, 20, 9, 30);
const item = {quo_num: 'KV1'};

test.each([
  ['2026-05-20', undefined, '2026-05-20'],
  ['2026-05-19', '2026-08-01', ''],
  ['2026-06-01T00:00:00', '2026-08-01', '2026-06-01'],
  ['Invalid date', '2026-08-01', '2026-08-01'],
  [null, '2026-04-01', ''],
  [undefined, null, ''],
])(
  'for the quoted date %s and a previous policy that ends on %s, proposes %j as the first day of cover',
  (date_warranty, date_exp, day) => {
    expect(upcomingCoverDay({date_warranty, date_exp}, now)).toBe(day);
  },
);

test('returns no commission for sellers of the lowest rank', () => {
  const detail = {
    com_insurance: '1,800.00',
    com_prb: 70,
    com_plus_new: 30,
    condition_install: '000002',
    type_pay: '10',
  };
  const cheer = {com_ins: 100, com_one: 200};
  expect(parseQuotedFigures(detail, cheer)).toEqual({
    loaded_com_insurance: 1800,
    loaded_com_prb: 70,
    cheer_install: 100,
    cheer_one: 200,
    quoted_type_pay: 10,
    quoted_condition_install: '000002',
  });
  expect(parseQuotedFigures({...detail, rank_type: '0'}, cheer)).toMatchObject({
    loaded_com_insurance: 0,
    loaded_com_prb: 0,
    cheer_install: 0,
    cheer_one: 0,
  });
});

test.each<[OpenRecord, OpenRecord, OpenRecord]>([
  // The special discount is only removed if the quotation says that the plan isn't customised.
  [{discount_special: 300}, {}, {discount_special: 300}],
  [{discount_special: 300}, {tanachart_customize: 1}, {discount_special: 300}],
  [{discount_special: 300}, {tanachart_customize: 0}, {discount_special: ''}],
  [{discount_special: 300}, {tanachart_customize: ''}, {discount_special: ''}],
  [{company: 'กรุงไทยพานิชประกันภัย', drivers: '[1]'}, {}, {drivers: '[1]'}],
  [{company: 'ภูผาประกันภัย', drivers: '[1]'}, {}, {drivers: []}],
  [{show_ems_type: 'nor'}, {}, {chanel_trans: 'ปกติ'}],
  [{show_ems_type: 'E-Policy'}, {}, {chanel_trans: 'e-policy'}],
  [{show_discount_ins: '1,000'}, {}, {discount: '1000', show_product: false}],
  [{show_discount_ins: '0.00'}, {}, {discount: '', promised_discount: '', show_product: true}],
  // A saved coupon is only restored if the sale is paid or a payment is pending. Otherwise it has to be chosen again.
  [{status: 'wait', coupon_addon: 50, code_show: 'A'}, {}, {isPay: '', coupon_addon: 0, code_show: ''}],
  [
    {status: 'tran-succ', coupon_addon: 50, condition_map: {label: 'ลด 50'}, product_addon: 7, proc_name: 'ร่ม'},
    {},
    {isPay: 'Paid!', coupon_addon: 50, select_coupon: 'ลด 50', product_addon: 7, select_product: 'ร่ม'},
  ],
  [{status: 'wait-pay'}, {}, {isPay: 'wait-pay'}],
])('with the payment details %j and the quotation %j, the initial values contain %j', (detail, more, values) => {
  expect(initialPaymentValues(detail, {...item, ...more}, undefined, now)).toMatchObject(values);
});

test('returns the saved payment choices in the order in which the screen applies them', () => {
  const saved: PaymentRecord = {...item, chanel_trans: 'EMS', chanel_main: 'ผ่อนชำระ', type_pay: 6};
  expect(savedChoices(saved)).toEqual([
    ['chanel_trans', 'EMS'],
    ['chanel_main', 'ผ่อนชำระ'],
    ['type_pay', 6],
  ]);
  expect(savedChoices({...item, chanel_trans: '', chanel_main: '', type_pay: 0})).toEqual([['chanel_main', '']]);
});

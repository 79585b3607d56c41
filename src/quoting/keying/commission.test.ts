import type {CommissionDetail} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {calCom} from './commission';
import {commissionRows} from './commissionRows';

const commissionDetail: CommissionDetail = {
  amount: 10_000,
  percent: 12,
  prb_before_vat: 600,
  percent_prb: 12,
  com_insurance: '1,200.00',
  com_prb: '72',
  com_one: 200,
  com_ins: 100,
  com_plus_new: 20,
  amount_inc_prb: '11388.21',
  detail: 'A',
  rank_type: '2',
};
const transfer = {chanel_main: 'โอนเงิน', type_pay: 0, chanel_trans: 'ปกติ', amount_prb: '645.21'};
const fullCard = {chanel_main: 'ตัดบัตรเครดิต'};
const instalments = (type_pay: number) => ({chanel_main: 'ผ่อนชำระ', type_pay});
const byCard = (type_pay: number) => ({chanel_main: 'ผ่อนบัตรเครดิต', type_pay});

const work = (values: ValueMap, more: Partial<CommissionDetail> = {}) => {
  const {patch, warnings} = calCom({...transfer, ...values}, {...commissionDetail, ...more});
  return {...patch, warnings};
};

// `com_inc_prb` is the commission after tax and the delivery fee, `amount_pay` the amount that the customer pays.
test.each<[string, ValueMap, ValueMap]>([
  // (1,200 + 72 + 200 + 20) minus 3 % tax
  ['a bank transfer', {}, {com_inc_prb: 1447.24, amount_pay: 11388.21, discount_com: 44.76, amount_trans: 0}],
  ['a delivery with a fee', {chanel_trans: 'Kerry'}, {com_inc_prb: 1397.24, amount_pay: 11388.21, amount_trans: 50}],
  ['payment net of commission', {type_pay: 1}, {com_inc_prb: 1447.24, amount_pay: 9940.97}],
  // (900 + 54 + 200 + 20) minus 3 % tax
  [
    'a card payment in full',
    fullCard,
    {com_inc_prb: 1138.78, force_com_insurance: '900.00', com_prb: '54.00', type_pay: 0},
  ],
  // (900 + 72 + 100 + 20) minus 3 % tax
  ['3 instalments', instalments(3), {com_inc_prb: 1059.24, force_com_insurance: '1200.00', vat_installment: '900.00'}],
  // (450 + 72 + 100 + 20) minus 3 % tax
  ['6 instalments by card', byCard(6), {com_inc_prb: 622.74, vat_installment: '600.00', card_installment: '450.00'}],
])('calculates the commission and the amount to pay for %s', (_, values, figures) => {
  expect(work(values)).toMatchObject({...figures, warnings: []});
});

const SHORT = 'ค่าคอมที่ได้รับ น้อยกว่าค่าจัดส่ง';
const little = {percent: 6, com_insurance: 10, com_prb: 0, com_one: 0, com_ins: 20, com_plus_new: 0};
const noFee = {chanel_trans: 'ปกติ', amount_trans: 0};

test.each<[string, ValueMap, Partial<CommissionDetail>, ValueMap, string[]]>([
  ['a switch to instalments', instalments(0), {}, {type_pay: 3}, []],
  ['11 instalments by card', byCard(11), {}, {type_pay: 3, card_installment: '750.00'}, []],
  ['instalments that use up the commission', instalments(11), {percent: 11}, {vat_installment: ''}, []],
  ['a switch from 6 instalments to a transfer', {type_pay: 6}, {}, {type_pay: 0}, []],
  [
    '10 instalments for a large vehicle',
    instalments(10),
    {detail: 'B'},
    {type_pay: 3, vat_installment: '900.00'},
    ['รถใหญ่ ไม่สามารถผ่อน 10 งวดได้'],
  ],
  [
    'payment net of commission by a seller without commission',
    {type_pay: 1},
    {rank_type: 0},
    {type_pay: 0, amount_pay: 11388.21},
    ['ไม่สามารถเลือก จ่ายหักคอมได้'],
  ],
  // The delivery is free if the commission doesn't cover its fee. The amounts still match the selected payment method.
  [
    'a delivery fee above the commission',
    {chanel_trans: 'EMS', type_pay: 1},
    little,
    {...noFee, com_sum: 9.7, amount_pay: 11378.51},
    [SHORT],
  ],
  [
    'a delivery fee above the commission with instalments',
    {...instalments(6), chanel_trans: 'EMS'},
    little,
    {...noFee, com_sum: 19.4},
    [SHORT],
  ],
  [
    'a delivery fee for a seller without commission',
    {chanel_trans: 'EMS'},
    {...little, rank_type: '0'},
    {...noFee, com_sum: 9.7},
    [],
  ],
])('adjusts the selected options and the commission for %s', (_, values, more, figures, warnings) => {
  expect(work(values, more)).toMatchObject({...figures, warnings});
});

const per_install = {3: 3, 6: 5};
const CARD = 'ผ่อนบัตรหัก 1.5% เหลือ';
test.each<[string, ValueMap, number, string[]]>([
  ['a bank transfer', {}, 12, []],
  ['a card payment in full', fullCard, 12, ['(กรณีรูดบัตรเต็มมีค่าธรรมเนียม 1.5%)']],
  ['6 instalments', instalments(6), 12, ['หักค่าผ่อน  5% เหลือ']],
  ['more instalments than the commission covers', instalments(6), 5, ['หักค่าผ่อน  3% เหลือ']],
  ['6 instalments by card', byCard(6), 12, ['หักค่าผ่อน  5% เหลือ', CARD]],
])('adds the rows about deductions and fees that apply to %s', (_, values, percent, labels) => {
  const [, usual] = commissionRows(transfer);
  const [, rows] = commissionRows({...transfer, per_install, commissionDetail: {percent}, ...values});
  expect(rows.filter((row) => !usual.includes(row)).map(({label}) => label)).toEqual(labels);
});

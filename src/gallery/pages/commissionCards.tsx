/*
 * Renders commission and sales cards from fixed sample records, without state or requests. A few
 * base records are spread into variants, and the fields written after a spread replace those of
 * the base. The variants cover different statuses, missing fields, and amounts given as numbers,
 * formatted strings or empty strings. Cards that get `value={[1]}` show the same kind of record
 * with that extra prop.
 */
import {ContentScrollView} from '@/components/layout';
import type {JobHistoryRecord} from '@/core/records/job';
import {AccorComCheerKVX} from '@/dialogs/cards/sales/AccorComCheerKVX';
import {AccorComLife} from '@/dialogs/cards/sales/AccorComLife';
import {AccorCommission} from '@/dialogs/cards/sales/AccorCommission';
import {AccorComPosWait} from '@/dialogs/cards/sales/AccorComPosWait';
import {RenderComWait} from '@/dialogs/cards/sales/RenderComWait';
import {CardCom, CardComPosition} from '@/sales/commission/summaryCards';
import {RenderComPosWait} from '@/unused/cards';

/**
 * Fields shared by the three larger records below. Each spreads this first and adds its own
 * amounts, so a change here reaches all of them.
 */
const job = {
  quo_num: 'KV6912-00012',
  type_insure: 'ประกันรถ',
  type: '2+',
  repair_type: 'ซ่อมอู่',
  company: 'บูรพาร่มเย็นประกันภัย (ประเทศไทย)',
};

/**
 * The amounts agree with each other. `distax` is 3% of 2,240.80 + 72.07 + 249 = 2,561.87, which is
 * 76.86. Adding 120 to that sum and taking off 65.50, 250, 50 and 76.86 gives 2,239.51, the value
 * of `show_price_com_count`; the 500 discount plays no part. Change them together.
 */
const commission: JobHistoryRecord = {
  ...job,
  show_com_ins: 2_240.8,
  show_com_prb: 72.07,
  com_plus_new: 249,
  com_cheer: 120,
  discom: -65.5,
  coupon_addon: 250,
  name_campaign: 'ต้อนรับปีใหม่ สุขสันต์ทั้งครอบครัว 2570',
  show_discount_ins: 500,
  show_ems_price: 50,
  distax: 76.86,
  show_price_com_count: 2_239.51,
  comcheck: 'waitcheck',
};

/**
 * Payment rounds with a different `comcheck` each. The total comes as a formatted string, a number
 * and null, and the week and date can be null too, so the card meets each form.
 */
const cycles = [
  {count: 1, week: 7, date_pay: '2026-02-16', show_com_total: '1,250.50', comcheck: 'success'},
  {count: 2, week: 11, date_pay: '2026-03-16', show_com_total: 1_250.5, comcheck: 'successcon'},
  {count: 3, week: 15, date_pay: null, show_com_total: 12_500.5, comcheck: 'hold'},
  {count: 4, week: null, date_pay: null, show_com_total: null, comcheck: 'waitcheck'},
];

/**
 * `com_total` follows from the rates: 1 + 2 = 3%, and 3% of 12,401.87 is 372.06.
 */
const fee = {
  ...job,
  amount: 12_401.87,
  amount_inc: 13_328,
  per_invite: 1,
  per_rank: 2,
  com_total: '372.06',
  week_wait: 7,
  year_wait: 2026,
  status: 'wait',
};

/**
 * The price is 13,328 less the 500 discount, which is 12,828. `com_cheer` is 1% of 13,328, or
 * 133.28.
 */
const sale = {
  ...job,
  brandplan: 'SIAMA',
  seriesplan: 'ARUNA',
  no_car: '110',
  chanel_main: 'ผ่อนบัตร',
  numpay: 6,
  chanel_buy: 'โทรศัพท์',
  show_price_ins_count: 12_828,
  show_discount_ins: 500,
  com_cheer: 133.28,
  my_tele: 'KVX30001',
  status: 'wait',
};

/**
 * Spread after a base record, this replaces the insurance type and the quotation number only, so
 * the other job fields stay. One card gets it with just two more fields, as a sparse record.
 */
const home = {type_insure: 'ประกันบ้าน', quo_num: 'KV6912-00013/2'};

/** Cards that show a seller's earnings or sales. */
export default () => (
  <ContentScrollView contentContainerStyle={{gap: 12}}>
    <CardCom item={{head: 'รอจ่าย', amount_nopaid: '1234567.8', amount_nopaid_list: 1250}} />
    <CardComPosition item={{head: 'จ่ายแล้ว', total_pay: -120.5, pay_list: 1}} />
    <CardComPosition item={{head: 'ค่าแนะนำ+ตำแหน่ง'}} />
    <RenderComWait item={{...commission, weeknum: 7, per_rank: 2, status: 'wait'}} />
    <RenderComWait item={{...commission, per_rank: 2, status: 'success', date_pay: '16-02-2569'}} />
    <RenderComPosWait item={fee} />
    <AccorCommission item={commission} />
    <AccorCommission item={{...home, coupon_addon: 100, comcheck: 'success'}} />
    <AccorComLife item={cycles} count="2" />
    <AccorComPosWait data={fee} />
    <AccorComPosWait data={{...fee, ...home, status: 'hold', isGovernmentOfficer: 1}} />
    <AccorComPosWait data={{...fee, week_wait: '', status: 'success'}} value={[1]} />
    <AccorComCheerKVX data={sale} />
    <AccorComCheerKVX data={{...sale, ...home, com_cheer: '', amount_sale: 13_328, status: 'success'}} value={[1]} />
  </ContentScrollView>
);

/*
 * Renders the detail cards for customers, cars, insurance, life plans and payments from fixed
 * records. The motor record is the base: the job record extends it, and others borrow its
 * pictures. Each kind of card expects its own field names, so the same car or person appears under
 * different keys in different records. There is no state here, and the one handler passed does
 * nothing.
 */
import {ScrollView} from 'react-native';
import {PADDING} from '@/components/layout';
import {AccorCustomer} from '@/dialogs/cards/jobs/AccorCustomer';
import {AccorCustomerNonMotor} from '@/dialogs/cards/jobs/AccorCustomerNonMotor';
import {AccorHeadList, AccorHeadNon} from '@/dialogs/cards/jobs/AccorHeadList';
import {AccorHome, AccorPA} from '@/dialogs/cards/jobs/AccorHome';
import {AccorInsurance} from '@/dialogs/cards/jobs/AccorInsurance';
import {AccorLifeCustomerDetail} from '@/dialogs/cards/life/AccorLifeCustomerDetail';
import {AccorCar} from '@/dialogs/cards/motor/AccorCar';
import {AccorCode2} from '@/dialogs/cards/motor/AccorCode2';
import {AccorPayment, AccorPaymentNon, AccorTransfer} from '@/dialogs/cards/payment/AccorPayment';
import type {Sale} from '@/dialogs/cards/payment/paymentSummary';
import {AccorCode, AccorLifeDetail} from '@/unused/cards';
import {picture} from '../picture';

/**
 * Fills the `onPress` of the customer card, since a press has nothing to do on this page.
 */
const nothing = () => {};

/**
 * The nested `data` holds another total, 14,500, than the top level, 13,973.21. Keeping them
 * different shows which of the two a card reads.
 */
const motor = {
  quo_num: 'KV6912-00001',
  name: 'สมหญิง รักดีมีสุขสันต์วัฒนา',
  tel: '0812345678',
  number_car: '1กข1234',
  address: '99/123 หมู่บ้านสวนสุขใจ ซอยลาดพร้าว 101 แขวงคลองจั่น เขตบางกะปิ กรุงเทพมหานคร 10240',
  addressnew: '12 ถนนนิมมานเหมินท์ ตำบลสุเทพ อำเภอเมืองเชียงใหม่ เชียงใหม่ 50200',
  brand_url: picture('#698FF2', 200, 200),
  brandplan: 'SIAMA',
  seriesplan: 'ARUNA',
  yearplan: '2026',
  sub_seriesplan: '1.5 S AT',
  company_url: picture('#698FF2', 200, 200),
  company: 'บูรพาร่มเย็นประกันภัย',
  type: '1',
  repair_type: 'ซ่อมอู่',
  type_work: 'งานใหม่',
  confirm_kpi: true,
  data: {amount_inc_prb: 14_500},
  amount_inc_prb: 13_973.21,
  assured_insurance_capital1: 450_000,
  oldDetail: {},
};

/**
 * A record without car fields, for the cards of other insurance. The health and personal accident
 * samples spread it and add what they need, such as an age or an occupation.
 */
const accident = {
  quo_num: 'KV6912-00005',
  name: 'ชุติมา แก้วกาญจน์',
  company_url: picture('#698FF2', 200, 200),
  company: 'ธารารักษ์ประกันภัย',
  personal: '2 คน',
  med: 'yes',
  amount_inc_prb: 1_250.5,
};

/**
 * Adds the car's numbers, prices and policy dates to the motor record. The prices fit the
 * inherited total: 13,328 + 645.21 = 13,973.21. `deductible` is 0 rather than missing, so the card
 * gets a real zero.
 */
const job = {
  ...motor,
  type_insure: 'ประกันรถ',
  brandcar: 'SIAMA',
  model_car: 'ARUNA 1.5 S AT 2026',
  id_motor1: 'EN100200',
  id_motor2: 'MRX40500600TH',
  camera: 'yes',
  deductible: 0,
  show_price_ins: 13_328,
  show_price_prb: 645.21,
  ch_main: 'โอนเงิน',
  show_price_payment: 11_500.5,
  date_warranty: '2026-12-29',
  date_exp: '2027-12-29',
};

/**
 * Describes the same car as the motor record, but under `brand`, `model` and `yearcar` instead of
 * `brandplan`, `seriesplan` and `yearplan`. Both cards for codes read this one record.
 */
const code = {
  name: 'วิชัย พูนผล',
  brand_url: motor.brand_url,
  brand: 'SIAMA',
  model: 'ARUNA',
  yearcar: '2026',
  submodel: '1.5 S AT',
  company_url: motor.company_url,
  company: 'บูรพาร่มเย็นประกันภัย (ประเทศไทย)',
  tunprakan: 450_000,
  type: '1',
  type_ins: 'ชั้น 1 ซ่อมห้าง',
  price_inc: 15_900,
};

/**
 * The plan has a main part and no additional ones, so `total_premium` equals the main premium of
 * 24,500.
 */
const life = {
  quo_num: 'KV6912-00022',
  fullName: 'มาลี ศรีทอง',
  assuredTel: '0898765432',
  income: 480_000,
  age: 35,
  gender: 'หญิง',
  career: 'พนักงานบริษัท',
  question1: 'ไม่สูบ',
  DetailObj: {
    main: {
      logo_path: motor.company_url,
      company: 'ชีวิตมั่นคง',
      name_package: 'คุ้มครองตลอดชีพ 99/20',
      premium: 24_500,
      sum_insured: 1_000_000,
    },
    total_premium: 24_500,
  },
};

/**
 * The totals follow from the parts and should change with them. 13,328 + 645.21 gives 13,973.21
 * for `amount_sum`. 2,240.80 + 72.07 - 65.50 gives 2,247.37 for `com_inc_prb` and `com_sum`. The
 * first less the second is 11,725.84, the value of `amount_pay`. The transfer sample spreads this
 * record and replaces only the channel, then adds the bank and the slip.
 */
const paid: Sale = {
  chanel_main: 'ผ่อนบัตร',
  chanel: 'เข้าคูฟ',
  type_pay: 6,
  percent_install: 3,
  coupon_addon: 100,
  select_coupon: 'คูปองส่วนลด 100 บาท',
  amount_inc: 13_328,
  priceprb: 645.21,
  amount_inc_prb: 13_973.21,
  force_com_insurance: 2_240.8,
  com_prb: 72.07,
  com_cheer: 267.39,
  vat_installment: 1_873.41,
  card_installment: 1_654.2,
  discount_com: 65.5,
  com_inc_prb: 2_247.37,
  amount_sum: 13_973.21,
  com_sum: 2_247.37,
  discount: 0,
  show_price_transfer: 250,
  amount_pay: 11_725.84,
  product_addon: 1,
  select_product: 'กล้องติดรถยนต์',
};

/** Expandable cards with the data of a search, a quotation, a price check or a job. */
export default () => (
  <ScrollView contentContainerStyle={{padding: PADDING, gap: 12}}>
    <AccorCustomer item={motor} onPress={nothing} />
    <AccorCustomerNonMotor item={accident} flow="PA" />
    <AccorHeadList item={motor} />
    <AccorHeadNon item={{...accident, flow: 'HEALTH', age: 35}} value={[]} />
    <AccorCode2 item={code} />
    <AccorCar item={job} />
    <AccorInsurance item={job} />
    <AccorHome item={{iconType: 'ประกันขนส่ง', tunprakun: 500_000}} flow="TRANS" />
    <AccorPA item={{...accident, carreer: 'พนักงานบริษัท'}} />
    <AccorLifeCustomerDetail item={life} />
    <AccorPayment item={paid} />
    <AccorPaymentNon item={paid} />
    <AccorTransfer
      item={{...paid, chanel_main: 'โอนเงิน', ch: 'โอนเงิน', clickbank: 'กสิกรไทย', bill_tran: motor.brand_url}}
    />
    <AccorLifeDetail item={life} />
    <AccorCode item={code} value={[1]} />
  </ScrollView>
);

import type {OpenRecord} from '@/core/types/records';
import type {PaymentSettings} from './paymentSettings';
import {saveBodyAgent} from './saveBodyAgent';

/** What a payment has that isn't for a car, in the order in which it is sent. */
const keys = [
  'flow',
  'quo_num',
  'show_discount_ins',
  'show_price_ins',
  'cal_com_ins',
  'show_com_ins',
  'distax',
  'show_ems_type',
  'show_ems_price',
  'chanel_main',
  'chanel',
  'comcheck',
  'type_pay',
  'percent',
  'com_final',
  'coupon_addon',
  'code_show',
  'com_plus_new',
  'date_warranty',
  'type_insure',
  'discom',
];

/** What the server keeps of a payment that isn't for a car. */
export const saveBodyNonMotor: PaymentSettings['saveBody'] = (values, loaded) => {
  const {flow, type_insure} = values;
  const body: OpenRecord = {...saveBodyAgent(values, loaded), flow, type_insure};
  return Object.fromEntries(keys.map((key) => [key, body[key]]));
};

/** The same for a member, whose discount always comes off the price. */
export const saveBodyNonMotorMember: PaymentSettings['saveBody'] = (values, loaded) => ({
  ...saveBodyNonMotor(values, loaded),
  comcheck: 'success',
});

/** The same for life insurance, which has no kinds. Whoever pays, the commission waits. */
export const saveBodyLife: PaymentSettings['saveBody'] = (values, loaded) => {
  const {type_insure: _, ...body} = saveBodyNonMotor(values, loaded);
  return body;
};

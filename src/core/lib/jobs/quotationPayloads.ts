import {pick} from '@/core/lib/pick';
import {convertFormatToStr} from '@/core/lib/text/formats';
import type {ComparedFlow} from '@/core/records/nonMotor';
import type {OpenRecord} from '@/core/types/records';
import {birthdate} from './searchDates';

// A saved quotation out of the record that a screen carries. What isn't in the
// record isn't sent.

const without = (item: OpenRecord, names: string): OpenRecord => {
  const dropped = names.split(/\s+/);
  return Object.fromEntries(Object.entries(item).filter(([name]) => !dropped.includes(name)));
};

const motorStatus: Record<string, string> = {NEW: 'new', CODE: 'code'};

/** A motor offer that was keyed by hand, taken over or new: all that the screen carries, some of it renamed. */
export const setObjectKey = (item: OpenRecord): OpenRecord => ({
  ...without(
    item,
    `brand year series sub_series repair_car amount_before_vat amount_prb id_card assured_catch_fire assured_flood
    discount_kuv filename quo_url quo_img quo_img_s company_prb flow_shared show_ins flow quo_num_old id_motor_1
    id_motor_2 show_price status_work_transfer chanel_buy condition_install`,
  ),
  ...pick(
    item,
    `idcard=id_card brandplan=brand yearplan=year seriesplan=series sub_seriesplan=sub_series repair_type=repair_car
    amount=amount_before_vat priceprb=amount_prb quo_num_old company_prb chanel_buy show_price_transfer=show_price
    status_work_transfer condition_install`,
  ),
  type_status: motorStatus[item.flow] ?? 'key',
});

const customer = 'cuscode title name lastname tel selectprb=prb selectcamera=camera';
const car = 'brandplan=brands yearplan=year seriesplan=series sub_seriesplan=sub_series';

/** Motor plans out of the price comparison. */
export const setObjectCampaign = (item: OpenRecord): OpenRecord => ({
  ...pick(item, customer),
  idcar: convertFormatToStr(item.number_car),
  ...pick(item, `${car} repair_type no_car`),
  type_status: 'auto',
  ...pick(
    item,
    `plans=no type priceprb=amount_prb chanel_buy addon show_price_transfer=show_price status_work_transfer id_motor2
    condition_install carprovince_type=selectprovince_car year_warranty answer tariffList package_chosse
    is_government_officer ThanachartCustomize`,
  ),
});

/** Compulsory motor cover alone. */
export const setObjectPRB = (item: OpenRecord): OpenRecord => ({
  ...pick(item, customer),
  idcar: convertFormatToStr(item.number_car),
  ...pick(item, `${car} no_car`),
  type_status: item.flow === 'PRB_KEY' ? 'key' : 'auto',
  plans: (item.no ?? []).map((plan: OpenRecord) => plan.company_name),
  type: '',
  repair_type: '',
  ...pick(item, 'chanel_buy amount_prb'),
});

/** Non-motor plans out of the price comparison. */
export const setObjectHealth = (item: OpenRecord): OpenRecord => ({
  type_status: 'auto',
  plans: item.no,
  ...without(item, 'amount_prb filename quo_img quo_url no'),
});
export const setObjectHome = setObjectHealth;
export const setObjectPA = setObjectHealth;

/** A non-motor offer that was keyed by hand. */
export const setObjectNonKey = (item: OpenRecord): OpenRecord => ({
  type_status: 'key',
  ...birthdate(item),
  idcard: item.id_card,
  ...without(item, 'filename quo_img quo_url id_card birth_day birth_month birth_year jobType type_holder'),
});

const all = (values: OpenRecord) => values;
const searched: Record<ComparedFlow, typeof all> = {
  HOME: (values) => pick(values, 'type detail_type material_type waranty third_party area'),
  PA: (values) => without(values, 'tunprakun'),
  TRANS: all,
  TRAVEL: all,
  HEALTH: all,
  MISCELL: all,
};

/** What a non-motor quotation keeps of the values for which the prices were asked. Only the kind "route" is known. */
export const getOBJ = (kind: string, flow: ComparedFlow, values: OpenRecord): OpenRecord | undefined =>
  kind === 'route' ? searched[flow](values) : undefined;

/** The invoice number of a card payment: the quotation's, then the number of card instalments and "01". */
export function getQuonumSufix(quotation: string, count?: number | string): string {
  const instalments = Number(count) > 1 ? String(count) : '1';
  return `${quotation}${instalments.padStart(2, '0')}01`.replace(/[- ]/g, '');
}

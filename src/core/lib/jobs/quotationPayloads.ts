import {convertFormatToStr} from '@/core/lib/text/formats';
import type {ComparedFlow} from '@/core/records/nonMotor';
import type {IssuedItem} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import {birthdate} from './searchDates';

// A saved quotation out of the record that a screen carries. What isn't in the
// record isn't sent.

const motorStatus: Record<string, string> = {NEW: 'new', CODE: 'code'};

/** A motor offer that was keyed by hand, taken over or new: all that the screen carries, some of it renamed. */
export function setObjectKey(item: IssuedItem): OpenRecord {
  const {
    filename,
    quo_url,
    quo_img,
    quo_img_s,
    flow_shared,
    flow,
    show_ins,
    assured_catch_fire,
    assured_flood,
    discount_kuv,
    id_motor_1,
    id_motor_2,
    id_card,
    brand,
    year,
    series,
    sub_series,
    repair_car,
    amount_before_vat,
    amount_prb,
    quo_num_old,
    company_prb,
    chanel_buy,
    show_price,
    status_work_transfer,
    condition_install,
    ...sent
  } = item;
  return {
    ...sent,
    idcard: id_card,
    brandplan: brand,
    yearplan: year,
    seriesplan: series,
    sub_seriesplan: sub_series,
    repair_type: repair_car,
    amount: amount_before_vat,
    priceprb: amount_prb,
    quo_num_old,
    company_prb,
    chanel_buy,
    show_price_transfer: show_price,
    status_work_transfer,
    condition_install,
    type_status: motorStatus[flow ?? ''] ?? 'key',
  };
}

const customerFields = ({cuscode, title, name, lastname, tel, prb, camera, number_car}: IssuedItem) => ({
  cuscode,
  title,
  name,
  lastname,
  tel,
  selectprb: prb,
  selectcamera: camera,
  idcar: convertFormatToStr(number_car),
});

const carFields = ({brands, year, series, sub_series}: IssuedItem) => ({
  brandplan: brands,
  yearplan: year,
  seriesplan: series,
  sub_seriesplan: sub_series,
});

/** Motor plans out of the price comparison. */
export const setObjectCampaign = (item: IssuedItem): OpenRecord => ({
  ...customerFields(item),
  ...carFields(item),
  repair_type: item.repair_type,
  no_car: item.no_car,
  type_status: 'auto',
  plans: item.no,
  type: item.type,
  priceprb: item.amount_prb,
  chanel_buy: item.chanel_buy,
  discount: item.discount,
  addon: item.addon,
  show_price_transfer: item.show_price,
  status_work_transfer: item.status_work_transfer,
  id_motor2: item.id_motor2,
  type_pay: item.type_pay,
  condition_install: item.condition_install,
  carprovince_type: item.selectprovince_car,
  year_warranty: item.year_warranty,
  answer: item.answer,
  tariffList: item.tariffList,
  package_chosse: item.package_chosse,
  is_government_officer: item.is_government_officer,
  ThanachartCustomize: item.ThanachartCustomize,
});

/** Compulsory motor cover alone. Who keyed it has answered part of the job form, and an ID card most of the rest. */
export const setObjectPRB = (item: IssuedItem): OpenRecord => ({
  ...customerFields(item),
  idcard: item.id_card,
  carprovince: item.carprovince,
  address: item.address,
  district: item.district,
  amphoe: item.amphoe,
  province: item.province,
  zipcode: item.zipcode,
  birthDate: item.birthDate,
  ...carFields(item),
  no_car: item.no_car,
  type_status: item.flow === 'PRB_KEY' ? 'key' : 'auto',
  plans: (item.no ?? []).map((plan) => plan.company_name),
  type: '',
  repair_type: '',
  chanel_buy: item.chanel_buy,
  amount_prb: item.amount_prb,
});

/** Non-motor plans out of the price comparison. */
export const setObjectHealth = ({amount_prb, filename, quo_img, quo_url, no, ...item}: IssuedItem): OpenRecord => ({
  type_status: 'auto',
  plans: no,
  ...item,
});
export const setObjectHome = setObjectHealth;
export const setObjectPA = setObjectHealth;

/** A non-motor offer that was keyed by hand. */
export function setObjectNonKey(item: IssuedItem): OpenRecord {
  const {filename, quo_img, quo_url, id_card, birth_day, birth_month, birth_year, jobType, type_holder, ...sent} = item;
  return {type_status: 'key', ...birthdate(item), idcard: id_card, ...sent};
}

const keepAll = (values: OpenRecord) => values;
const pickSearchValues: Record<ComparedFlow, typeof keepAll> = {
  HOME: ({type, detail_type, material_type, waranty, third_party, area}) => ({
    type,
    detail_type,
    material_type,
    waranty,
    third_party,
    area,
  }),
  PA: ({tunprakun, ...values}) => values,
  TRANS: keepAll,
  TRAVEL: keepAll,
  HEALTH: keepAll,
  MISCELL: keepAll,
};

/** What a non-motor quotation keeps of the values for which the prices were asked. Only the kind "route" is known. */
export const getOBJ = (kind: string, flow: ComparedFlow, values: OpenRecord): OpenRecord | undefined =>
  kind === 'route' ? pickSearchValues[flow](values) : undefined;

/** The invoice number of a card payment: the quotation's, then the number of card instalments and "01". */
export function getQuonumSufix(quotation: string, count?: number | string): string {
  const instalments = Number(count) > 1 ? String(count) : '1';
  return `${quotation}${instalments.padStart(2, '0')}01`.replace(/[- ]/g, '');
}

import {convertFormatToStr} from '@/core/lib/text/formats';
import type {ComparedFlow} from '@/core/records/nonMotor';
import type {IssuedItem, SaveQuotationRequest} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import {birthdate} from './searchDates';

// Most functions in this file create the request body for saving a quotation.

const motorStatus: Record<string, string> = {NEW: 'new', CODE: 'code'};

/** Returns the request body for a motor quotation that was manually entered, is a renewal or follows a price check. */
export function setObjectKey(item: IssuedItem): SaveQuotationRequest {
  // These values aren't saved.
  const {flow = '', filename, quo_url, quo_img, quo_img_s, flow_shared, show_ins, discount_kuv, ...saved} = item;
  const {assured_catch_fire, assured_flood, id_motor_1, id_motor_2, ...quotation} = saved;
  // These values are saved under other names.
  const {id_card, brand, year, series, sub_series, repair_car, amount_before_vat, amount_prb, show_price, ...rest} =
    quotation;
  return {
    ...rest,
    type_status: motorStatus[flow] ?? 'key',
    idcard: id_card,
    brandplan: brand,
    yearplan: year,
    seriesplan: series,
    sub_seriesplan: sub_series,
    repair_type: repair_car,
    amount: amount_before_vat,
    priceprb: amount_prb,
    show_price_transfer: show_price,
  };
}

const customerFields = (item: IssuedItem): SaveQuotationRequest => ({
  cuscode: item.cuscode,
  title: item.title,
  name: item.name,
  lastname: item.lastname,
  tel: item.tel,
  selectprb: item.prb,
  selectcamera: item.camera,
  idcar: convertFormatToStr(item.number_car),
});

const carFields = ({brands, year, series, sub_series}: IssuedItem): SaveQuotationRequest => ({
  brandplan: brands,
  yearplan: year,
  seriesplan: series,
  sub_seriesplan: sub_series,
});

/** Returns the strings by which the server identifies the selected plans. */
const planKeys = ({no}: IssuedItem) => no?.map((plan) => (typeof plan === 'string' ? plan : plan.company_name));

/** Returns the request body for motor plans from the price comparison. */
export const setObjectCampaign = (item: IssuedItem): SaveQuotationRequest => ({
  ...customerFields(item),
  ...carFields(item),
  repair_type: item.repair_type,
  no_car: item.no_car,
  type_status: 'auto',
  plans: planKeys(item),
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

/**
 * Returns the request body for compulsory motor cover without voluntary cover. The address and the birthday are only
 * known if the agent has scanned an ID card.
 */
export const setObjectPRB = (item: IssuedItem): SaveQuotationRequest => ({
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
  plans: planKeys(item) ?? [],
  type: '',
  repair_type: '',
  chanel_buy: item.chanel_buy,
  amount_prb: item.amount_prb,
});

/** Returns the request body for non-motor plans from the price comparison. */
export const setObjectHealth = ({
  amount_prb,
  filename,
  quo_img,
  quo_url,
  no,
  ...item
}: IssuedItem): SaveQuotationRequest => ({type_status: 'auto', plans: planKeys({no}), ...item});
export const setObjectHome = setObjectHealth;
export const setObjectPA = setObjectHealth;

/** Returns the request body for a non-motor quotation that was manually entered or is a renewal. */
export function setObjectNonKey(item: IssuedItem): SaveQuotationRequest {
  const {filename, quo_img, quo_url, id_card, birth_day, birth_month, birth_year, jobType, type_holder, ...rest} = item;
  return {type_status: 'key', ...birthdate({birth_day, birth_month, birth_year}), idcard: id_card, ...rest};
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

/** Returns the search criteria to send with the selected non-motor plans, or `undefined` if `kind` isn't "route". */
export const getOBJ = (kind: string, flow: ComparedFlow, values: OpenRecord): OpenRecord | undefined =>
  kind === 'route' ? pickSearchValues[flow](values) : undefined;

/**
 * Returns the invoice number for a card payment: the quotation number without dashes and spaces, the number of
 * instalments in two digits, and "01".
 */
export function getQuonumSufix(quotation: string, count?: number | string): string {
  const instalments = Number(count) > 1 ? String(count) : '1';
  return `${quotation}${instalments.padStart(2, '0')}01`.replace(/[- ]/g, '');
}

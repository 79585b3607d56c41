import {isEmptyAnswer} from '@/core/forms/empty';
import {convertFormatToStr, ID_DIGITS, PHONE_DIGITS} from '@/core/lib/text/formats';
import type {IssuedItem, IssuedQuotation, QuotationRequest} from '@/core/records/quotation';
import {defaultStateKey, requestBody} from '@/forms/fields/defaultStates';
import {juristicPerson} from '@/forms/fields/holder';
import {checkStateKey} from '@/forms/fields/requiredKeys';
import {hasLength} from '@/forms/fields/typedText';
import {parseCoverClass} from '@/forms/motor/offerQuotationBody';
import type {KeyAnswers} from './keyAnswers';
import {isClassThree, ONLY_COMPULSORY, parseAmount, WITH_COMPULSORY} from './keyPrices';

/** Whether a manually entered quotation can be requested. The sum insured may be empty, which means 0. */
export function isQuotable(values: KeyAnswers, isTeleSales: boolean): boolean {
  const {type_holder, type_company, assured_insurance_capital1: sumInsured, prb, show_ins, tel} = values;
  const optionalKeys = ['assured_insurance_capital1', ...(type_holder === juristicPerson ? ['lastname'] : [])];
  const required = [
    ...checkStateKey.filter((key) => !optionalKeys.includes(key)).map((key) => values[key]),
    prb,
    ...(prb === 'no' ? [] : [values.amount_prb]),
    ...(isTeleSales ? [values.chanel_buy] : []),
    ...(show_ins === 'no' ? [] : [values.condition_install]),
  ];
  const amounts = prb === 'yeson' ? [] : [values.amount_inc, values.amount_before_vat];
  return (
    !required.some(isEmptyAnswer) &&
    amounts.every(parseAmount) &&
    (isClassThree(type_company) || !Number.isNaN(parseAmount(sumInsured))) &&
    hasLength(tel, PHONE_DIGITS)
  );
}

/**
 * Returns the notices above the button that requests the quotation, starting with the most general one. The last notice
 * is also used as the reason why the button is disabled.
 */
export function generalNoticeAndErrors({type_holder, tel, id_card, id_car, no_car}: KeyAnswers): string[] {
  const notices = ['กรุณากรอกข้อมูลที่ * ให้ครบทุกช่อง'];
  if (tel && tel.length !== PHONE_DIGITS) notices.push('กรอกเบอร์โทร 10 หลัก');
  if (id_card && !hasLength(id_card, ID_DIGITS)) {
    const name = type_holder === juristicPerson ? 'เลขประจำตัวผู้เสียภาษี' : 'เลขบัตรประชาชน';
    notices.push(`กรอก${name} 13 หลัก`);
  }
  // A car that was passed to the screen has no `no_car` yet, so the user has to select the usage code again.
  if (id_car && !no_car) notices.push('เลือกรหัสรถอีกครั้ง');
  return notices;
}

/**
 * Returns the request for a manually entered quotation; `undefined` if the insurer doesn't offer the selected option
 * for compulsory cover.
 */
export function manualQuotationBody(values: KeyAnswers): QuotationRequest | undefined {
  const {type_company, label_prb, company, brand, amount_prb, assured_insurance_capital1} = values;
  const offered = values.data_choose_prb.find(({label}) => label === label_prb);
  if (!offered) return undefined;
  const {value: prb} = offered;
  const {type, repair_type} =
    type_company === ONLY_COMPULSORY.type_company ? {type: 'พรบ', repair_type: 'พรบ'} : parseCoverClass(type_company);
  const sumInsured = assured_insurance_capital1 || 0;
  const {history, ...answers} = requestBody(values, defaultStateKey);
  const request: QuotationRequest = {
    ...answers,
    show_ins: values.show_ins,
    condition_install: values.condition_install,
    chanel_buy: values.chanel_buy,
    cuscode: values.cuscode,
    tel: convertFormatToStr(values.tel),
    id_card: convertFormatToStr(values.id_card),
    type,
    repair_car: repair_type,
    prb,
    company_prb: label_prb === WITH_COMPULSORY ? company : '',
    assured_insurance_capital1: sumInsured,
    assured_catch_fire: sumInsured,
    assured_flood: sumInsured,
    type_pay: Number(values.type_pay),
    discount_kuv: 0,
    show_price: '0',
    status_work_transfer: '',
    discount: values.discount,
  };
  if (prb !== 'yeson') return request;
  // The form has no discount for compulsory cover alone.
  return {...request, discount: '', no: [{company_name: company, data: {amount_prb}}], brands: brand};
}

/**
 * Returns the address and the birthday from the scanned ID card, which the screen doesn't show. Leaves them out if
 * neither the name nor the ID number in the form matches the card, as it may belong to another person. One match is
 * enough, as the user may have corrected a misread value.
 */
function idCardOnlyAnswers({card, type_holder, name, id_card}: Partial<KeyAnswers>): IssuedItem | undefined {
  // For companies, the card contains the address of the person who signs, not the company's.
  if (!card || type_holder === juristicPerson) return undefined;
  const number = convertFormatToStr(id_card);
  if (card.name !== name && (!number || convertFormatToStr(card.id_card) !== number)) return undefined;
  const {address, district, amphoe, province, zipcode, birthDate} = card;
  return {address, district, amphoe, province, zipcode, birthDate};
}

/** Returns the `flow` code under which a manually entered quotation is saved. */
function savedFlow(prb: unknown, flow: string) {
  if (prb === 'yeson') return 'PRB_KEY';
  // "AUTO" and "PRB" are reserved for quotations of the price comparison, which are saved at another endpoint.
  return flow === 'AUTO' || flow === 'PRB' ? 'KEY' : flow;
}

/** Combines the request and the server's response into the quotation that is passed on to the next screens. */
export const manualQuotationItem = (
  request: QuotationRequest,
  values: Partial<KeyAnswers>,
  {url, url_img, filename}: IssuedQuotation,
  flow = 'KEY',
): IssuedItem => ({
  ...request,
  ...idCardOnlyAnswers(values),
  quo_url: url,
  quo_img: url_img,
  filename,
  flow: savedFlow(request.prb, flow),
});

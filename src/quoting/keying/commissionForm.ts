import {isEmpty} from '@/core/forms/empty';
import {amountBeforeVat} from '@/core/lib/payment/money';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {KeyDefaults} from '@/core/records/car';
import type {CommissionRequest} from '@/core/records/payment';
import {clearStateCalCom} from '@/forms/fields/defaultStates';
import {checkStateCalCom} from '@/forms/fields/requiredKeys';
import {type FieldChange, isSameAnswer} from '@/forms/fields/useFormScreen';
import {parseCoverClass} from '@/forms/motor/offerQuotationBody';
import {type CalComAnswers, calCom} from './commission';
import {compulsoryPriceOptions, type KeyOption} from './keyPrices';

/** The payment options don't appear before the premium has this many digits. */
const MIN_DIGITS = 3;

/** Initial values of the premium, the payment options and the calculated amounts. */
const clearedPremium = {
  ...clearStateCalCom,
  amount_inc: '',
  amount_before_vat: '',
  commissionDetail: undefined,
  commissionRequest: undefined,
  disabled: true,
};

/** The initial answers of the commission calculator. */
export const initialCalComAnswers: CalComAnswers = {
  company: '',
  id_car: '',
  no_car: '',
  type_company: '',
  type: '',
  amount_prb: '',
  ...clearedPremium,
};

/** Returns the option lists of the calculator, and the deductions for instalments. */
export const calComListsPatch = ({company, idcar, type, priceprbs, per_install}: KeyDefaults) => ({
  data_companies: company,
  data_no_car: idcar,
  data_type_company: type,
  data_price_prb: compulsoryPriceOptions(priceprbs),
  per_install,
});

interface PatchWithWarnings {
  /** The other answers that change, or `false` to reject the new answer. */
  patch: Partial<CalComAnswers> | false;
  warnings: readonly string[];
}

function calComOptionPatch({ref, option = {}}: FieldChange): PatchWithWarnings {
  const clearPremium = (answers?: Partial<CalComAnswers>) => ({patch: {...clearedPremium, ...answers}, warnings: []});
  if (ref === 'id_car') return clearPremium({no_car: (option as KeyOption).value});
  if (ref !== 'type_company') return clearPremium();
  // Rejects the option for compulsory cover alone, as it contains no class of cover.
  const {type} = parseCoverClass(option.label);
  return type ? clearPremium({type}) : {patch: false, warnings: [`ไม่สามารถคำนวณค่าคอม${option.label}ได้`]};
}

const toCommissionRequest = ({
  company,
  amount_prb,
  type,
  no_car,
  type_work,
  amount_inc,
}: CalComAnswers): CommissionRequest => ({
  company,
  priceprb: amount_prb,
  type,
  no_car,
  type_work,
  amount: amount_inc,
});

/** Returns the other answers that change when the user enters an answer, and the warnings to show. */
export function calComPatch(change: FieldChange, values: CalComAnswers): PatchWithWarnings {
  const {ref, value, option} = change;
  if (option) return isSameAnswer(change, values) ? {patch: {}, warnings: []} : calComOptionPatch(change);

  const next = {...values, [ref]: value};
  const digits = String(next.amount_inc).length;
  const isComplete = !isEmpty(checkStateCalCom.map((key) => next[key]));
  const disabled = !isComplete || (values.disabled && digits < MIN_DIGITS);
  // Doesn't request the commission yet when the third digit of the premium makes the payment options appear, as the
  // user may still be typing. It is requested with the next change, or when the text box loses focus.
  const isDue = !disabled && (!values.disabled || digits > MIN_DIGITS);
  const isNew = !values.commissionRequest || ref === 'amount_inc' || ref === 'type_work';
  const requestPatch = isNew
    ? {commissionRequest: isDue ? toCommissionRequest(next) : undefined, commissionDetail: undefined}
    : {};
  const {patch, warnings} = calCom(next, isNew ? undefined : values.commissionDetail);
  const amount_before_vat = convertStrToFormat(amountBeforeVat(next.amount_inc), 'money');
  return {patch: {disabled, amount_before_vat, ...requestPatch, ...patch}, warnings};
}

/** Returns the commission request if it is still due when a text box loses focus. */
export const calComLeavePatch = (values: CalComAnswers): Partial<CalComAnswers> | undefined =>
  values.disabled || values.commissionRequest ? undefined : {commissionRequest: toCommissionRequest(values)};

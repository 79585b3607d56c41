import {isEmpty} from '@/core/forms/empty';
import {amountBeforeVat} from '@/core/lib/payment/money';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {KeyDefaults} from '@/core/records/car';
import type {CommissionQuestion} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {checkStateCalCom} from '@/forms/fields/requiredKeys';
import {clearStateCalCom} from '@/forms/fields/startStates';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {classOf} from '@/forms/motor/offerRequest';
import {calCom} from './commission';
import {compulsoryPriceOptions} from './keyPrices';

/** From so many digits on a premium is worth a look at how it can be paid. */
const MIN_DIGITS = 3;

/** Nothing has been worked out yet, and the premium is still to be typed. */
const clearedPremium: ValueMap = {
  ...clearStateCalCom,
  amount_inc: '',
  amount_before_vat: '',
  commissionDetail: undefined,
  commissionRequest: undefined,
  disabled: true,
};

/**
 * What the commission calculator holds at first. While it is `disabled` it hides the payment and the figures. `commissionRequest`
 * is what the server was asked last, `commissionDetail` what it answered.
 */
export const initialCalComAnswers: ValueMap = {
  company: '',
  id_car: '',
  no_car: '',
  type_company: '',
  type: '',
  amount_prb: '',
  ...clearedPremium,
};

/** The lists that it chooses from. */
export const calComListsPatch = ({company, idcar, type, priceprbs, per_install}: KeyDefaults): ValueMap => ({
  data_companies: company,
  data_no_car: idcar,
  data_type_company: type,
  data_price_prb: compulsoryPriceOptions(priceprbs),
  per_install,
});

interface PatchWithWarnings {
  /** `false` when the answer isn't taken. */
  patch: ValueMap | false;
  warnings: readonly string[];
}

function calComOptionPatch({ref, option = {}}: FieldChange): PatchWithWarnings {
  const clearPremium = (more?: ValueMap) => ({patch: {...clearedPremium, ...more}, warnings: []});
  if (ref === 'id_car') return clearPremium({no_car: option.value});
  if (ref !== 'type_company') return clearPremium();
  // Compulsory cover alone has no class.
  const {type} = classOf(option.label);
  return type ? clearPremium({type}) : {patch: false, warnings: [`ไม่สามารถคำนวณค่าคอม${option.label}ได้`]};
}

const toCommissionRequest = ({
  company,
  amount_prb,
  type,
  no_car,
  type_work,
  amount_inc,
}: ValueMap): CommissionQuestion => ({
  company,
  priceprb: amount_prb,
  type,
  no_car,
  type_work,
  amount: amount_inc,
});

/** What else changes with an answer, and what there is to tell about it. */
export function calComPatch(change: FieldChange, values: ValueMap): PatchWithWarnings {
  const {ref, value, option} = change;
  if (option) return value === values[ref] ? {patch: {}, warnings: []} : calComOptionPatch(change);

  const next = {...values, [ref]: value};
  const digits = String(next.amount_inc).length;
  const isComplete = !isEmpty(checkStateCalCom.map((key) => next[key]));
  const disabled = !isComplete || (values.disabled && digits < MIN_DIGITS);
  // The first digits alone aren't worth a commissionRequest.
  const isDue = !disabled && (!values.disabled || digits > MIN_DIGITS);
  const isNew = !values.commissionRequest || ref === 'amount_inc' || ref === 'type_work';
  const asked = isNew
    ? {commissionRequest: isDue ? toCommissionRequest(next) : undefined, commissionDetail: undefined}
    : {};
  const {patch, warnings} = calCom(next, isNew ? undefined : values.commissionDetail);
  const amount_before_vat = convertStrToFormat(amountBeforeVat(next.amount_inc), 'money');
  return {patch: {disabled, amount_before_vat, ...asked, ...patch}, warnings};
}

/** A premium of few digits is asked for once its box has been left. */
export const calComLeavePatch = (values: ValueMap): ValueMap | undefined =>
  values.disabled || values.commissionRequest ? undefined : {commissionRequest: toCommissionRequest(values)};

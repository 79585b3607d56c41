import {isEmpty} from '@/core/forms/empty';
import {amountBeforeVat} from '@/core/lib/payment/money';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {KeyDefaults} from '@/core/records/car';
import type {CommissionQuestion} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import {clearStateCalCom} from '@/forms/fields/defaultStates';
import {checkStateCalCom} from '@/forms/fields/requiredKeys';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {classOf} from '@/forms/motor/offerRequest';
import {calCom} from './commission';
import {compulsoryPrices} from './keyPrices';

/** From so many digits on a premium is worth a look at how it can be paid. */
const LEAST_DIGITS = 3;

/** Nothing has been worked out yet, and the premium is still to be typed. */
const startOver: ValueMap = {
  ...clearStateCalCom,
  amount_inc: '',
  amount_before_vat: '',
  held: undefined,
  question: undefined,
  disabled: true,
};

/**
 * What the commission calculator holds at first. While it is `disabled` it hides the payment and the figures. `question`
 * is what the server was asked last, `held` what it answered.
 */
export const startOfCalCom: ValueMap = {
  company: '',
  id_car: '',
  no_car: '',
  type_company: '',
  type: '',
  amount_prb: '',
  ...startOver,
};

/** The lists that it chooses from. */
export const listsOfCalCom = ({company, idcar, type, priceprbs, per_install}: KeyDefaults): ValueMap => ({
  data_companies: company,
  data_no_car: idcar,
  data_type_company: type,
  data_price_prb: compulsoryPrices(priceprbs),
  per_install,
});

interface Changed {
  /** `false` when the answer isn't taken. */
  patch: ValueMap | false;
  warnings: readonly string[];
}

function picked({ref, option = {}}: FieldChange): Changed {
  const take = (more?: ValueMap) => ({patch: {...startOver, ...more}, warnings: []});
  if (ref === 'id_car') return take({no_car: option.value});
  if (ref !== 'type_company') return take();
  // Compulsory cover alone has no class.
  const {type} = classOf(option.label);
  return type ? take({type}) : {patch: false, warnings: [`ไม่สามารถคำนวณค่าคอม${option.label}ได้`]};
}

const questionOf = ({company, amount_prb, type, no_car, type_work, amount_inc}: ValueMap): CommissionQuestion => ({
  company,
  priceprb: amount_prb,
  type,
  no_car,
  type_work,
  amount: amount_inc,
});

/** What else changes with an answer, and what there is to tell about it. */
export function changeOfCalCom(change: FieldChange, values: ValueMap): Changed {
  const {ref, value, option} = change;
  if (option) return value === values[ref] ? {patch: {}, warnings: []} : picked(change);

  const next = {...values, [ref]: value};
  const digits = String(next.amount_inc).length;
  const isComplete = !isEmpty(checkStateCalCom.map((key) => next[key]));
  const disabled = !isComplete || (values.disabled && digits < LEAST_DIGITS);
  // The first digits alone aren't worth a question.
  const isDue = !disabled && (!values.disabled || digits > LEAST_DIGITS);
  const isNew = !values.question || ref === 'amount_inc' || ref === 'type_work';
  const asked = isNew ? {question: isDue ? questionOf(next) : undefined, held: undefined} : {};
  const {patch, warnings} = calCom(next, isNew ? undefined : values.held);
  const amount_before_vat = convertStrToFormat(amountBeforeVat(next.amount_inc), 'money');
  return {patch: {disabled, amount_before_vat, ...asked, ...patch}, warnings};
}

/** A premium of few digits is asked for once its box has been left. */
export const leaveCalCom = (values: ValueMap): ValueMap | undefined =>
  values.disabled || values.question ? undefined : {question: questionOf(values)};

import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import {getCalInsbyAPIForm, type Share} from './sectionedForm';

/**
 * Divides the sum insured of a home among the parts of its cover, and returns the amounts to store. Parts that the user
 * enters keep their amounts, and the others get equal shares of the rest. If the entered amounts exceed the sum
 * insured, clears the changed one and shows a warning. Returns an empty object if `changed` isn't one of the parts.
 */
export function calInsHome(
  answers: ValueMap,
  changed: string,
  form: FormDefinition,
  sumInsured: string,
  openFlashMessage: (message: FlashMessage) => void,
): ValueMap {
  const parts = getCalInsbyAPIForm(form[0], answers);
  if (!parts.some(({ref}) => ref === changed)) return {};

  const capital = Number.parseInt(convertFormatToStr(sumInsured), 10);
  const total = (typed: readonly Share[]) => typed.reduce((sum, {value}) => sum + value, 0);
  const typed = parts.filter(({editable}) => editable);
  const others = parts.filter(({editable}) => !editable);
  const isTooMuch = total(typed) > capital;
  const kept = isTooMuch ? typed.filter(({ref}) => ref !== changed) : typed;
  const share = convertStrToFormat(Math.max(0, capital - total(kept)) / others.length, 'money');
  const shares = Object.fromEntries(others.map(({ref}) => [ref, share]));
  if (!isTooMuch) return shares;
  openFlashMessage({type: 'warn', header: 'จำนวนเงินเกินทุนประกัน'});
  return {...shares, [changed]: ''};
}

import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import type {FormDefinition, ValueMap} from '@/core/types/form';
import {getCalInsbyAPIForm} from './sectionedForm';

/**
 * Shares the sum insured of a home among the parts of its cover: the typed parts keep their amounts, the
 * others get equal shares of the rest. Gives what changes in the answers.
 */
export function calInsHome(
  answers: ValueMap,
  changed: string,
  form: FormDefinition,
  sumInsured: string,
  openFlashMessage: (message: {type: 'warn'; header: string}) => void,
): ValueMap {
  const parts = getCalInsbyAPIForm(form[0], answers);
  if (!parts.some(({ref}) => ref === changed)) return {};

  const capital = Number.parseInt(convertFormatToStr(sumInsured), 10);
  const typed = parts.reduce((sum, {value, editable}) => sum + (editable ? value : 0), 0);
  const isTooMuch = typed > capital;
  const rest = (capital - typed) / parts.filter(({editable}) => !editable).length;
  const share = isTooMuch ? '0' : convertStrToFormat(rest, 'money');
  const patch: ValueMap = Object.fromEntries(
    parts.map(({ref, value, editable}) => [ref, editable ? String(value) : share]),
  );
  if (!isTooMuch) return patch;
  openFlashMessage({type: 'warn', header: 'จำนวนเงินเกินทุนประกัน'});
  return {...patch, [changed]: 0};
}

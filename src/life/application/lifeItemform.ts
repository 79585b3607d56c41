import type {FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

/** Fields that are always locked, as the app fills them in. */
const lockedRefs = ['title', 'name', 'lastname', 'tel', 'age'];

/** Whether a text field or dropdown can be edited; `undefined` if it is never locked. */
function isEditable(ref: string, answers: OpenRecord): boolean | undefined {
  if (lockedRefs.includes(ref)) return false;
  if (/^birth_(day|month|year)$/.test(ref)) return !answers.birthDate;
  // The user has to select the province before the district, and the district before the sub-district.
  const [, prefix, part] = /^(.*?)(amphoe|district)$/.exec(ref) ?? [];
  return part ? Boolean(answers[prefix + (part === 'amphoe' ? 'province' : 'amphoe')]) : undefined;
}

/** Returns a field, or a row of fields, with `editable` set by `isEditable`. */
export function LifeItemform(field: FormField, answers: OpenRecord): FormField {
  const {ref = '', rowitems} = field;
  if (rowitems) {
    const items = rowitems.map((item) => LifeItemform(item, answers));
    return items.some((item, index) => item !== rowitems[index]) ? {...field, rowitems: items} : field;
  }
  const editable = isEditable(ref, answers);
  return editable === undefined ? field : {...field, inputProp: {editable}};
}

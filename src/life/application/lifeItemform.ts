import type {FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

/** Fields that are always locked, as the app fills them in. */
const lockedRefs = ['title', 'name', 'lastname', 'tel', 'age'];

/** Whether a field can be edited; `undefined` if nothing restricts it. */
function isEditable(ref: string, answers: OpenRecord): boolean | undefined {
  if (lockedRefs.includes(ref)) return false;
  if (/^birth_(day|month|year)$/.test(ref)) return !answers.birthDate;
  // A district requires a province, and a sub-district requires a district.
  const [, prefix, part] = /^(.*?)(amphoe|district)$/.exec(ref) ?? [];
  return part ? Boolean(answers[prefix + (part === 'amphoe' ? 'province' : 'amphoe')]) : undefined;
}

/** Returns the field with `editable` set to the result of `isEditable`, unless that is `undefined`. */
export function LifeItemform(field: FormField, answers: OpenRecord): FormField {
  const {ref = '', rowitems} = field;
  if (rowitems) {
    const items = rowitems.map((item) => LifeItemform(item, answers));
    return items.some((item, index) => item !== rowitems[index]) ? {...field, rowitems: items} : field;
  }
  const editable = isEditable(ref, answers);
  return editable === undefined ? field : {...field, inputProp: {editable}};
}

import type {FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

/** What the quotation has settled. */
const lockedRefs = ['title', 'name', 'lastname', 'tel', 'age'];

/** Whether a field can be answered; nothing where that doesn't depend on the answers. */
function isEditable(ref: string, answers: OpenRecord): boolean | undefined {
  if (lockedRefs.includes(ref)) return false;
  if (/^birth_(day|month|year)$/.test(ref)) return !answers.birthDate;
  // A district lies in a province that is known, and a sub-district in a district.
  const [, prefix, place] = /^(.*?)(amphoe|district)$/.exec(ref) ?? [];
  return place ? Boolean(answers[prefix + (place === 'amphoe' ? 'province' : 'amphoe')]) : undefined;
}

/** An entry of the life application as it is drawn, locked while it can't be answered. */
export function LifeItemform(field: FormField, answers: OpenRecord): FormField {
  const {ref = '', rowitems} = field;
  if (rowitems) {
    const items = rowitems.map((item) => LifeItemform(item, answers));
    return items.some((item, index) => item !== rowitems[index]) ? {...field, rowitems: items} : field;
  }
  const editable = isEditable(ref, answers);
  return editable === undefined ? field : {...field, inputProp: {editable}};
}

import {mapFields} from '@/core/forms/fields';
import {toList} from '@/core/forms/given';
import {isBlankAnswer} from '@/core/forms/missing';
import {findShownField} from '@/core/forms/sectionedForm';
import type {PaidQuotation} from '@/core/navigation/routes';
import type {
  FieldOption,
  FormDefinition,
  FormField,
  FormGroup,
  FormSection,
  SectionedForm,
  ValueMap,
} from '@/core/types/form';
import {juristicPerson} from '@/forms/fields/holderKinds';
import {isCompany} from '../holderName';
import type {JobLine, JobUser, LoadedForm} from './jobLine';

/** What a price is asked for. Many forms show it in grey. */
const askedBefore = ['birth_day', 'birth_month', 'birth_year', 'carreer', 'career'];

/** Not every price depends on all of that: what nobody was asked for yet can be answered in the form, and changed there. */
function makeUnknownEditable(
  form: FormDefinition | null | undefined,
  known: ValueMap,
  answered: ValueMap,
): SectionedForm[] {
  const unknown = askedBefore.filter((ref) => ref in answered || isBlankAnswer(known[ref]));
  const open = (field: FormField) =>
    unknown.includes(field.ref ?? '') ? {...field, inputProp: {...field.inputProp, editable: true}} : field;
  const groupOf = (group: FormGroup) => ({...group, form_input: mapFields(group.form_input, open)});
  const sectionOf = (section: FormSection) => ({...section, section_form: toList(section.section_form).map(groupOf)});
  return toList(form).map((each) => ({...each, section: toList(each.section).map(sectionOf)}));
}

/**
 * What a form for persons doesn't take over of the company for which the price was asked: it has no title for one, and
 * would insure a person under its name and number. Schools and other groups stay who they are in any form.
 */
function clearCompanyPatch([form]: readonly SectionedForm[], known: ValueMap, titles?: readonly FieldOption[] | null) {
  const {title, data_title, type_insure} = known;
  const isForPersons = !toList<FieldOption>(data_title).some(({type}) => type === juristicPerson);
  const isGroup = String(type_insure).includes('กลุ่ม');
  const isOther =
    isForPersons && !isGroup && isCompany({title, data_title: titles}) && findShownField(form, known, 'title');
  return isOther ? {title: '', name: '', id_card: ''} : {};
}

/** Nobody asks a group for its nationality. With one, some forms would want the ID card that goes with it. */
const clearRegionPatch = ([form]: readonly SectionedForm[], known: ValueMap) =>
  findShownField(form, known, 'p_region') ? {} : {p_region: ''};

/**
 * Asks for all that a form needs. Without a form and the places of the country it can't be filled in.
 * @param answered gives what the user has answered in the same form by then
 */
export async function loadJobForm(line: JobLine, job: PaidQuotation, user: JobUser, answered = (): ValueMap => ({})) {
  const asked = Object.entries(line.fetchAll(job));
  const answers = await Promise.all(asked.map(([, answer]) => answer));
  const refused = answers.find(({success}) => !success);
  if (refused) return {...refused, result: undefined};
  const results = Object.fromEntries(asked.map(([name], at) => [name, answers[at].result ?? {}]));
  const {values, places} = line.load(job, results, user);
  const known = {data_career_main: values.data_career, ...line.initialAnswers(job), ...values};
  const form = makeUnknownEditable(values.form, known, answered());
  const isWhole = toList(form[0]?.section).length > 0 && places.length > 0;
  const person = clearCompanyPatch(form, known, results.defaults?.data_title);
  const result: LoadedForm = {values: {...known, form, ...person, ...clearRegionPatch(form, known)}, places};
  return {success: isWhole, message: '', result};
}

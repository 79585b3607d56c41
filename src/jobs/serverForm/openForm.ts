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
import {juristicPerson} from '@/forms/fields/holderTypes';
import {isCompany} from '../holderName';
import type {JobLine, JobUser, LoadedForm} from './jobLine';

/** Fields that the user may already have filled in to get a price. Many forms disable them. */
const askedBefore = ['birth_day', 'birth_month', 'birth_year', 'carreer', 'career'];

/**
 * Enables the fields of `askedBefore` that haven't been answered yet, as not every price depends on all of them. Fields
 * that were answered in this form stay enabled, so that the user can change them.
 */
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
 * Clears the title, name and number of a company that asked for the price, if the form is for a person. The insured
 * person would otherwise get the company's name and number.
 */
function clearCompanyPatch([form]: readonly SectionedForm[], known: ValueMap, titles?: readonly FieldOption[] | null) {
  const {title, data_title, type_insure} = known;
  const isForPersons = !toList<FieldOption>(data_title).some(({type}) => type === juristicPerson);
  const isGroup = String(type_insure).includes('กลุ่ม');
  const isOther =
    isForPersons && !isGroup && isCompany({title, data_title: titles}) && findShownField(form, known, 'title');
  return isOther ? {title: '', name: '', id_card: ''} : {};
}

/**
 * Clears the nationality (`p_region`) if the form doesn't ask for it, for example because a group is insured. The form
 * would otherwise show the fields that are only for Thais, such as the ID card number.
 */
const clearRegionPatch = ([form]: readonly SectionedForm[], known: ValueMap) =>
  findShownField(form, known, 'p_region') ? {} : {p_region: ''};

/**
 * Loads everything that a form needs. `success` is `false` if a request was refused, or if the form or the postcode
 * table is empty, as the user couldn't fill in the form.
 * @param answered returns what the user has answered in the same form so far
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

import {mapFields} from '@/core/forms/fields';
import {toList, withoutBlanks} from '@/core/forms/given';
import {isBlankAnswer} from '@/core/forms/missing';
import {findShownField} from '@/core/forms/sectionedForm';
import type {PaidQuotation} from '@/core/navigation/routes';
import type {JobRecord} from '@/core/records/job';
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
import {completeForm} from './completeForm';
import type {JobLine, JobUser, LoadedForm} from './jobLine';
import {omitKeysAndNulls} from './lines/shared';

/** Fields that the user may already have filled in to get a price. Many forms disable them. */
const priceFields = ['birth_day', 'birth_month', 'birth_year', 'carreer', 'career'];

/** Enables the fields in `priceFields` that have no answer yet. They stay enabled once the user has filled them in. */
function enableUnansweredFields(
  form: FormDefinition | null | undefined,
  answers: ValueMap,
  enteredAnswers: ValueMap,
): SectionedForm[] {
  const editableRefs = priceFields.filter((ref) => ref in enteredAnswers || isBlankAnswer(answers[ref]));
  const enableField = (field: FormField) =>
    editableRefs.includes(field.ref ?? '') ? {...field, inputProp: {...field.inputProp, editable: true}} : field;
  const enableInGroup = (group: FormGroup) => ({...group, form_input: mapFields(group.form_input, enableField)});
  const enableInSection = (section: FormSection) => ({
    ...section,
    section_form: toList(section.section_form).map(enableInGroup),
  });
  return toList(form).map((each) => ({...each, section: toList(each.section).map(enableInSection)}));
}

/** Clears the title, name and ID number if a company requested the price, but the form is for a person, not a group. */
function clearCompanyPatch([form]: readonly SectionedForm[], answers: ValueMap, titles: readonly FieldOption[]) {
  const {title, data_title, type_insure}: Partial<JobRecord> = answers;
  const isForPersons = !toList(data_title).some(({type}) => type === juristicPerson);
  const isGroup = String(type_insure).includes('กลุ่ม');
  const isCompanyInPersonForm =
    isForPersons && !isGroup && isCompany({title, data_title: titles}) && findShownField(form, answers, 'title');
  return isCompanyInPersonForm ? {title: '', name: '', id_card: ''} : {};
}

/**
 * Clears the nationality (`p_region`) if the form doesn't ask for it. Otherwise, the form would show fields that are
 * only for Thais, such as the ID card number.
 */
const clearRegionPatch = ([form]: readonly SectionedForm[], answers: ValueMap) =>
  findShownField(form, answers, 'p_region') ? {} : {p_region: ''};

/**
 * Loads a job form and its data. `success` is `false` if a request was refused, or if the form or the postcode table is
 * empty, as the user couldn't fill in the form.
 * @param getEnteredAnswers returns the answers that the user has entered in this form so far
 */
export async function loadJobForm(
  line: JobLine,
  job: PaidQuotation,
  user: JobUser,
  getEnteredAnswers = (): ValueMap => ({}),
) {
  const requests = Object.entries(line.fetchAll(job));
  const responses = await Promise.all(requests.map(([, response]) => response));
  const refusal = responses.find(({success}) => !success);
  if (refusal) return {...refusal, result: undefined};
  const results = Object.fromEntries(requests.map(([name], index) => [name, responses[index].result ?? {}]));
  // The server may not know some data that the payment record contains, such as the phone number.
  const {values, places} = line.buildForm(job, {...results, detail: withoutBlanks(results.detail)}, user);
  const knownAnswers = {
    // The server's handlers may read the empty values, too.
    ...omitKeysAndNulls(results.detail, ['arr_address']),
    data_career_main: values.data_career,
    ...line.initialAnswers(job),
    ...values,
  };
  const form = enableUnansweredFields(completeForm(values.form), knownAnswers, getEnteredAnswers());
  const isComplete = toList(form[0]?.section).length > 0 && places.length > 0;
  const companyPatch = clearCompanyPatch(form, knownAnswers, toList(results.defaults?.data_title));
  const result: LoadedForm = {
    values: {...knownAnswers, form, ...companyPatch, ...clearRegionPatch(form, knownAnswers)},
    places,
  };
  return {success: isComplete, message: '', result};
}

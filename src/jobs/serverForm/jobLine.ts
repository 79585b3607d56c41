import {changeFields} from '@/core/forms/fields';
import {listOf} from '@/core/forms/given';
import {isUnanswered} from '@/core/forms/missing';
import type {ServerFormRules} from '@/core/forms/serverRules';
import type {PaidQuotation} from '@/core/navigation/routes';
import type {JobRecord, PostalRecord} from '@/core/records/job';
import type {Who} from '@/core/session/who';
import type {FormDefinition, FormField, FormGroup, FormSection, SectionedForm, ValueMap} from '@/core/types/form';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

/** Who fills in the form, as far as some insurers care. */
export type JobUser = Pick<Who, 'isTele'>;

/** What the first step of a job has loaded. */
export interface LoadedForm {
  /** Laid over the answers: the form, its handlers, the lists to choose from, and what is known of the customer. */
  values: ValueMap;
  /** The postal table. */
  places: readonly PostalRecord[];
}

/**
 * What makes the job form of one line of insurance differ from the others. All of these forms come from the server.
 * Apart from the requests each function is pure.
 */
export interface JobLine<Asked extends object = OpenRecord> {
  /** The answers before anything has been loaded. */
  begin(job: PaidQuotation): ValueMap;
  /** Asks for all that the form needs, at the same time. */
  ask(job: PaidQuotation): {readonly [Name in keyof Asked]: Promise<ResponseEnvelope<Asked[Name]>>};
  /** What comes of the answers. */
  load(job: PaidQuotation, results: {readonly [Name in keyof Asked]: Partial<Asked[Name]>}, user: JobUser): LoadedForm;
  /** What a typed or picked answer changes. They may keep sums and the like among the answers. */
  rules(job: PaidQuotation): ServerFormRules;
  /** The customer's card names the type of insurance as the quotation does, in place of the line. */
  namesType?: boolean;
  /** The customer confirms in a box below the form that they are healthy and have told the truth. */
  isConfirmed?: boolean;
  /**
   * What goes on to the second step. `answers` are those to the fields that are shown. A company's last name needn't be
   * taken out.
   */
  handOn(job: PaidQuotation, values: ValueMap, answers: ValueMap): {formOBJ: ValueMap; state: JobRecord};
}

/** What a price is asked for. Many forms show it in grey. */
const askedBefore = ['birth_day', 'birth_month', 'birth_year', 'carreer', 'career'];

/** Not every price depends on all of that. What nobody has been asked for yet can be answered in the form. */
function openUnknown(form: FormDefinition | null | undefined, known: ValueMap): SectionedForm[] {
  const unknown = askedBefore.filter((ref) => isUnanswered(known[ref]));
  const open = (field: FormField) =>
    unknown.includes(field.ref ?? '') ? {...field, inputProp: {...field.inputProp, editable: true}} : field;
  const groupOf = (group: FormGroup) => ({...group, form_input: changeFields(group.form_input, open)});
  const sectionOf = (section: FormSection) => ({...section, section_form: listOf(section.section_form).map(groupOf)});
  return listOf(form).map((each) => ({...each, section: listOf(each.section).map(sectionOf)}));
}

/** Asks for all that a form needs. Without a form and the places of the country it can't be filled in. */
export async function openForm(line: JobLine, job: PaidQuotation, user: JobUser) {
  const asked = Object.entries(line.ask(job));
  const answers = await Promise.all(asked.map(([, answer]) => answer));
  const refused = answers.find(({success}) => !success);
  if (refused) return {...refused, result: undefined};
  const results = Object.fromEntries(asked.map(([name], at) => [name, answers[at].result ?? {}]));
  const {values, places} = line.load(job, results, user);
  const form = openUnknown(values.form, {...line.begin(job), ...values});
  const isWhole = listOf(form[0]?.section).length > 0 && places.length > 0;
  const result: LoadedForm = {values: {data_career_main: values.data_career, ...values, form}, places};
  return {success: isWhole, message: '', result};
}

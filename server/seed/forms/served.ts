import {group, is} from '@/catalogue/fields';
import {FORM_DEFAULT} from '@/catalogue/health/generic';
import {companyFields} from '@/catalogue/health/person';
import {flattenRows} from '@/core/forms/fields';
import type {FormCondition, FormDefinition, FormGroup, FormSection} from '@/core/types/form';

const hasField = (ref: string, {form_input}: FormGroup) => flattenRows(form_input).some((field) => field.ref === ref);

/**
 * Hides fields that depend on a hidden question, by copying the conditions of the question's group to them. If several
 * groups contain the question, repeats the fields for each of these groups.
 */
function withQuestions(groups: readonly FormGroup[]): readonly FormGroup[] {
  const done: FormGroup[] = [];
  for (const each of groups) {
    const {form_condition = []} = each;
    const isTested = ({ref}: FormCondition) => ref === 'show' || form_condition.some((own) => own.ref === ref);
    const untested = (group: FormGroup) => (group.form_condition ?? []).filter((condition) => !isTested(condition));
    const [missing = [[]]] = form_condition
      .map(({ref}) => done.filter((group) => hasField(ref, group)).map(untested))
      .filter((conditionSets) => conditionSets.length && conditionSets.every(({length}) => length));
    done.push(...missing.map((conditions) => ({...each, form_condition: [...conditions, ...form_condition]})));
  }
  return done;
}

/** Adds the fields for a company as policyholder to the general form, which otherwise only suits individuals. */
const withCompany = ([holder, ...others]: readonly FormSection[]): FormSection[] => [
  {...holder, section_form: [...holder.section_form, group('company', is('type_holder', 'นิติบุคคล'), companyFields())]},
  ...others,
];

/**
 * Returns a form from `src/catalogue` as the broker's servers send it. They may hide more fields than the catalogue, but
 * don't correct anything that keeps users from completing a form: the app has to.
 */
export function served(definition: FormDefinition): FormDefinition {
  const [{section = [], ...form}] = definition;
  const sections = definition === FORM_DEFAULT ? withCompany(section) : section;
  return [{...form, section: sections.map((each) => ({...each, section_form: withQuestions(each.section_form)}))}];
}

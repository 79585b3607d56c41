import {flattenRows, isTextField} from '@/core/forms/fields';
import {toList} from '@/core/forms/given';
import {getGroupConditions} from '@/core/forms/visibility';
import type {FormDefinition, FormGroup} from '@/core/types/form';
import {PERSONAL} from './rules/accident';

const findPremiumField = ({form_input}: FormGroup) => flattenRows(form_input).find(({ref}) => ref === 'amount_inc');

/**
 * Lets users type the premium of group accident cover if the form only offers a list of premiums, as the list contains
 * those of a plan for individuals.
 */
function addTypedPremium(groups: FormGroup[]): FormGroup[] {
  const withPremium = groups.filter(findPremiumField);
  const typed = withPremium.find((group) => isTextField(findPremiumField(group)!));
  const listed = withPremium.find((group) => !isTextField(findPremiumField(group)!));
  if (!typed || !listed) return groups;

  const conditions = getGroupConditions(listed);
  if (conditions.some(({ref}) => ref === 'type_insure')) return groups;
  const isPersonal = {ref: 'type_insure', value: PERSONAL};
  const isForGroups = {ref: 'type_insure', value: 'NOT_EQUAL', condition: PERSONAL};
  return groups.flatMap((group): FormGroup[] =>
    group === listed
      ? [
          {...listed, form_condition: [...conditions, isPersonal]},
          {...typed, form_condition: [...conditions, isForGroups]},
        ]
      : [group],
  );
}

/**
 * Adds fields to the server's form for manually entered quotations of accident insurance, unless the form already
 * contains them.
 */
export const completeManualForm = (form: FormDefinition): FormDefinition =>
  form.map((part) => ({
    ...part,
    section: toList(part.section).map((section) => ({
      ...section,
      section_form: addTypedPremium(toList(section.section_form)),
    })),
  }));

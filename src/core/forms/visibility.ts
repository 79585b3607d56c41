import type {FormCondition, FormGroup, FormSection, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {toList} from './given';

function isMet({ref, value, condition}: FormCondition, answers: ValueMap): boolean {
  const answer = answers[ref];
  if (value === 'NOT_NULL') return !isEmptyAnswer(answer);
  if (value === 'NOT_EQUAL') return condition !== answer;
  // biome-ignore lint/suspicious/noDoubleEquals: 1 has to match the answer "1", and null has to match a missing answer
  return value == answer;
}

/** Whether a section of a form is visible with the current answers. */
export const isSectionShown = ({section_rule}: FormSection, answers: ValueMap): boolean =>
  toList(section_rule).every((rule) => isMet(rule, answers));

/** Returns the conditions under which a group of fields is visible. Forms use one of two keys for them. */
export const getGroupConditions = ({form_condition, form_rule}: FormGroup): FormCondition[] =>
  toList(form_condition ?? form_rule);

/** Whether a group of fields is visible within its section. A condition with the `ref` "show" is always met. */
export const isGroupShown = (group: FormGroup, answers: ValueMap): boolean =>
  getGroupConditions(group).every((rule) => rule.ref === 'show' || isMet(rule, answers));

import type {FormCondition, FormGroup, FormSection, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {toList} from './given';

function isMet({ref, value, condition}: FormCondition, answers: ValueMap): boolean {
  const answer = answers[ref];
  if (value === 'NOT_NULL') return !isEmptyAnswer(answer);
  if (value === 'NOT_EQUAL') return condition !== answer;
  // biome-ignore lint/suspicious/noDoubleEquals: forms write the number 1 for the answer "1", and null for a missing one
  return value == answer;
}

/** Whether the answers so far show a section of a form. */
export const isSectionShown = ({section_rule}: FormSection, answers: ValueMap): boolean =>
  toList(section_rule).every((rule) => isMet(rule, answers));

/** Whether they show a group of fields within its section. "show" marks a group that always stands. */
export const isGroupShown = ({form_condition, form_rule}: FormGroup, answers: ValueMap): boolean =>
  toList(form_condition ?? form_rule).every((rule) => rule.ref === 'show' || isMet(rule, answers));

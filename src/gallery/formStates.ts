import type {FormCondition, FormDefinition, ValueMap} from '@/core/types/form';

/** Returns an answer that meets a single condition, regardless of the other conditions in the form. */
function answerOf({value, condition}: FormCondition) {
  if (value === 'NOT_NULL') return '1';
  return value === 'NOT_EQUAL' ? `ไม่ใช่ ${condition}` : value;
}

/** Returns a few sets of form values that together make every group of a form visible. */
export function formStates(form: FormDefinition): ValueMap[] {
  const states: ValueMap[] = [];
  for (const section of form[0].section ?? [])
    for (const group of section.section_form) {
      const conditions = [...(section.section_rule ?? []), ...(group.form_condition ?? group.form_rule ?? [])];
      const needed = Object.fromEntries(
        conditions.filter(({ref}) => ref !== 'show').map((condition) => [condition.ref, answerOf(condition)]),
      );
      const fitting = states.find((state) =>
        Object.entries(needed).every(([ref, answer]) => !(ref in state) || state[ref] === answer),
      );
      if (fitting) Object.assign(fitting, needed);
      else states.push(needed);
    }
  return states;
}

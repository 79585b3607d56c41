import type {FormCondition, FormDefinition, ValueMap} from '@/core/types/form';

/** An answer that passes a condition, in a form where it isn't contradicted. */
const answerOf = ({value, condition}: FormCondition) =>
  value === 'NOT_NULL' ? '1' : value === 'NOT_EQUAL' ? `ไม่ใช่ ${condition}` : value;

/** A few sets of answers that together show every group of a form. */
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

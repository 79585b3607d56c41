import {useEffect, useState} from 'react';
import {begunJob} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {type FormRules, type FormScreen, useFormScreen} from './useFormScreen';

/**
 * The form of one step of a job. Who leaves it and comes back finds what they had changed; `settle` gives what can't be
 * as they left it any more.
 */
export function useJobForm(
  step: number | string,
  quo_num: string,
  begin: () => ValueMap,
  rules: FormRules,
  settle?: (answers: ValueMap) => ValueMap | undefined,
): FormScreen {
  const [{forms}] = useState(() => begunJob(quo_num));
  const [start] = useState(begin);
  const form = useFormScreen(() => {
    const answers = {...start, ...forms[step]};
    return {...answers, ...settle?.(answers)};
  }, rules);
  const {newest} = form;
  useEffect(
    () => () => {
      forms[step] = Object.fromEntries(Object.entries(newest()).filter(([key, answer]) => answer !== start[key]));
    },
    [step, forms, start, newest],
  );
  return form;
}

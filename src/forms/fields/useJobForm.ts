import {useEffect, useState} from 'react';
import {begunJob} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {type FormRules, type FormScreen, useFormScreen} from './useFormScreen';

/** The form of one step of a job. Who leaves it and comes back finds what they had changed. */
export function useJobForm(
  step: number | string,
  quo_num: string,
  begin: () => ValueMap,
  rules: FormRules,
): FormScreen {
  const [{forms}] = useState(() => begunJob(quo_num));
  const [start] = useState(begin);
  const form = useFormScreen(() => ({...start, ...forms[step]}), rules);
  const {newest} = form;
  useEffect(
    () => () => {
      forms[step] = Object.fromEntries(Object.entries(newest()).filter(([key, answer]) => answer !== start[key]));
    },
    [step, forms, start, newest],
  );
  return form;
}

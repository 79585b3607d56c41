import {useEffect, useState} from 'react';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {type FormRules, type FormScreen, useFormScreen} from '@/forms/fields/useFormScreen';

interface LeftForm {
  quo_num: string;
  token: string | null;
  changed: ValueMap;
}

/** The forms that were left last, by step. There are ID numbers in them, so they stay in memory and with their user. */
const left = new Map<number, LeftForm>();

const answersLeft = (step: number, quo_num: string): ValueMap => {
  const form = left.get(step);
  return form?.quo_num === quo_num && form.token === sessionStore.returnToken ? form.changed : {};
};

/** The form of one step of a job. Who leaves it and comes back finds what they had changed. */
export function useJobForm(step: number, quo_num: string, begin: () => ValueMap, rules: FormRules): FormScreen {
  const [start] = useState(begin);
  const form = useFormScreen(() => ({...start, ...answersLeft(step, quo_num)}), rules);
  const {newest} = form;
  useEffect(
    () => () => {
      const changed = Object.entries(newest()).filter(([key, answer]) => answer !== start[key]);
      left.set(step, {quo_num, token: sessionStore.returnToken, changed: Object.fromEntries(changed)});
    },
    [step, quo_num, start, newest],
  );
  return form;
}

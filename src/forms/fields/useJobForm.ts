import {useCallback, useState} from 'react';
import {begunJob, isNeeded} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {usePageEnd} from '@/platform/usePageEnd';
import {type FormRules, type FormScreen, useFormScreen} from './useFormScreen';
import {changesIn, useKeeping} from './useKeeping';

interface JobForm extends FormScreen {
  /**
   * The server holds these answers: from now on only what is changed after them is kept. A sale that was new is known
   * under the number that it got.
   */
  saved(answers: ValueMap, quo_num?: string): void;
}

/**
 * The form of one step of a job. Who leaves it and comes back finds what they had changed; `settle` gives what can't be
 * as they left it any more, and `changes` what is kept.
 */
export function useJobForm(
  step: number | string,
  quo_num: string,
  begin: () => ValueMap,
  rules: FormRules,
  settle?: (answers: ValueMap) => ValueMap | undefined,
  changes = changesIn,
): JobForm {
  const [begun] = useState(() => {
    const {forms} = begunJob(quo_num);
    // The lists that a screen loads aren't typed.
    const isTakenUp = Object.values(forms[step] ?? {}).some((answer) => answer && !Array.isArray(answer));
    return {forms, start: begin(), kept: forms[step], isTakenUp};
  });
  const form = useFormScreen(() => {
    const answers = {...begun.start, ...begun.forms[step]};
    return {...answers, ...settle?.(answers)};
  }, rules);
  const {newest, isTyped, sent} = form;
  useKeeping(
    newest,
    useCallback(
      (answers) => {
        begun.kept = changes(answers, begun.start);
        begun.forms[step] = begun.kept;
      },
      [step, begun, changes],
    ),
  );
  usePageEnd(() => (begun.isTakenUp || isTyped()) && isNeeded(begun.forms));
  const saved = useCallback(
    (answers: ValueMap, number?: string) => {
      begun.start = answers;
      begun.isTakenUp = false;
      sent();
      if (number) begun.forms = begunJob(number).forms;
      // The screen may have left before the server answered. What was typed since, on another visit, stays.
      if (begun.forms[step] === begun.kept) delete begun.forms[step];
    },
    [step, begun, sent],
  );
  return {...form, saved};
}

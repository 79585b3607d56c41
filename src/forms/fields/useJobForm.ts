import {useCallback, useEffect, useState} from 'react';
import {type BegunJob, getBegunJob, isJobUnfinished, unsentAnswers} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {useLeaveWarning} from '@/platform/usePageEnd';
import {type FormRules, type FormScreen, useFormScreen} from './useFormScreen';
import {changesIn, useKeeping} from './useKeeping';

interface JobForm extends FormScreen {
  /**
   * The server holds these answers: from now on only what is changed after them is kept. A sale that was new is known
   * under the number that it got.
   */
  markSavedAs(answers: ValueMap, quo_num?: string): void;
}

/** The forms that are open, and what tells each that the server has its answers. */
const open = new Map<Pick<BegunJob, 'forms'>, () => void>();

/** The server has what was typed for a job so far. The forms stay as they are for who goes back to correct it. */
export function formsSent(quo_num: string) {
  const {forms} = getBegunJob(quo_num);
  for (const [begun, sent] of open) if (begun.forms === forms) sent();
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
    const {forms} = getBegunJob(quo_num);
    const kept = forms[step] ?? {};
    // What is typed on this visit may still be taken back.
    return {forms, start: begin(), kept, wasTyped: unsentAnswers.has(kept)};
  });
  const form = useFormScreen(() => {
    const answers = {...begun.start, ...begun.forms[step]};
    return {...answers, ...settle?.(answers)};
  }, rules);
  const {getLatest} = form;
  const hasUnsavedChanges = useCallback(
    () => begun.wasTyped || form.hasUnsavedChanges(),
    [begun, form.hasUnsavedChanges],
  );
  const markSent = useCallback(() => {
    begun.wasTyped = false;
    unsentAnswers.delete(begun.kept);
    form.markSent();
  }, [begun, form.markSent]);
  useEffect(() => {
    open.set(begun, markSent);
    return () => void open.delete(begun);
  }, [begun, markSent]);
  useKeeping(
    getLatest,
    useCallback(
      (answers) => {
        const kept = changes(answers, begun.start);
        // What the screen itself has filled in isn't typed.
        if (hasUnsavedChanges()) unsentAnswers.add(kept);
        begun.kept = kept;
        begun.forms[step] = kept;
      },
      [step, begun, changes, hasUnsavedChanges],
    ),
  );
  useLeaveWarning(() => hasUnsavedChanges() && isJobUnfinished(begun.forms));
  const markSavedAs = useCallback(
    (answers: ValueMap, number?: string) => {
      begun.start = answers;
      markSent();
      if (number) begun.forms = getBegunJob(number).forms;
      // The screen may have left before the server answered. What was typed since, on another visit, stays.
      if (begun.forms[step] === begun.kept) delete begun.forms[step];
    },
    [step, begun, markSent],
  );
  return {...form, hasUnsavedChanges, markSent, markSavedAs};
}

import {useCallback, useEffect, useState} from 'react';
import {type BegunJob, getBegunJob, isJobUnfinished, unsentAnswers} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {useLeaveWarning} from '@/platform/usePageEnd';
import {type FormRules, type FormScreen, useFormScreen} from './useFormScreen';
import {getChangedAnswers, useSaveOnLeave} from './useSaveOnLeave';

export interface JobForm extends FormScreen {
  /**
   * Marks answers as saved on the server. From now on, only later changes are stored. If the server has just assigned a
   * number to a new sale, pass it as `quo_num`, and the changes are stored under this number.
   */
  markSavedAs(answers: ValueMap, quo_num?: string): void;
}

/** What a user has entered in a form and can continue with on the next visit. */
interface Draft {
  /** The changes in all forms of the job, keyed by step. */
  forms: BegunJob['forms'];
  /** The answers that the changes are compared with. */
  base: ValueMap;
  /** The changes in this form that were stored last. */
  changes: ValueMap;
  /** Whether there are changes from an earlier visit that haven't been sent yet. */
  wasUnsaved: boolean;
}

/** The drafts of the forms that are open, each with a function that marks its answers as sent. */
const openDrafts = new Map<Draft, () => void>();

/** Marks the answers in all open forms of a job as sent. The forms keep them, for users who go back to correct them. */
export function markFormsSent(quo_num: string) {
  const {forms} = getBegunJob(quo_num);
  for (const [draft, markSent] of openDrafts) if (draft.forms === forms) markSent();
}

/** Removes an answer from the stored changes of a step, so that the step starts with the initial answer again. */
export function removeStoredAnswer(quo_num: string, step: number | string, ref: string) {
  delete getBegunJob(quo_num).forms[step]?.[ref];
}

/**
 * Manages the form of one step of a job. Stores the user's changes when the form is left, and restores them when it is
 * reopened.
 * @param getInitialAnswers returns the answers before any change
 * @param updateOutdatedAnswers returns new values for stored answers that are outdated, such as a date that has passed
 * @param findChanges returns the changes that are stored
 */
export function useJobForm(
  step: number | string,
  quo_num: string,
  getInitialAnswers: () => ValueMap,
  rules: FormRules,
  updateOutdatedAnswers?: (answers: ValueMap) => ValueMap | undefined,
  findChanges = getChangedAnswers,
): JobForm {
  const [draft] = useState((): Draft => {
    const {forms} = getBegunJob(quo_num);
    const changes = forms[step] ?? {};
    // `wasUnsaved` is determined now, as it must not include changes of this visit: the user may still undo these.
    return {forms, base: getInitialAnswers(), changes, wasUnsaved: unsentAnswers.has(changes)};
  });
  const form = useFormScreen(() => {
    const answers = {...draft.base, ...draft.forms[step]};
    return {...answers, ...updateOutdatedAnswers?.(answers)};
  }, rules);
  const {getLatest} = form;

  const hasUnsavedChanges = useCallback(
    () => draft.wasUnsaved || form.hasUnsavedChanges(),
    [draft, form.hasUnsavedChanges],
  );
  const markSent = useCallback(() => {
    draft.wasUnsaved = false;
    unsentAnswers.delete(draft.changes);
    form.markSent();
  }, [draft, form.markSent]);
  useEffect(() => {
    openDrafts.set(draft, markSent);
    return () => void openDrafts.delete(draft);
  }, [draft, markSent]);

  const storeChanges = useCallback(
    (answers: ValueMap) => {
      draft.changes = findChanges(answers, draft.base);
      // Answers that the screen has filled in itself are stored, too, but losing them doesn't require a warning.
      if (hasUnsavedChanges()) unsentAnswers.add(draft.changes);
      draft.forms[step] = draft.changes;
    },
    [step, draft, findChanges, hasUnsavedChanges],
  );
  useSaveOnLeave(getLatest, storeChanges);
  useLeaveWarning(() => hasUnsavedChanges() && isJobUnfinished(draft.forms));

  const markSavedAs = useCallback(
    (answers: ValueMap, number?: string) => {
      draft.base = answers;
      markSent();
      if (number) draft.forms = getBegunJob(number).forms;
      // If the user has left the form before the response, a later visit may have stored changes of its own. Keep
      // these.
      if (draft.forms[step] === draft.changes) delete draft.forms[step];
    },
    [step, draft, markSent],
  );
  return {...form, hasUnsavedChanges, markSent, markSavedAs};
}

import {useCallback, useEffect, useState} from 'react';
import {type BegunJob, getBegunJob, isJobUnfinished, unsentAnswers} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {useLeaveWarning} from '@/platform/usePageEnd';
import {type FormRules, type FormScreen, useFormScreen} from './useFormScreen';
import {changesIn, useKeeping} from './useKeeping';

export interface JobForm extends FormScreen {
  /** Marks answers as saved on the server. Only later changes are stored from now on, those of a new sale by its number. */
  markSavedAs(answers: ValueMap, quo_num?: string): void;
}

/** What a user has entered in a form and can continue with on the next visit. */
interface Draft {
  /** The changes in all forms of the job, by step. */
  forms: BegunJob['forms'];
  /** The answers that the changes are compared with. */
  base: ValueMap;
  /** The changes in this form when they were stored last. */
  changes: ValueMap;
  /** Whether the server lacks changes from an earlier visit. */
  wasUnsaved: boolean;
}

/** The drafts of the forms that are open, each with a function that marks its answers as sent. */
const openDrafts = new Map<Draft, () => void>();

/** Marks all that was entered for a job so far as sent. The open forms keep their answers, for users who correct them. */
export function formsSent(quo_num: string) {
  const {forms} = getBegunJob(quo_num);
  for (const [draft, markSent] of openDrafts) if (draft.forms === forms) markSent();
}

/** Removes an answer from the stored changes of a step, so that the step starts with the initial answer again. */
export function removeStoredAnswer(quo_num: string, step: number | string, ref: string) {
  delete getBegunJob(quo_num).forms[step]?.[ref];
}

/**
 * The form of one step of a job. A user who leaves it and comes back finds what they had changed.
 * @param begin returns the answers before any change
 * @param settle returns new values for stored answers that are outdated, such as a date that has passed
 * @param findChanges returns the changes that are stored
 */
export function useJobForm(
  step: number | string,
  quo_num: string,
  begin: () => ValueMap,
  rules: FormRules,
  settle?: (answers: ValueMap) => ValueMap | undefined,
  findChanges = changesIn,
): JobForm {
  const [draft] = useState((): Draft => {
    const {forms} = getBegunJob(quo_num);
    const changes = forms[step] ?? {};
    // Read now, as changes of this visit may still be undone.
    return {forms, base: begin(), changes, wasUnsaved: unsentAnswers.has(changes)};
  });
  const form = useFormScreen(() => {
    const answers = {...draft.base, ...draft.forms[step]};
    return {...answers, ...settle?.(answers)};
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
      // Answers that the screen itself has filled in are stored, but nobody has to be warned of their loss.
      if (hasUnsavedChanges()) unsentAnswers.add(draft.changes);
      draft.forms[step] = draft.changes;
    },
    [step, draft, findChanges, hasUnsavedChanges],
  );
  useKeeping(getLatest, storeChanges);
  useLeaveWarning(() => hasUnsavedChanges() && isJobUnfinished(draft.forms));

  const markSavedAs = useCallback(
    (answers: ValueMap, number?: string) => {
      draft.base = answers;
      markSent();
      if (number) draft.forms = getBegunJob(number).forms;
      // If the response came after the user had left, a later visit may have stored changes of its own. These stay.
      if (draft.forms[step] === draft.changes) delete draft.forms[step];
    },
    [step, draft, markSent],
  );
  return {...form, hasUnsavedChanges, markSent, markSavedAs};
}

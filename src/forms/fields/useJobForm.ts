import {useCallback, useEffect, useState} from 'react';
import {getOrCreateBegunJob, isJobUnfinished} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {usePageCloseWarning} from '@/platform/usePageEnd';
import {type FindChanges, FormDraft} from './FormDraft';
import {type FormRules, type FormScreen, useFormScreen} from './useFormScreen';
import {useSaveOnLeave} from './useSaveOnLeave';

export interface JobForm<Values = ValueMap> extends FormScreen<Values> {
  /**
   * Marks `answers` as saved by the server. When the form is reopened, only later changes are restored.
   * @param quo_num the quotation number, if the server has just assigned it. Later changes are stored under this number
   */
  markSavedAs(answers: Values, quo_num?: string): void;
}

interface JobFormRules<Values> extends FormRules<Values> {
  /** Returns new values for answers that are outdated when the form opens, such as a date that has passed. */
  updateOutdatedAnswers?(answers: Values): Partial<Values> | undefined;
  /** Returns the answers to restore when the form is reopened. Default: all that differ from the initial answers. */
  findChanges?: FindChanges;
}

/** The drafts of the open forms that use `useJobForm`, each with a function that marks its answers as sent. */
const openDrafts = new Map<FormDraft, () => void>();

/** Marks the answers in a job's open forms as sent. They stay in the forms, as users may go back to correct them. */
export function markOpenFormsSent(quo_num: string) {
  const {forms} = getOrCreateBegunJob(quo_num);
  for (const [draft, markSent] of openDrafts) {
    if (draft.forms === forms) markSent();
  }
}

/** Removes an answer from the stored changes of a step, so that the step starts with the initial answer again. */
export function removeStoredAnswer(quo_num: string, step: number | string, ref: string) {
  delete getOrCreateBegunJob(quo_num).forms[step]?.[ref];
}

/**
 * Manages a form, such as a step of a job. Stores the changed answers when the form is left, and restores them when it
 * is reopened.
 * @param quo_num the key of the stored answers. If it is empty, they aren't restored
 * @param getInitialAnswers returns the answers before any change
 */
export function useJobForm<Values extends ValueMap = ValueMap>(
  step: number | string,
  quo_num: string,
  getInitialAnswers: () => Values,
  rules: JobFormRules<NoInfer<Values>>,
): JobForm<Values> {
  const [{draft, restoredAnswers}] = useState(() => {
    const base = getInitialAnswers();
    const draft = new FormDraft(step, quo_num, base, rules.findChanges);
    const answers: Values = {...base, ...draft.changes};
    return {draft, restoredAnswers: {...answers, ...rules.updateOutdatedAnswers?.(answers)}};
  });
  const form = useFormScreen(restoredAnswers, rules);

  const hasUnsavedChanges = useCallback(
    () => draft.hasEarlierChanges || form.hasUnsavedChanges(),
    [draft, form.hasUnsavedChanges],
  );
  const markSent = useCallback(() => {
    draft.markSent();
    form.markSent();
  }, [draft, form.markSent]);
  useEffect(() => {
    openDrafts.set(draft, markSent);
    return () => void openDrafts.delete(draft);
  }, [draft, markSent]);

  const storeChanges = useCallback(
    // Only marks the user's own changes as unsent, as losing other values doesn't require a warning.
    (answers: ValueMap) => draft.store(answers, hasUnsavedChanges()),
    [draft, hasUnsavedChanges],
  );
  useSaveOnLeave(form.getLatest, storeChanges);
  usePageCloseWarning(() => hasUnsavedChanges() && isJobUnfinished(draft.forms));

  const markSavedAs = (answers: Values, number?: string) => {
    markSent();
    draft.rebase(answers, number);
  };
  return {...form, hasUnsavedChanges, markSent, markSavedAs};
}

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

interface JobFormRules extends FormRules {
  /** Returns new values for stored answers that are outdated, such as a date that has passed. */
  updateOutdatedAnswers?(answers: ValueMap): ValueMap | undefined;
  /** Returns the changes that are stored. Default: all answers that differ from `initial`. */
  findChanges?(answers: ValueMap, initial: ValueMap): ValueMap;
}

/** The user's changes in one form of a job. They are stored with the job, so that the next visit can restore them. */
class FormDraft {
  /** The changes in all forms of the job. */
  forms: BegunJob['forms'];
  /** Whether there are changes from an earlier visit that haven't been sent yet. */
  hasEarlierChanges: boolean;
  readonly #step: number | string;
  /** The answers that the changes are compared with. */
  #base: ValueMap;
  /** The changes that this visit has restored or stored last. */
  #changes: ValueMap;

  constructor(step: number | string, quo_num: string, base: ValueMap) {
    this.forms = getBegunJob(quo_num).forms;
    this.#step = step;
    this.#base = base;
    this.#changes = this.forms[step] ?? {};
    // Determined now, as it must not include changes of this visit: the user may still undo these.
    this.hasEarlierChanges = unsentAnswers.has(this.#changes);
  }

  getAnswers(): ValueMap {
    return {...this.#base, ...this.#changes};
  }

  store(answers: ValueMap, findChanges: typeof getChangedAnswers, isUnsent: boolean) {
    this.#changes = findChanges(answers, this.#base);
    if (isUnsent) unsentAnswers.add(this.#changes);
    this.forms[this.#step] = this.#changes;
  }

  markSent() {
    this.hasEarlierChanges = false;
    unsentAnswers.delete(this.#changes);
  }

  /**
   * Starts over from answers that the server has saved, so that only later changes are stored.
   * @param quo_num the number of the quotation, if the server has just assigned it
   */
  rebase(saved: ValueMap, quo_num?: string) {
    this.#base = saved;
    if (quo_num) this.forms = getBegunJob(quo_num).forms;
    // If the user has left the form before the response, a later visit may have stored changes of its own. These stay.
    const isReplaced = this.forms[this.#step] !== this.#changes;
    if (!isReplaced) delete this.forms[this.#step];
  }
}

/** The drafts of the forms that are open, each with a function that marks its answers as sent. */
const openDrafts = new Map<FormDraft, () => void>();

/** Marks the answers in all open forms of a job as sent. The forms keep them, for users who go back to correct them. */
export function markFormsSent(quo_num: string) {
  const {forms} = getBegunJob(quo_num);
  for (const [draft, markSent] of openDrafts) {
    if (draft.forms === forms) markSent();
  }
}

/** Removes an answer from the stored changes of a step, so that the step starts with the initial answer again. */
export function removeStoredAnswer(quo_num: string, step: number | string, ref: string) {
  delete getBegunJob(quo_num).forms[step]?.[ref];
}

/**
 * Manages the form of one step of a job. Stores the user's changes when the form is left, and restores them when it is
 * reopened.
 * @param getInitialAnswers returns the answers before any change
 */
export function useJobForm(
  step: number | string,
  quo_num: string,
  getInitialAnswers: () => ValueMap,
  rules: JobFormRules,
): JobForm {
  const {updateOutdatedAnswers, findChanges = getChangedAnswers} = rules;
  const [draft] = useState(() => new FormDraft(step, quo_num, getInitialAnswers()));
  const form = useFormScreen(() => {
    const answers = draft.getAnswers();
    return {...answers, ...updateOutdatedAnswers?.(answers)};
  }, rules);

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
    // Answers that the screen has filled in itself are stored, too, but losing them doesn't require a warning.
    (answers: ValueMap) => draft.store(answers, findChanges, hasUnsavedChanges()),
    [draft, findChanges, hasUnsavedChanges],
  );
  useSaveOnLeave(form.getLatest, storeChanges);
  useLeaveWarning(() => hasUnsavedChanges() && isJobUnfinished(draft.forms));

  const markSavedAs = (answers: ValueMap, number?: string) => {
    markSent();
    draft.rebase(answers, number);
  };
  return {...form, hasUnsavedChanges, markSent, markSavedAs};
}

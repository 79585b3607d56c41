import {type BegunJob, getOrCreateBegunJob, unsentAnswers} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';
import {getChangedAnswers} from './useSaveOnLeave';

/** Returns the answers to store, usually those that differ from `base`. */
export type FindChanges = (answers: ValueMap, base: ValueMap) => ValueMap;

/**
 * The answers that the user has changed in a form, such as a step of a job. They are stored when the user leaves the
 * form, and restored when the user reopens it.
 */
export class FormDraft {
  /** The stored changes in all forms of the quotation, keyed by the names of the forms. */
  forms: BegunJob['forms'];
  /** The initial answers, or those that the server has saved. Answers that differ from them are stored as changes. */
  base: ValueMap;
  /** Whether there are changes from an earlier visit that haven't been sent to the server yet. */
  hasEarlierChanges: boolean;
  readonly #name: number | string;
  readonly #findChanges: FindChanges;
  /**
   * The changes that this instance restored or stored last. If the same form is open twice, the other instance may have
   * replaced them since.
   */
  #ownChanges: ValueMap;

  /**
   * @param name the key under which the changes are stored, such as the step number
   * @param base the answers before any change. Without it, all answers are stored.
   */
  constructor(
    name: number | string,
    quo_num: string,
    base: ValueMap = {},
    findChanges: FindChanges = getChangedAnswers,
  ) {
    this.forms = getOrCreateBegunJob(quo_num).forms;
    this.base = base;
    this.#name = name;
    this.#findChanges = findChanges;
    this.#ownChanges = this.changes;
    // `store` doesn't update this flag, as the user can still undo the changes of this visit.
    this.hasEarlierChanges = unsentAnswers.has(this.#ownChanges);
  }

  /** The stored changes. If the same form is open twice, they may come from the other instance. */
  get changes(): ValueMap {
    return this.forms[this.#name] ?? {};
  }

  /** Stores the changed answers. An arrow function, so that it can be passed as a callback. */
  store = (answers: ValueMap, isUnsent = false) => {
    this.#ownChanges = this.#findChanges(answers, this.base);
    if (isUnsent) unsentAnswers.add(this.#ownChanges);
    this.forms[this.#name] = this.#ownChanges;
  };

  markSent() {
    this.hasEarlierChanges = false;
    unsentAnswers.delete(this.#ownChanges);
  }

  /**
   * Replaces `base` with the answers that the server has just saved, so that only later changes are stored.
   * @param quo_num the number of the quotation, if the server has just assigned it
   */
  rebase(saved: ValueMap, quo_num?: string) {
    this.base = saved;
    if (quo_num) this.forms = getOrCreateBegunJob(quo_num).forms;
    // Keeps changes of another instance, as the user may have reopened the form while its answers were being saved.
    const isReplaced = this.forms[this.#name] !== this.#ownChanges;
    if (!isReplaced) delete this.forms[this.#name];
  }
}

import {createContext, use, useEffect, useState} from 'react';
import type {ValueMap} from '@/core/types/form';

/** Whether a form has unsent changes by the user. Answers that were changed back don't count. */
type HasUnsavedChanges = () => boolean;

/**
 * The `hasUnsavedChanges` functions of the forms on the surrounding screen. Only provided on screens that warn the user
 * before unsaved changes are lost.
 */
export const ChangeTrackers = createContext<Set<HasUnsavedChanges> | undefined>(undefined);

/** Tracks which answers of a form the user has changed. Answers that the screen fills in itself are ignored. */
export function useChangeTracking(getLatest: () => ValueMap) {
  const trackers = use(ChangeTrackers);
  const [tracker] = useState(() => {
    /** The original values of the changed answers. */
    let originalAnswers: ValueMap = {};
    return {
      /** Stores the original answer, so it must be called before the user's change is stored. */
      markChanged(ref: string) {
        if (!Object.hasOwn(originalAnswers, ref)) originalAnswers = {...originalAnswers, [ref]: getLatest()[ref]};
      },
      /** To be called when the server has received all answers. */
      markSent() {
        originalAnswers = {};
      },
      hasUnsavedChanges: () =>
        Object.keys(originalAnswers).some((ref) => (getLatest()[ref] || '') !== (originalAnswers[ref] || '')),
    };
  });
  useEffect(() => {
    trackers?.add(tracker.hasUnsavedChanges);
    return () => void trackers?.delete(tracker.hasUnsavedChanges);
  }, [trackers, tracker]);
  return tracker;
}

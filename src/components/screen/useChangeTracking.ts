import {createContext, use, useEffect, useState} from 'react';
import type {ValueMap} from '@/core/types/form';

/** Tells of a form whether the user has changed an answer, and not back again. */
type HasUnsavedChanges = () => boolean;

/** The forms of the screen around, where that has to know whether closing it loses something. */
export const ChangeTrackers = createContext<Set<HasUnsavedChanges> | undefined>(undefined);

/** Keeps in mind what the user has changed in a form. What the screen itself fills in isn't typed. */
export function useChangeTracking(getLatest: () => ValueMap) {
  const trackers = use(ChangeTrackers);
  const [tracker] = useState(() => {
    /** The changed answers as they were before. */
    let before: ValueMap = {};
    return {
      /** To be called before the user changes an answer. */
      markChanged(ref: string) {
        if (!Object.hasOwn(before, ref)) before = {...before, [ref]: getLatest()[ref]};
      },
      /** The server has all answers. */
      markSent() {
        before = {};
      },
      hasUnsavedChanges: () => Object.keys(before).some((ref) => (getLatest()[ref] || '') !== (before[ref] || '')),
    };
  });
  useEffect(() => {
    trackers?.add(tracker.hasUnsavedChanges);
    return () => void trackers?.delete(tracker.hasUnsavedChanges);
  }, [trackers, tracker]);
  return tracker;
}

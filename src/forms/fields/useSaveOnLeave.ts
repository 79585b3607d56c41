import {NavigationContext} from '@react-navigation/native';
import {use, useCallback, useEffect, useRef} from 'react';
import {onBeforePersistingJobs} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';

/**
 * Returns the answers that differ from the initial ones.
 * @param groups keys of answers that belong together, such as the parts of an address: if one of them has changed, all
 *   of them are returned
 */
export function getChangedAnswers(
  answers: ValueMap,
  initial: ValueMap,
  groups: readonly (readonly string[])[] = [],
): ValueMap {
  const changed = Object.keys(answers).filter((key) => answers[key] !== initial[key]);
  const changedGroups = groups.filter((group) => group.some((key) => changed.includes(key)));
  return Object.fromEntries([...changed, ...changedGroups.flat()].map((key) => [key, answers[key]]));
}

/**
 * Calls `save` with the answers of a form when the user leaves the form or the app. Returns a function that saves
 * immediately.
 *
 * Only saves if the answers have changed. Otherwise, if the same form is open twice, the older answers could overwrite
 * the newer ones.
 */
export function useSaveOnLeave(getLatest: () => ValueMap, save: (answers: ValueMap) => void) {
  const navigation = use(NavigationContext);
  const saved = useRef<ValueMap>(undefined);
  saved.current ??= getLatest();
  const saveNow = useCallback(() => {
    if (getLatest() === saved.current) return;
    saved.current = getLatest();
    save(saved.current);
  }, [getLatest, save]);
  useEffect(() => {
    const unsubscribers = [navigation?.addListener('blur', saveNow), onBeforePersistingJobs(saveNow)];
    return () => {
      for (const end of unsubscribers) end?.();
      saveNow();
    };
  }, [navigation, saveNow]);
  return saveNow;
}

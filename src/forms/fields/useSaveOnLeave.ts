import {NavigationContext} from '@react-navigation/native';
import {use, useCallback, useEffect, useRef} from 'react';
import {onAppMayEnd} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';

/**
 * What a user has changed of the answers with which a form began.
 * @param groups answers that only hold together: who has changed one of them has given them all
 */
export function getChangedAnswers(
  answers: ValueMap,
  initial: ValueMap,
  groups: readonly (readonly string[])[] = [],
): ValueMap {
  const changed = Object.keys(answers).filter((key) => answers[key] !== initial[key]);
  const touched = groups.filter((whole) => whole.some((key) => changed.includes(key)));
  return Object.fromEntries([...changed, ...touched.flat()].map((key) => [key, answers[key]]));
}

/**
 * Has a form's answers kept when another screen comes over it, when it is left, and when the app may end. Without a change
 * since then they aren't kept again: another copy of the form may have been filled in above this one. Gives what keeps them
 * at once.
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
    const unsubscribers = [navigation?.addListener('blur', saveNow), onAppMayEnd(saveNow)];
    return () => {
      for (const end of unsubscribers) end?.();
      saveNow();
    };
  }, [navigation, saveNow]);
  return saveNow;
}

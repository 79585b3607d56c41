import {NavigationContext} from '@react-navigation/native';
import {use, useCallback, useEffect, useRef} from 'react';
import {onAppMayEnd} from '@/core/session/begunJob';
import type {ValueMap} from '@/core/types/form';

/**
 * What a user has changed of the answers with which a form began.
 * @param wholes answers that only hold together: who has changed one of them has given them all
 */
export function changesIn(answers: ValueMap, start: ValueMap, wholes: readonly (readonly string[])[] = []): ValueMap {
  const changed = Object.keys(answers).filter((key) => answers[key] !== start[key]);
  const touched = wholes.filter((whole) => whole.some((key) => changed.includes(key)));
  return Object.fromEntries([...changed, ...touched.flat()].map((key) => [key, answers[key]]));
}

/**
 * Has a form's answers kept when another screen comes over it, when it is left, and when the app may end. Without a change
 * since then they aren't kept again: another copy of the form may have been filled in above this one. Gives what keeps them
 * at once.
 */
export function useKeeping(newest: () => ValueMap, keep: (answers: ValueMap) => void) {
  const navigation = use(NavigationContext);
  const kept = useRef<ValueMap>(undefined);
  kept.current ??= newest();
  const keepNow = useCallback(() => {
    if (newest() === kept.current) return;
    kept.current = newest();
    keep(kept.current);
  }, [newest, keep]);
  useEffect(() => {
    const ends = [navigation?.addListener('blur', keepNow), onAppMayEnd(keepNow)];
    return () => {
      for (const end of ends) end?.();
      keepNow();
    };
  }, [navigation, keepNow]);
  return keepNow;
}

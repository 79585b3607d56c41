import {useEffect} from 'react';

/** Runs once, when the screen opens. */
export const useOnMount = (action: () => unknown) =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: later draws don't run it again
  useEffect(() => void action(), []);

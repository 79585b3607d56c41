import {useEffect} from 'react';

export const useOnMount = (action: () => unknown) =>
  // biome-ignore lint/correctness/useExhaustiveDependencies: later renders must not run the action again
  useEffect(() => void action(), []);

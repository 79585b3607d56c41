import {useRef, useState} from 'react';

/**
 * Returns `run`, which calls `action`, and `isBusy`. While the action is running, `run` does nothing, so that a double
 * tap on a button starts it only once.
 */
export function useBusy<Values extends unknown[]>(action: (...values: Values) => Promise<unknown>) {
  const isRunning = useRef(false);
  const [isBusy, setBusy] = useState(false);
  const run = async (...values: Values) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await action(...values);
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };
  return {isBusy, run};
}

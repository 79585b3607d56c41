import {useRef, useState} from 'react';

/** Ensures that a slow action isn't started again while it is running, however often its button is pressed. */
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

import {useEffect, useEffectEvent, useRef} from 'react';
import type {ServerForm} from './useServerForm';
import type {useWayToMissing} from './useWayToMissing';

/**
 * The day of departure fills that of the return, which stands below it. On a small phone nobody would see that it makes
 * the journey a short one.
 */
export function useReturnInSight({values: {start_date}}: ServerForm, {show}: ReturnType<typeof useWayToMissing>) {
  const showField = useEffectEvent(show);
  const known = useRef(start_date);
  useEffect(() => {
    if (start_date && start_date !== known.current) showField('end_date');
    known.current = start_date;
  }, [start_date]);
}

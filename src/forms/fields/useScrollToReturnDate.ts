import {useEffect, useEffectEvent, useRef} from 'react';
import type {useScrollToMissing} from './useScrollToMissing';
import type {ServerForm} from './useServerForm';

/**
 * The day of departure fills that of the return, which stands below it. On a small phone nobody would see that it makes
 * the journey a short one.
 */
export function useScrollToReturnDate(
  {values: {start_date}}: ServerForm,
  {scrollToField}: ReturnType<typeof useScrollToMissing>,
) {
  const showField = useEffectEvent(scrollToField);
  const previous = useRef(start_date);
  useEffect(() => {
    if (start_date && start_date !== previous.current) showField('end_date');
    previous.current = start_date;
  }, [start_date]);
}

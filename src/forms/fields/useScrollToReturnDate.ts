import {useEffect, useEffectEvent, useRef} from 'react';
import type {PolicyFacts} from '@/core/records/policy';
import type {useScrollToMissing} from './useScrollToMissing';
import type {ServerForm} from './useServerForm';

/** Scrolls to the return date when the departure date changes, so that the user notices if the form adjusts it. */
export function useScrollToReturnDate({values}: ServerForm, {scrollToField}: ReturnType<typeof useScrollToMissing>) {
  const {start_date}: PolicyFacts = values;
  const showField = useEffectEvent(scrollToField);
  const previous = useRef(start_date);
  useEffect(() => {
    if (start_date && start_date !== previous.current) showField('end_date');
    previous.current = start_date;
  }, [start_date]);
}

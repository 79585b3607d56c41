import {useRef, useState} from 'react';
import {getLineGroup} from '@/core/lib/account/salesContact';
import type {SalesContact} from '@/core/records/account';
import {sessionStore} from '@/core/session/sessionStore';

/**
 * Returns the contact details of the user's salesperson, and `loadContact`, which fetches them. `contact` is `undefined`
 * while they load for the first time, and empty if the user has no salesperson.
 */
export function useSalesContact() {
  const [contact, setContact] = useState<Partial<SalesContact>>();
  const lastCall = useRef(0);
  const loadContact = async () => {
    const call = ++lastCall.current;
    try {
      const found = await getLineGroup(sessionStore.kuv_sale, true);
      // `getLineGroup` returns the URL of the contact page if it doesn't find the salesperson.
      if (call === lastCall.current) setContact(typeof found === 'string' ? {} : found);
    } catch {
      if (call === lastCall.current) setContact((previous) => previous ?? {});
    }
  };
  return {contact, loadContact};
}

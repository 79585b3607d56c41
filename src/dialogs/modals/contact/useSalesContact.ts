import {useRef, useState} from 'react';
import {getLineGroup} from '@/core/lib/account/salesContact';
import type {SalesContact} from '@/core/records/account';
import {sessionStore} from '@/core/session/sessionStore';

/** The sales person who looks after the user, as of the last `lookUp` that got an answer. */
export function useSalesContact() {
  const [contact, setContact] = useState<Partial<SalesContact>>({});
  const last = useRef(0);
  const loadContact = async () => {
    const call = ++last.current;
    try {
      const found = await getLineGroup(sessionStore.kuv_sale, true);
      // Without such a person there is only the address of a page.
      if (call === last.current) setContact(typeof found === 'string' ? {} : found);
    } catch {
      // The dialog goes on with the contact that it has.
    }
  };
  return {contact, lookUp: loadContact};
}

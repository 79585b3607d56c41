import {useRef, useState} from 'react';
import {getLineGroup} from '@/core/lib/account/salesContact';
import {sessionStore} from '@/core/session/sessionStore';

/** How to reach a sales person of the broker. */
export interface SalesContact {
  tel?: string;
  /** The person's code, shown as the LINE name. */
  mem?: string;
  /** The address of the LINE account. */
  line_ac?: string;
}

/** The sales person who looks after the user, as of the last `lookUp` that got an answer. */
export function useSalesContact() {
  const [contact, setContact] = useState<SalesContact>({});
  const last = useRef(0);
  const lookUp = async () => {
    const call = ++last.current;
    try {
      const found = await getLineGroup(sessionStore.kuv_sale, true);
      // Without such a person there is only the address of a page.
      if (call === last.current) setContact(typeof found === 'string' ? {} : found);
    } catch {
      // The dialog goes on with the contact that it has.
    }
  };
  return {contact, lookUp};
}

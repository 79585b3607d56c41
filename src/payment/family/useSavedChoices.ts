import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {SAVE_PAYMENT_TRAN} from '@/core/net/endpoints';
import {messageOf, POST} from '@/core/net/request';
import type {OpenRecord} from '@/core/types/records';

interface Choices {
  /** Line of insurance; motor when missing. */
  flow?: string;
  /** Ends when the amounts fit the choices. */
  settle(): Promise<void> | undefined;
  /** What the server gets to keep. */
  choices(): OpenRecord;
}

/** Has the server hold a payment's choices as the screen shows them. */
export function useSavedChoices(props: ScreenProps, {flow, settle, choices}: Choices) {
  /** What the server holds, as it was sent. */
  const saved = useRef('');
  const request = useRequest(props);

  /** Saves the choices unless the server holds them. Gives the message when that fails. */
  const onUpdate = async () => {
    await settle();
    const body = choices();
    const text = JSON.stringify(body);
    if (text === saved.current) return undefined;
    // Without an answer nobody knows which choices the server holds.
    saved.current = '';
    const answer = await POST(getServiceURL('save', flow ?? '') ?? SAVE_PAYMENT_TRAN, body).catch((failure) => failure);
    if (!answer.success) return messageOf(answer);
    saved.current = text;
    return undefined;
  };

  return {
    /** The choices came from the server. */
    hold() {
      saved.current = JSON.stringify(choices());
    },
    onUpdate,

    /** Saves for a press on the screen, and tells a failure. */
    save: (take?: () => void) =>
      request(async () => {
        const message = await onUpdate();
        return {success: !message, message: message ?? '', result: undefined};
      }, take),
  };
}

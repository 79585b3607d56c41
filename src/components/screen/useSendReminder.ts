import {useRef} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {newSending, type Sending, type ServerCheck, sendOnce, type Upload} from '@/core/net/sendOnce';
import type {ScreenProps} from './screenWrapper';
import {type RequestOptions, useRequest} from './useRequest';

interface Chase extends Pick<RequestOptions, 'showFailure'> {
  /** Identifies what the reminder is about, such as the number of a quotation. */
  key: string;
  send: Upload<unknown>;
  /** Asks the server whether the reminder has arrived. */
  hasArrived: ServerCheck<unknown>;
  /** Called after each attempt, to reload the screen before the result is shown. */
  reload?: () => Promise<void>;
  /** Called after a success, to update the screen. */
  onChased?: () => void;
  successMessage: string;
}

/**
 * Returns a function that sends a reminder, for example to an insurer that hasn't responded yet. If it isn't known
 * whether a reminder has arrived, the next attempt asks the server first.
 * @param screen the screen's props, to cover the screen with its loading card during the request
 */
export function useSendReminder(screen?: ScreenProps) {
  const request = useRequest(screen);
  const sendings = useRef(new Map<string, Sending>()).current;

  return ({key, send, hasArrived, reload, onChased, successMessage, showFailure}: Chase) => {
    const sending = sendings.get(key) ?? newSending();
    sendings.set(key, sending);
    const finish = () => {
      // Forgets the sent reminder, so that the user can send another one on a later day.
      sendings.delete(key);
      onChased?.();
      openFlashMessage({type: 'success', header: successMessage});
    };
    return request(() => sendOnce(sending, send, hasArrived).finally(reload), finish, {showFailure});
  };
}

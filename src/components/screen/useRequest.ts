import {useCallback, useRef} from 'react';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {messageOf} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';
import type {ScreenProps} from './screenWrapper';
import {useNewest} from './useNewest';

export interface RequestTexts {
  /** What the loading card says. */
  loading?: string;
  /** The alert when the server answers without success, in place of its own message. An empty text shows none. */
  refused?: string;
  /** The same when the request fails. */
  failed?: string;
  /** Tells the user what went wrong in another way than by the alert. */
  tell?: (message: string) => void;
}

/**
 * Asks the server; `take` gets the result of a success. The loading card closes when `take` is done. Completes with
 * whether the answer was taken.
 */
export type Request = <T>(
  ask: () => Promise<ResponseEnvelope<T>>,
  take?: (result: T) => unknown,
  texts?: RequestTexts,
) => Promise<boolean>;

const alert = (header: string) => openFlashMessage({type: 'warn', header});

/**
 * Asks the server for what a user has pressed, and tells them what went wrong. With the screen's props the loading card
 * covers the screen meanwhile; without them the screen itself shows that it waits, for instance by `useBusy`. One hook
 * serves one question: asked again, or left by its screen, it ignores the earlier answer.
 */
export function useRequest(card?: Pick<ScreenProps, 'openLoading' | 'closeLoading'>): Request {
  const begin = useNewest();
  const waiting = useRef(0);
  const {openLoading, closeLoading} = card ?? {};
  return useCallback(
    async (ask, take, {loading, refused, failed, tell = alert} = {}) => {
      const isNewest = begin();
      const warn = (header: string) => {
        if (header && isNewest()) tell(header);
        return false;
      };
      waiting.current++;
      openLoading?.(loading);
      try {
        const answer = await ask();
        if (!answer.success) return warn(refused ?? messageOf(answer));
        if (!isNewest()) return false;
        await take?.(answer.result);
        return true;
      } catch (failure) {
        // Also an answer that can't be used.
        return warn(failed ?? messageOf(failure));
      } finally {
        if (--waiting.current === 0) closeLoading?.();
      }
    },
    [begin, openLoading, closeLoading],
  );
}

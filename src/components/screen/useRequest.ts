import {useCallback} from 'react';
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
}

/** Asks the server; `take` gets the result of a success. The loading card closes when `take` is done. */
export type Request = <T>(
  ask: () => Promise<ResponseEnvelope<T>>,
  take: (result: T) => unknown,
  texts?: RequestTexts,
) => Promise<void>;

/**
 * Asks the server behind the loading card and tells what went wrong. One hook serves one question: asked again, or left
 * by its screen, it ignores the earlier answer.
 */
export function useRequest({
  openLoading,
  closeLoading,
  openFlashMessage,
}: Pick<ScreenProps, 'openLoading' | 'closeLoading' | 'openFlashMessage'>): Request {
  const begin = useNewest();
  return useCallback(
    async (ask, take, {loading, refused, failed} = {}) => {
      const isNewest = begin();
      const warn = (header: string) => {
        if (header && isNewest()) openFlashMessage({type: 'warn', header});
      };
      openLoading(loading);
      try {
        const answer = await ask().catch((failure: unknown) => warn(failed ?? messageOf(failure)));
        if (answer?.success && isNewest()) await take(answer.result);
        else if (answer && !answer.success) warn(refused ?? answer.message);
      } finally {
        if (isNewest()) closeLoading();
      }
    },
    [begin, openLoading, closeLoading, openFlashMessage],
  );
}

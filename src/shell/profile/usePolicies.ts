import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {GET_FOLLOW_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {FollowItem} from '@/core/records/job';

const PAGE_SIZE = 8;

/** Loads the member's policies page by page, and reloads them each time the screen regains focus. */
export function usePolicies({openLoading, closeLoading}: Pick<ScreenProps, 'openLoading' | 'closeLoading'>) {
  const [policies, setPolicies] = useState<readonly FollowItem[]>();
  const [hasFailed, setFailed] = useState(false);
  const shown = useRef({offset: 0, isEmpty: true});
  const startRequest = useLatestRequest();

  const load = useCallback(
    async (offset = 0) => {
      const isLatest = startRequest();
      // The loading card doesn't cover policies that are already shown.
      if (shown.current.isEmpty) openLoading('กำลังโหลดข้อมูล');
      const answer = await POST(GET_FOLLOW_ALL, {keyword: '', offset}).catch(() => null);
      if (!isLatest()) return;
      closeLoading();
      setFailed(!answer?.success);
      if (!answer?.success) return;
      const result = answer.result ?? [];
      setPolicies((before = []) => (offset ? [...before, ...result] : result));
      shown.current = {offset, isEmpty: !offset && !result.length};
    },
    [startRequest, openLoading, closeLoading],
  );

  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );
  return {
    policies,
    hasFailed: hasFailed && !policies,
    load,
    /** Loads the next page when the end of the list is reached. If the first page wasn't full, there are no more. */
    loadMore: () => {
      if (policies && policies.length >= PAGE_SIZE) void load(shown.current.offset + PAGE_SIZE);
    },
  };
}

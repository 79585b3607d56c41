import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffectEvent, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {GET_FOLLOW_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {FollowItem} from '@/core/records/job';

const PAGE_SIZE = 8;

interface LoadedPolicies {
  policies: readonly FollowItem[];
  /** The offset of the most recently loaded page. */
  offset: number;
}

/** Loads the member's policies page by page. Starts over with the first page when the screen regains focus. */
export function usePolicies({openLoading, closeLoading}: Pick<ScreenProps, 'openLoading' | 'closeLoading'>) {
  const [loaded, setLoaded] = useState<LoadedPolicies>();
  const [hasFailed, setFailed] = useState(false);
  const startRequest = useLatestRequest();

  const loadPage = async (offset: number) => {
    const isLatest = startRequest();
    // Shows the loading card only if there are no policies on the screen yet.
    if (!loaded?.policies.length) openLoading('กำลังโหลดข้อมูล');
    const response = await POST(GET_FOLLOW_ALL, {keyword: '', offset}).catch(() => null);
    if (!isLatest()) return;
    closeLoading();
    setFailed(!response?.success);
    if (!response?.success) return;
    const page = response.result ?? [];
    setLoaded((before) => ({offset, policies: before && offset ? [...before.policies, ...page] : page}));
  };
  const load = () => loadPage(0);

  const handleFocus = useEffectEvent(load);
  useFocusEffect(
    useCallback(() => {
      void handleFocus();
    }, []),
  );

  return {
    policies: loaded?.policies,
    hasFailed: hasFailed && !loaded,
    load,
    /** Loads the next page. Does nothing if the first page wasn't full, as there are no more policies then. */
    loadMore() {
      if (loaded && loaded.policies.length >= PAGE_SIZE) void loadPage(loaded.offset + PAGE_SIZE);
    },
  };
}

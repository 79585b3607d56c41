import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import {FlatList} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {LoadFailed} from '@/components/lists/LoadFailed';
import type {NotificationItem} from '@/components/rows/openNotification';
import {RenderNotification} from '@/components/rows/RenderNotification';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useNewest} from '@/components/screen/useNewest';
import {GET_NOTIFICATION_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';

/** What happened to the user's jobs, and news for him. Loaded anew each time the tab comes into view. */
const Noti = ({openLoading, closeLoading}: ScreenProps) => {
  const [notifications, setNotifications] = useState<NotificationItem[]>([]);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const list = useRef<FlatList>(null);
  const begin = useNewest();

  const load = useCallback(async () => {
    const isNewest = begin();
    openLoading();
    const answer = await POST<NotificationItem[]>(GET_NOTIFICATION_ALL, {offset: 0}).catch(() => null);
    if (!isNewest()) return;
    if (answer?.success) {
      setNotifications(answer.result);
      list.current?.scrollToOffset({offset: 0});
    }
    setState(answer?.success ? 'loaded' : 'failed');
    closeLoading();
  }, [begin, openLoading, closeLoading]);

  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );

  const placeholder = {
    loading: null,
    loaded: <EmptyComponent label="ไม่มีการแจ้งเตือน" marginTop={60} />,
    failed: <LoadFailed onRetry={load} />,
  };
  return (
    <FlatList
      ref={list}
      data={notifications}
      keyExtractor={({no}) => String(no)}
      renderItem={({item}) => <RenderNotification item={item} />}
      ListEmptyComponent={placeholder[state]}
      ListFooterComponent={Blank}
    />
  );
};

export default screenWrapper()(Noti);

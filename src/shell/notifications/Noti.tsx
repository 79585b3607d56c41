import {useRef} from 'react';
import type {FlatList} from 'react-native';
import {WorkList} from '@/components/lists/WorkList';
import {RenderNotification} from '@/components/rows/RenderNotification';
import {onReturnOnNextDay} from '@/components/screen/onReturnOnNextDay';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useOnRefocus} from '@/components/screen/useOnRefocus';
import {usePages} from '@/components/screen/usePages';
import {GET_NOTIFICATION_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {NotificationItem} from '@/core/records/home';

/** The server decides how many notifications it sends at a time. It is assumed to send at least this many. */
const SMALLEST_PAGE = 5;

const getKey = ({no}: NotificationItem) => String(no);

/** The list of notifications about the user's jobs and other news. Reloaded each time the screen regains focus. */
const Noti = () => {
  const fetchPage = (offset: number) => POST(GET_NOTIFICATION_ALL, {offset});
  const {load, loadMore, refresh, ...pages} = usePages(fetchPage, {
    getKey,
    pageSize: SMALLEST_PAGE,
    isMinimumPageSize: true,
  });
  const list = useRef<FlatList<NotificationItem>>(null);

  useOnRefocus(async () => {
    await refresh();
    // Shows the newest notifications or the error message.
    list.current?.scrollToOffset({offset: 0});
  }, onReturnOnNextDay);

  return (
    <WorkList
      ref={list}
      rowShape="text"
      {...pages}
      getKey={getKey}
      renderRow={(item) => <RenderNotification item={item} />}
      emptyLabel="ไม่มีการแจ้งเตือน"
      onRefresh={load}
      canRefresh={false}
      onEnd={loadMore}
    />
  );
};

export default screenWrapper()(Noti);

import {useEffect, useRef} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {PADDING} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {RenderNotification} from '@/components/rows/RenderNotification';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {GET_NOTIFICATION_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {NotificationItem} from '@/core/records/home';

/** The list of notifications about the user's jobs and other news. Reloaded each time the screen regains focus. */
const Noti = () => {
  const fetchNotifications = () => POST(GET_NOTIFICATION_ALL, {offset: 0});
  const {result, load, isLoading, hasFailed, message} = useLoad(fetchNotifications, {reloadOnFocus: true});
  const list = useRef<FlatList<NotificationItem>>(null);

  // Scrolls to the top after each load, where the user finds the newest notifications or an error message.
  useEffect(() => {
    if (!isLoading) list.current?.scrollToOffset({offset: 0});
  }, [isLoading]);

  return (
    <FlatList
      ref={list}
      data={result}
      keyExtractor={({no}) => String(no)}
      renderItem={({item}) => <RenderNotification item={item} />}
      ListHeaderComponent={
        hasFailed && result?.length ? <LoadNotice message={message} onRetry={load} style={styles.notice} /> : undefined
      }
      ListEmptyComponent={
        <LoadState isLoading={isLoading} hasFailed={hasFailed} message={message} rowShape="text" onRetry={load}>
          <EmptyComponent label="ไม่มีการแจ้งเตือน" marginTop={60} />
        </LoadState>
      }
      ListFooterComponent={Blank}
    />
  );
};

export default screenWrapper()(Noti);

const styles = StyleSheet.create({notice: {margin: PADDING}});

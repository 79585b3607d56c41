import {useRef} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {barLook, useBarSize} from '@/components/headers/barLook';
import {MenuViewChatRoom} from '@/components/headers/MenuViewChatRoom';
import {TitleBar} from '@/components/headers/TitleBar';
import {LoadState} from '@/components/lists/LoadState';
import {closeSwipedRow} from '@/components/rows/SwipeActions';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useSocketEvents} from '@/components/screen/useSocketEvents';
import {delay} from '@/core/clock';
import {goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Gradient} from '@/platform/Gradient';
import {GroupRow} from './GroupRow';
import {openChatSocket} from './openChatSocket';
import {useGroups} from './useGroups';
import {useMutes} from './useMutes';

/** The time in which the groups settle before messages move them. */
const SETTLED = 1500;

const Line = () => <View style={styles.line} />;

/** The chat groups that the user has joined or may join. */
const ChatRoom = (props: ScreenProps) => {
  const list = useGroups(props);
  const mutes = useMutes(props);
  const {groups, state, unreadAll, unreadOf} = list;

  const isSettled = useRef(false);
  const startRequest = useLatestRequest();
  const refresh = async () => {
    const isLatest = startRequest();
    isSettled.current = false;
    await list.load();
    await list.countUnread();
    await delay(SETTLED);
    if (isLatest()) isSettled.current = true;
  };
  useSocketEvents(
    {
      // The line was broken, unless the screen has just opened.
      connect: () => isSettled.current && refresh(),
      RecieveMeassage: ({message}) => isSettled.current && list.receive(message),
    },
    () => {
      openChatSocket();
      void refresh();
    },
  );

  const menu = () => (
    <MenuViewChatRoom
      muteChatState={mutes.isMuted}
      muteChatFunc={(mute) =>
        mutes.muteAll(
          groups.map(({roomId}) => roomId),
          mute,
        )
      }
      unreadAllState={unreadAll}
      unreadAllFunc={list.readAll}
    />
  );
  return (
    <Gradient colors={color.chat_header} style={styles.screen}>
      <View style={[barLook.bar, styles.bar, useBarSize()]}>
        <TitleBar title="กลุ่ม Chat" onBack={() => goBack()} rightComponent={menu} />
      </View>
      <FlatList
        data={groups}
        keyExtractor={({roomId}) => String(roomId)}
        renderItem={({item}) => {
          const isMuted = mutes.isGroupMuted(item.roomId);
          return (
            <GroupRow
              group={item}
              unread={unreadOf(item.roomId).count}
              isMuted={isMuted}
              onOpen={() => list.open(item)}
              onJoin={() => list.join(item)}
              onMute={() => mutes.mute(item.roomId, !isMuted)}
              onRead={() => list.read(item)}
            />
          );
        }}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={
          <LoadState
            isLoading={state === 'loading'}
            hasFailed={state === 'failed'}
            rowShape="text"
            onRetry={() => void refresh()}
          >
            <EmptyComponent label="ไม่มีกลุ่มแชท" marginTop={60} />
          </LoadState>
        }
        ListFooterComponent={Blank}
        onScroll={closeSwipedRow}
        showsVerticalScrollIndicator={false}
        style={styles.sheet}
      />
    </Gradient>
  );
};

export default screenWrapper()(ChatRoom);

const styles = StyleSheet.create({
  screen: {flex: 1},
  bar: {paddingRight: normalize(8)},
  sheet: {
    flex: 1,
    borderTopLeftRadius: normalize(24),
    borderTopRightRadius: normalize(24),
    backgroundColor: '#fff',
  },
  line: {height: StyleSheet.hairlineWidth, marginLeft: normalize(76), backgroundColor: '#ddd'},
});

import {FlatList, StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {barStyles, useBarSize} from '@/components/headers/barStyles';
import {MenuViewChatRoom} from '@/components/headers/MenuViewChatRoom';
import {TitleBar} from '@/components/headers/TitleBar';
import {LoadState} from '@/components/lists/LoadState';
import {closeSwipedRow} from '@/components/rows/SwipeActions';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Gradient} from '@/platform/Gradient';
import {GroupRow} from './GroupRow';
import {useGroups} from './useGroups';
import {useMutes} from './useMutes';

const Line = () => <View style={styles.line} />;

/** The chat groups that the user has joined or may join. */
const ChatRoom = (props: ScreenProps) => {
  const mutes = useMutes(props);
  const {groups, state, unread, refresh, open, join} = useGroups(props);
  const roomIds = groups.map(({roomId}) => roomId);
  const unreadCount = groups.reduce((sum, {roomId}) => sum + unread.getCount(roomId), 0);

  const menu = () => (
    <MenuViewChatRoom
      muteChatState={mutes.isMuted}
      muteChatFunc={(mute) => mutes.setAllMuted(roomIds, mute)}
      unreadAllState={unreadCount}
      unreadAllFunc={() => unread.markRead(roomIds)}
    />
  );
  return (
    <Gradient colors={color.chat_header} style={styles.screen}>
      <View style={[barStyles.bar, styles.bar, useBarSize()]}>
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
              unread={unread.getCount(item.roomId)}
              isMuted={isMuted}
              onOpen={() => open(item)}
              onJoin={() => join(item)}
              onToggleMute={() => mutes.setGroupMuted(item.roomId, !isMuted)}
              onRead={() => unread.markRead([item.roomId])}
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

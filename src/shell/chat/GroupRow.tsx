import {Image, StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {memoRow} from '@/components/rows/memoRow';
import {GRIP_ROOM, SwipeActions} from '@/components/rows/SwipeActions';
import {isSet} from '@/core/forms/given';
import {dateText, toDate} from '@/core/lib/dates/dates';
import type {ChatGroup} from '@/core/records/chat';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {badgeText, lastMessagePreview} from './groupRules';

interface GroupRowProps {
  group: ChatGroup;
  unread: number;
  isMuted: boolean;
  onOpen: () => void;
  onJoin: () => void;
  onToggleMute: () => void;
  onRead: () => void;
}

/** A chat group with its last message. Swiping a joined group reveals buttons to mute it and to mark it as read. */
export const GroupRow = memoRow((props: GroupRowProps) => {
  const {group, unread, onOpen, onJoin} = props;
  if (!isSet(group.is_member))
    return (
      <View style={styles.row}>
        <GroupSummary {...props} />
        <Touchable aria-label={`เข้าร่วม ${group.displayName}`} onPress={onJoin} style={styles.join}>
          <Glyph set="MaterialCommunityIcons" name="chat-plus" size={normalize(18)} color="#fff" />
          <Text style={styles.joinText}>เข้าร่วม</Text>
        </Touchable>
      </View>
    );
  return (
    <SwipeActions
      width={normalize(176)}
      label={`ตัวเลือกของ ${group.displayName}`}
      renderActions={(close) => <GroupActions {...props} close={close} />}
    >
      <Touchable onPress={onOpen} style={styles.row}>
        <GroupSummary {...props} />
        {unread > 0 && (
          <View style={styles.badge}>
            <Text style={styles.count}>{badgeText(unread)}</Text>
          </View>
        )}
      </Touchable>
    </SwipeActions>
  );
});

/** The buttons behind a swiped row. `close` slides the row back over them. */
function GroupActions({unread, isMuted, onToggleMute, onRead, close}: GroupRowProps & {close: () => void}) {
  const mute = () => {
    close();
    onToggleMute();
  };
  const markRead = () => {
    close();
    onRead();
  };
  return (
    <>
      <Touchable onPress={mute} style={[styles.action, {backgroundColor: color.orange}]}>
        <Glyph set="Feather" name={isMuted ? 'bell' : 'bell-off'} size={normalize(22)} color="#fff" />
        <Text style={styles.actionText}>{isMuted ? 'เปิดแจ้งเตือน' : 'ปิดแจ้งเตือน'}</Text>
      </Touchable>
      <Touchable
        disabled={!unread}
        onPress={markRead}
        style={[styles.action, {backgroundColor: unread ? color.red_main : color.red_solf_coupon}]}
      >
        <Glyph set="MaterialCommunityIcons" name="email-open-outline" size={normalize(22)} color="#fff" />
        <Text style={styles.actionText}>{'ทำเครื่องหมาย\nว่าอ่านแล้ว'}</Text>
      </Touchable>
    </>
  );
}

function GroupSummary({group, unread, isMuted}: GroupRowProps) {
  const time = toDate(group.timestamp);
  return (
    <>
      <Image source={icon.chat_img} style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {group.displayName}
          </Text>
          {isMuted && <Glyph set="Feather" name="bell-off" size={normalize(14)} color={color.orange} />}
        </View>
        <Text numberOfLines={1} style={[styles.words, isSet(group.is_member) && unread > 0 && styles.fresh]}>
          {lastMessagePreview(group)}
        </Text>
        {time && <Text style={styles.time}>{dateText(time, 'DD-MM-YYYY HH:mm')}</Text>}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(12),
    paddingVertical: normalize(12),
    paddingLeft: normalize(16),
    paddingRight: GRIP_ROOM,
    backgroundColor: '#fff',
  },
  picture: {width: normalize(48), height: normalize(48)},
  texts: {flex: 1},
  head: {flexDirection: 'row', alignItems: 'center', gap: normalize(6)},
  name: {...fontStyle.Bold18, flexShrink: 1, color: color.black},
  words: {...fontStyle.Regular16, color: color.gray},
  fresh: {...fontStyle.Medium16, color: color.black},
  time: {...fontStyle.Regular12, color: color.gray_2},
  badge: {
    minWidth: normalize(24),
    height: normalize(24),
    paddingHorizontal: normalize(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalize(12),
    backgroundColor: color.red_main,
  },
  count: {...fontStyle.Bold12, color: '#fff'},
  join: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(6),
    minHeight: normalize(36),
    paddingVertical: 0,
    paddingHorizontal: normalize(12),
    borderRadius: normalize(18),
    backgroundColor: color.red_main,
  },
  joinText: {...fontStyle.Bold14, color: '#fff'},
  action: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: normalize(2)},
  actionText: {...fontStyle.Medium12, color: '#fff', textAlign: 'center'},
});

import {useRef, useState} from 'react';
import {StyleSheet, View, type ViewInstance} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface MenuViewChatRoomProps {
  /** Whether chat sounds are off. */
  muteChatState: boolean;
  muteChatFunc: (mute: boolean) => void;
  /** Number of unread messages. */
  unreadAllState: number;
  unreadAllFunc: () => void;
}

/** The settings menu of the chat group list. */
export function MenuViewChatRoom({muteChatState, muteChatFunc, unreadAllState, unreadAllFunc}: MenuViewChatRoomProps) {
  const button = useRef<ViewInstance>(null);
  const [menuPosition, setMenuPosition] = useState<{paddingTop: number; paddingRight: number} | null>(null);

  const open = () =>
    button.current?.measureInWindow((x, y, buttonWidth, height) =>
      setMenuPosition({paddingTop: y + height, paddingRight: Math.max(normalize(8), width - x - buttonWidth)}),
    );
  const actions = [
    {
      title: muteChatState ? 'เปิดเสียงแจ้งเตือนแชท' : 'ปิดเสียงแจ้งเตือนแชท',
      glyph: muteChatState ? 'bell' : 'bell-off',
      tint: color.orange,
      disabled: false,
      run: () => muteChatFunc(!muteChatState),
    },
    {
      title: 'อ่านแชททั้งหมด',
      glyph: 'mail',
      tint: color.primary,
      disabled: !(unreadAllState > 0),
      run: unreadAllFunc,
    },
  ] as const;

  return (
    <View ref={button} collapsable={false}>
      <Touchable onPress={open} aria-label="ตั้งค่า" aria-expanded={menuPosition !== null}>
        <Glyph set="Feather" name="settings" size={normalize(25)} color={color.bg} />
      </Touchable>
      <ModalFrame
        visible={menuPosition !== null}
        onClose={() => setMenuPosition(null)}
        backdropColor="transparent"
        style={[styles.corner, menuPosition]}
      >
        <View role="menu" style={styles.menu}>
          {actions.map(({title, glyph, tint, disabled, run}) => (
            <Touchable
              key={title}
              role="menuitem"
              disabled={disabled}
              style={[styles.action, disabled && styles.disabled]}
              onPress={() => {
                setMenuPosition(null);
                run();
              }}
            >
              <Text style={styles.title}>{title}</Text>
              <Glyph set="Feather" name={glyph} size={normalize(18)} color={disabled ? color.gray : tint} />
            </Touchable>
          ))}
        </View>
      </ModalFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: {alignItems: 'flex-end', justifyContent: 'flex-start', paddingHorizontal: 0},
  menu: {
    minWidth: normalize(220),
    borderRadius: normalize(10),
    backgroundColor: '#fff',
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.25)',
  },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: normalize(12),
    paddingVertical: normalize(12),
    paddingHorizontal: normalize(14),
  },
  disabled: {opacity: 0.4},
  title: {fontSize: size.s18, color: color.black},
});

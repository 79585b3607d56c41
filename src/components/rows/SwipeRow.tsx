import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonDelete} from '@/components/buttons/ButtonDelete';
import {PADDING} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {RELOAD_BUTTON_HEIGHT} from '@/platform/RefreshControl';
import {Text} from '@/platform/Text';
import {SwipeActions} from './SwipeActions';

interface SwipeRowProps {
  /** Number of the quotation or price check, for screen readers. */
  number: string;
  onDelete: () => void;
  children: ReactNode;
}

/** A card that slides to the left to reveal its delete button. */
export const SwipeRow = ({number, onDelete, children}: SwipeRowProps) => (
  <SwipeActions
    width={normalize(76)}
    label={`แสดงปุ่มลบ ${number}`}
    style={styles.frame}
    renderActions={(close) => (
      <ButtonDelete
        number={number}
        style={styles.button}
        onPress={() => {
          close();
          onDelete();
        }}
      />
    )}
  >
    {children}
  </SwipeActions>
);

/**
 * A hint above a `WorkList` that explains what swiping a row does. In browsers, it's on the same line as the reload
 * button of the list.
 */
export const SwipeHint = ({text = 'เลื่อนไปทางซ้ายเพื่อ ลบ'}: {text?: string}) => (
  <View style={styles.strip}>
    <Text style={styles.hint}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  // Keeps the card's shadow from being clipped.
  frame: {overflow: 'visible'},
  button: {flex: 1},
  strip: {
    minHeight: RELOAD_BUTTON_HEIGHT,
    justifyContent: 'center',
    // Moves the list up, so that its reload button is on top of this strip.
    marginBottom: -RELOAD_BUTTON_HEIGHT,
    paddingHorizontal: PADDING,
    paddingVertical: normalize(4),
    backgroundColor: '#fff',
  },
  hint: {fontSize: size.s16, color: color.gray, textAlign: 'right'},
});

import {type ReactNode, useEffect, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {DoubleTapShield} from '@/kit/base/DoubleTapShield';
import {BrowserGestures} from '@/platform/BrowserGestures';
import {SwipeArea} from '@/platform/SwipeArea';

/**
 * A tap anywhere on an open row closes it, and on its grip is told as a press right after: that one must not open the
 * row again. In milliseconds.
 */
const SAME_PRESS = 300;

/** Two columns of them look like something to hold. */
const DOTS = [0, 1, 2, 3, 4, 5, 6, 7];
const DOT = normalize(2);

interface OpenRow {
  close(): void;
}

/** What the content of a row keeps free at its right, so that nothing touches the grip. */
export const GRIP_ROOM = normalize(18);

/** Of all rows only one shows its buttons. */
let openRow: OpenRow | null = null;

/** Covers the buttons again, when the list moves. */
export function closeSwipedRow() {
  openRow?.close();
  openRow = null;
}

interface SwipeActionsProps {
  /** The buttons at the right. They are there only while they show; `close` covers them again. */
  renderActions: (close: () => void) => ReactNode;
  /** The room of the buttons. */
  width: number;
  /** Names the grip. */
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row that slides to the left off its buttons. Its grip does the same for a mouse, a key or a screen reader. */
export function SwipeActions({renderActions, width, label, style, children}: SwipeActionsProps) {
  const row = useRef<SwipeableMethods>(null);
  // A row is known again when it leaves the list. The library's handle has gone by then.
  const own = useRef<OpenRow>({close: () => row.current?.close()}).current;
  const [isOpen, setOpen] = useState(false);
  /** By its grip, from under which the buttons come: a second tap there would press one. */
  const [isOpenedByGrip, setOpenedByGrip] = useState(false);
  const closedAt = useRef(0);

  useEffect(
    () => () => {
      if (openRow === own) openRow = null;
    },
    [own],
  );
  const handleOpen = () => {
    if (openRow !== own) closeSwipedRow();
    openRow = own;
    setOpen(true);
  };
  /** The buttons go with the press, so that nothing is done twice. */
  const close = () => {
    row.current?.close();
    setOpen(false);
  };
  const handleClose = () => {
    closedAt.current = Date.now();
    setOpen(false);
    setOpenedByGrip(false);
  };
  const toggle = () => {
    if (isOpen) return row.current?.close();
    if (Date.now() - closedAt.current <= SAME_PRESS) return;
    setOpenedByGrip(true);
    row.current?.openRight();
  };

  return (
    <BrowserGestures>
      <Swipeable
        ref={row}
        containerStyle={style}
        overshootRight={false}
        onSwipeableWillOpen={handleOpen}
        onSwipeableWillClose={handleClose}
        renderRightActions={() => (
          <View style={{width, flexDirection: 'row'}}>
            {isOpen && renderActions(close)}
            {isOpenedByGrip && <DoubleTapShield />}
          </View>
        )}
      >
        <SwipeArea>
          {children}
          <Touchable aria-label={label} aria-expanded={isOpen} onPress={toggle} style={styles.grip}>
            <View style={styles.dots}>
              {DOTS.map((dot) => (
                <View key={dot} style={styles.dot} />
              ))}
            </View>
          </Touchable>
        </SwipeArea>
      </Swipeable>
    </BrowserGestures>
  );
}

const styles = StyleSheet.create({
  // In the row's margin, beside its content.
  grip: {
    position: 'absolute',
    zIndex: 2,
    top: 0,
    right: 0,
    bottom: 0,
    width: normalize(12),
    paddingRight: DOT,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  dots: {width: 3 * DOT, flexDirection: 'row', flexWrap: 'wrap', gap: DOT},
  dot: {width: DOT, height: DOT, borderRadius: DOT, backgroundColor: '#888'},
});

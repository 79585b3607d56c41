import {type ReactNode, useEffect, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {DoubleTapShield} from '@/kit/base/DoubleTapShield';
import {BrowserGestures} from '@/platform/BrowserGestures';
import {SwipeArea} from '@/platform/SwipeArea';

/**
 * Time in milliseconds during which a closing row ignores presses on its grip, the handle at its right edge. Otherwise,
 * the tap that closes the row would also reopen it.
 */
const IGNORE_PRESS_MS = 300;

/** Dots on a row's grip, arranged in two columns. */
const DOTS = [0, 1, 2, 3, 4, 5, 6, 7];
const DOT = normalize(2);

interface OpenRow {
  close(): void;
}

/** Padding at the right of a row's content. Leaves space for the grip, the handle at the edge of the row. */
export const GRIP_ROOM = normalize(18);

/** The row that was opened last. The user may already have closed it. */
let openRow: OpenRow | null = null;

/** Closes the open row. Called when the list scrolls and when another row opens. */
export function closeSwipedRow() {
  openRow?.close();
  openRow = null;
}

interface SwipeActionsProps {
  /** Renders the buttons at the right. They are only mounted while the row is open. `close` closes the row. */
  renderActions: (close: () => void) => ReactNode;
  /** Total width of the buttons. */
  width: number;
  /** Label of the grip for screen readers. */
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * A row that slides to the left to reveal its buttons. Users of a mouse, a keyboard or a screen reader can press the
 * grip instead, the handle at the right edge of the row.
 */
export function SwipeActions({renderActions, width, label, style, children}: SwipeActionsProps) {
  const row = useRef<SwipeableMethods>(null);
  // Identifies this row in `openRow`. `row.current` can't, as it is already `null` when the row unmounts.
  const thisRow = useRef<OpenRow>({close: () => row.current?.close()}).current;
  const [isOpen, setOpen] = useState(false);
  /**
   * Whether the row was opened by a tap on its grip. The buttons then ignore presses for a moment, so that a double tap
   * doesn't press one.
   */
  const [isOpenedByGrip, setOpenedByGrip] = useState(false);
  const closedAt = useRef(0);

  useEffect(
    () => () => {
      if (openRow === thisRow) openRow = null;
    },
    [thisRow],
  );
  const handleOpen = () => {
    if (openRow !== thisRow) closeSwipedRow();
    openRow = thisRow;
    setOpen(true);
  };
  /** Closes the row. Removes its buttons immediately, so that no action runs twice. */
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
    if (Date.now() - closedAt.current <= IGNORE_PRESS_MS) return;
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
  // The grip lies in the padding at the right of the row's content (`GRIP_ROOM`).
  grip: {
    position: 'absolute',
    zIndex: 2,
    top: 0,
    right: 0,
    bottom: 0,
    width: normalize(12),
    paddingRight: normalize(5),
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  dots: {width: 3 * DOT, flexDirection: 'row', flexWrap: 'wrap', gap: DOT},
  dot: {width: DOT, height: DOT, borderRadius: DOT, backgroundColor: '#949494'},
});

import {type ReactNode, useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Swipeable, {type SwipeableMethods} from 'react-native-gesture-handler/ReanimatedSwipeable';
import {ButtonDelete} from '@/components/buttons/ButtonDelete';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {SwipeArea} from '@/platform/SwipeArea';

/** Of all rows only one shows its button. */
let openRow: SwipeableMethods | null = null;

/** Covers the button again, when the list moves. */
export function closeSwipedRow() {
  openRow?.close();
  openRow = null;
}

interface SwipeRowProps {
  onDelete: () => void;
  children: ReactNode;
}

/** A card that slides to the left off its delete button. Its grip does the same for a mouse, a key or a screen reader. */
export function SwipeRow({onDelete, children}: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    const own = row.current;
    return () => {
      if (openRow === own) openRow = null;
    };
  }, []);
  const opens = () => {
    if (openRow !== row.current) closeSwipedRow();
    openRow = row.current;
    setOpen(true);
  };

  /** The button goes with the press, so that nothing is deleted twice. */
  const remove = () => {
    row.current?.close();
    setOpen(false);
    onDelete();
  };

  return (
    <Swipeable
      ref={row}
      containerStyle={styles.frame}
      overshootRight={false}
      onSwipeableWillOpen={opens}
      onSwipeableWillClose={() => setOpen(false)}
      renderRightActions={() => (
        <View style={styles.action}>{isOpen && <ButtonDelete onPress={remove} style={styles.button} />}</View>
      )}
    >
      <SwipeArea>
        {children}
        <Touchable
          aria-label="แสดงปุ่มลบ"
          aria-expanded={isOpen}
          onPress={() => (isOpen ? row.current?.close() : row.current?.openRight())}
          style={styles.grip}
        >
          <View style={styles.mark} />
        </Touchable>
      </SwipeArea>
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  // The card's shadow reaches out of the row.
  frame: {overflow: 'visible'},
  action: {width: normalize(76)},
  button: {flex: 1},
  // In the card's margin, beside its content.
  grip: {
    position: 'absolute',
    zIndex: 2,
    top: 0,
    right: 0,
    bottom: 0,
    width: normalize(12),
    alignItems: 'center',
    justifyContent: 'center',
  },
  mark: {width: normalize(3), height: normalize(32), borderRadius: normalize(2), backgroundColor: '#D5D5D5'},
});

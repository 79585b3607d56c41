import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Spinner} from '@/platform/Spinner';

interface PendingProps {
  isPending: boolean;
  /** Whether to fill the remaining space of the parent. */
  isFilling?: boolean;
  children: ReactNode;
}

/** Shows a spinner over its faded children while `isPending` is set. Meanwhile, they can't be tapped or clicked. */
export const Pending = ({isPending, isFilling, children}: PendingProps) => (
  <View aria-busy={isPending} style={isFilling && styles.filling}>
    <View style={[isFilling && styles.content, isPending && styles.faded]}>{children}</View>
    {isPending && (
      <View style={styles.cover}>
        <Spinner size="large" color={color.red_main} aria-label="กำลังโหลด" />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  filling: {flex: 1},
  content: {flexGrow: 1, flexShrink: 1},
  faded: {opacity: 0.4, pointerEvents: 'none'},
  // Keeps the spinner near the top of tall content, such as a long list.
  cover: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', maxHeight: normalize(240)},
});

/*
 * Shows a centred spinner in place of a screen until the screen's code has arrived.
 */
import {type ComponentType, lazy, Suspense} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {color} from '@/core/theme/color';

const Waiting = () => (
  <View style={styles.waiting}>
    <ActivityIndicator size="large" color={color.red_main} />
  </View>
);

/** A screen whose code loads when it is first opened. */
export function later<P extends object>(load: () => Promise<{default: ComponentType<P>}>): ComponentType<P> {
  // Call `later` outside of rendering: each call makes a new component type, which React would
  // mount afresh, losing its state.
  const Screen = lazy(load) as unknown as ComponentType<P>;
  return (props) => (
    <Suspense fallback={<Waiting />}>
      <Screen {...props} />
    </Suspense>
  );
}

const styles = StyleSheet.create({
  waiting: {flex: 1, justifyContent: 'center', backgroundColor: color.bg},
});

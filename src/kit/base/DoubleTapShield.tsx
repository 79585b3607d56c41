import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

const DOUBLE_TAP_MS = 300;

/**
 * An invisible view that covers its parent for a moment, to ignore the second tap of a double tap. That tap would
 * otherwise press something that the first tap has just opened. Change the `key` to activate the view again.
 */
export function DoubleTapShield() {
  const [isActive, setActive] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setActive(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isActive && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

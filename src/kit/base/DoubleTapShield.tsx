import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

const DOUBLE_TAP_MS = 300;

/**
 * Covers its parent with a transparent view for a moment, to absorb the second tap of a double tap. That tap would
 * otherwise close what the first tap has just opened, or select an option that the user hasn't read yet. Change the
 * `key` to activate the shield again.
 */
export function DoubleTapShield() {
  const [isActive, setActive] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setActive(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isActive && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

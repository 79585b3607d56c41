import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

const DOUBLE_TAP = 300;

/**
 * Covers its parent with a transparent view for a moment, to absorb the second tap of a double tap. That tap would
 * otherwise close what the first tap has just opened, or select an option that the user hasn't read yet. Change the
 * `key` to activate the shield again.
 */
export function DoubleTapShield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

const DOUBLE_TAP = 300;

/**
 * Lies over what a tap has just brought, and catches the second one of a double tap. It would close that again, or choose
 * what nobody has read yet. Another `key` raises it anew.
 */
export function DoubleTapShield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

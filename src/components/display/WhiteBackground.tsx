import {StyleSheet, View} from 'react-native';
import Svg, {Rect} from 'react-native-svg';

/**
 * Lies under a signature. Some browsers on phones set to dark darken all backgrounds, whatever the page says, and black
 * strokes can't be seen there. They leave drawings alone.
 */
export const WhiteBackground = () => (
  <View style={styles.ground}>
    <Svg width="100%" height="100%">
      <Rect width="100%" height="100%" fill="#fff" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  ground: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
});

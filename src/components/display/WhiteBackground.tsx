import {StyleSheet, View} from 'react-native';
import Svg, {Rect} from 'react-native-svg';

/**
 * The white background of a signature. An SVG, as some browsers darken CSS backgrounds in dark mode, which would hide
 * the black strokes.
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

import {StyleSheet, View} from 'react-native';
import Svg, {Rect} from 'react-native-svg';

/**
 * The white background of a signature. In dark mode some browsers darken all CSS backgrounds, which would hide the
 * black strokes, but they leave SVG shapes unchanged.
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

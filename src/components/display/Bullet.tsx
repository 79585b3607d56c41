import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {Text} from '@/platform/Text';

/** Distance from the left edge of a bullet to its text. */
export const BULLET_INDENT = normalize(16);

interface BulletProps {
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** A list item with a bullet. Long texts wrap next to the bullet, not below it. Screen readers only read the text. */
export const Bullet = ({text, style}: BulletProps) => (
  <View style={styles.item}>
    <Text aria-hidden style={[style, styles.bullet]}>
      ∙
    </Text>
    <Text style={[style, styles.text]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  item: {flexDirection: 'row', flexShrink: 1},
  bullet: {flexShrink: 0, width: BULLET_INDENT},
  text: {flexShrink: 1},
});

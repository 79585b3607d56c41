import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/** A link from a member's team back to the user's own team. */
export const BackToMember = () => (
  <Touchable role="link" onPress={() => route('Member')} style={styles.link}>
    <Glyph set="EvilIcons" name="arrow-left" size={normalize(30)} color="#fff" />
    <Text style={styles.text}>กลับหน้าแรก</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  link: {alignItems: 'center'},
  text: {fontSize: size.s14, color: '#fff'},
});

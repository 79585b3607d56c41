import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {route} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/** A link back to the user's own team, for the screen that lists the recruits of a team member. */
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

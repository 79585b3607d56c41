import {Image, StyleSheet} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';

/** A round LINE button that overlaps the top edge of its container. */
export const ButtonChat = ({onPress}: {onPress?: OnPress}) => (
  <Touchable onPress={onPress} style={styles.chat} aria-label="LINE">
    <Image source={require('@/resource/icons/line.png')} style={styles.logo} resizeMode="contain" />
  </Touchable>
);

const styles = StyleSheet.create({
  chat: {position: 'absolute', top: normalize(-7), right: normalize(15), zIndex: 2, paddingVertical: 0},
  logo: {width: normalize(50), height: normalize(50), borderRadius: normalize(25)},
});

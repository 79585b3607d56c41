import {Image, StyleSheet, View} from 'react-native';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface GiftProps {
  /** Shown on the seal of the box. */
  number: number;
  width: number;
  /** Whether to show only the front of the box, without the lid and the back. */
  isOpen?: boolean;
}

/** A numbered gift box, closed or open. */
export const Gift = ({number, width, isOpen = false}: GiftProps) => (
  <View style={{width, height: width * 0.85}}>
    <Image
      source={isOpen ? require('@/resource/images/giftFront.png') : require('@/resource/images/gift.png')}
      style={styles.picture}
    />
    <Text style={[styles.number, {top: width * 0.425, fontSize: width * 0.4, lineHeight: width * 0.4}]}>{number}</Text>
  </View>
);

const styles = StyleSheet.create({
  picture: {width: '100%', height: '100%'},
  number: {...fontStyle.Bold40, position: 'absolute', alignSelf: 'center', color: '#fff'},
});

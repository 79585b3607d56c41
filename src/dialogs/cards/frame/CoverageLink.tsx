/*
 * Renders an underlined, centred link that calls `onPress` when pressed; without a handler the
 * link still renders, and pressing it does nothing.
 */
import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {Text} from '@/platform/Text';
import {cardStyles} from './cardStyles';

/** A card's link to the coverage details. */
export const CoverageLink = ({onPress}: {onPress?: () => void}) => (
  <Touchable role="link" onPress={() => onPress?.()} style={styles.area}>
    <Text style={cardStyles.text_info}>ดูความคุ้มครอง</Text>
  </Touchable>
);

const styles = StyleSheet.create({area: {alignSelf: 'center', marginTop: normalize(4)}});

import {StyleSheet} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {Glyph} from '@/platform/Glyph';
import {ICON_SIZE} from './barLook';

interface BackButtonProps {
  onPress: OnPress;
  size?: number;
  tint?: string;
}

export const BackButton = ({onPress, size = ICON_SIZE, tint = '#fff'}: BackButtonProps) => (
  <Touchable onPress={onPress} style={styles.area} hitSlop={normalize(10)} aria-label="ย้อนกลับ">
    <Glyph set="Entypo" name="chevron-thin-left" size={size} color={tint} />
  </Touchable>
);

const styles = StyleSheet.create({area: {marginLeft: normalize(8)}});

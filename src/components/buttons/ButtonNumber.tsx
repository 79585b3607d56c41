import {StyleSheet} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ButtonNumberProps {
  /** Zero-based index of the item that the button selects. */
  num: number;
  /** Index of the selected item. */
  checkActive?: number | string;
  onPress?: OnPress;
}

/** A numbered button that selects one of several entries, such as beneficiaries or illnesses. */
export function ButtonNumber({num, checkActive, onPress}: ButtonNumberProps) {
  const isActive = String(checkActive) === String(num);
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      onPress={onPress}
      style={[styles.circle, {backgroundColor: isActive ? '#F5D4D6' : '#DADADA'}]}
    >
      <Text style={[styles.number, {color: isActive ? '#F14D51' : '#696969'}]}>{num + 1}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: normalize(40),
    height: normalize(40),
    paddingVertical: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: normalize(20),
  },
  number: {fontFamily: fontType.bold, fontSize: size.s20},
});

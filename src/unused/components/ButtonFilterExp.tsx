import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';

interface ButtonFilterExpProps {
  /** Label of the selected option. */
  active?: string;
  onPress?: (refs: 'expReport', label: string) => void;
}

const halves = [
  {label: 'ตัวเอง', corners: {borderTopLeftRadius: normalize(15), borderBottomLeftRadius: normalize(15)}},
  {label: 'ลูกทีมติดตัว', corners: {borderTopRightRadius: normalize(15), borderBottomRightRadius: normalize(15)}},
];

/** Two buttons that switch between the user's own renewals and those of their team. */
export const ButtonFilterExp = ({active, onPress}: ButtonFilterExpProps) => (
  <View style={styles.place} role="radiogroup">
    {halves.map(({label, corners}) => {
      const isActive = active === label;
      return (
        <Touchable
          key={label}
          role="radio"
          aria-checked={isActive}
          onPress={() => onPress?.('expReport', label)}
          style={styles.half}
        >
          <Gradient colors={isActive ? ['#FF9898', '#F14D51'] : ['#BDBDBD', '#816D6D']} style={[styles.face, corners]}>
            {isActive && <Glyph set="AntDesign" name="check-circle" size={normalize(16)} color="#fff" />}
            <FitText style={styles.label}>{label}</FitText>
          </Gradient>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: normalize(10),
    zIndex: 2,
    width: '80%',
    alignSelf: 'center',
    flexDirection: 'row',
  },
  half: {flex: 1, paddingVertical: 0},
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(6),
    height: normalize(40),
    paddingHorizontal: normalize(10),
  },
  label: {flexShrink: 1, fontFamily: fontType.bold, fontSize: size.s16, color: '#fff'},
});

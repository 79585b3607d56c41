import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';

interface LoadFailedProps {
  onRetry: () => void;
  /** Text below the title, such as the reason for the failure. By default, asks the user to check the connection. */
  hint?: string;
}

const circle = (diameter: number) =>
  ({
    position: 'absolute',
    width: normalize(diameter),
    height: normalize(diameter),
    borderRadius: normalize(diameter),
  }) as const;

/** Coloured dots around the disc: their left and upper edges and their diameters, in points. */
const dots = [
  {left: 10, top: 21, diameter: 6, backgroundColor: '#ffa115'},
  {left: 86, top: 19, diameter: 5, backgroundColor: color.red_main},
  {left: 90, top: 69, diameter: 6, backgroundColor: '#ffb3b8'},
  {left: 6, top: 64, diameter: 4, backgroundColor: '#698ff2'},
];

/** A picture in the style of the icon `empty`. It isn't an image file, as browsers can't load one while offline. */
const CloudPicture = () => (
  <View style={styles.picture} aria-hidden>
    <Gradient colors={['#fff1f2', '#ffd9dc']} to="bottom" style={styles.disc} />
    {dots.map(({left, top, diameter, backgroundColor}) => (
      <View
        key={backgroundColor}
        style={[circle(diameter), {left: normalize(left), top: normalize(top), backgroundColor}]}
      />
    ))}
    <Glyph set="Feather" name="cloud-off" size={normalize(46)} color="#3b2a33" />
  </View>
);

/** Rendered instead of content that couldn't be loaded. */
export const LoadFailed = ({onRetry, hint = 'กรุณาตรวจสอบอินเทอร์เน็ต แล้วลองใหม่อีกครั้ง'}: LoadFailedProps) => (
  <View style={styles.column} accessibilityLiveRegion="polite">
    <CloudPicture />
    <Text style={styles.title}>โหลดข้อมูลไม่สำเร็จ</Text>
    <Text isBalanced style={styles.hint}>
      {hint}
    </Text>
    <ButtonView title="ลองอีกครั้ง" width={normalize(140)} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: normalize(4), marginTop: normalize(36), paddingHorizontal: normalize(24)},
  picture: {width: normalize(100), height: normalize(100), alignItems: 'center', justifyContent: 'center'},
  disc: {...circle(81), top: normalize(11)},
  title: {...fontStyle.Bold20, marginTop: normalize(8), color: color.gray_input},
  hint: {...fontStyle.Regular16, marginBottom: normalize(8), color: color.gray, textAlign: 'center'},
});

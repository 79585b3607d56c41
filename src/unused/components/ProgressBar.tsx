import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';

interface ProgressBarProps {
  Max: number;
  Value: number;
  Style?: StyleProp<ViewStyle>;
  Color: readonly string[];
  /** Whether `Value` and `Max` are shown above the bar. */
  textShow?: boolean;
}

/**
 * Returns the left margin of the label that shows `Value` above the bar, in per cent. While the bar is between 40 and
 * 70 % full, the label moves with the end of the filled part.
 */
function countPosition(percent: number) {
  if (percent < 40) return 0;
  return percent > 70 ? 50 : percent - 25;
}

/** A progress bar for a number of items. */
export function ProgressBar({Max, Value, Style, Color, textShow = false}: ProgressBarProps) {
  const percent = Value > Max ? 100 : (Value / Max) * 100 || 0;
  return (
    <View style={Style} accessible role="progressbar" aria-valuemin={0} aria-valuemax={Max} aria-valuenow={Value}>
      {textShow && (
        <View style={styles.counts}>
          <Text style={[styles.count, {marginLeft: `${countPosition(percent)}%`}]}>{Value} รายการ</Text>
          <Text style={styles.count}>{Max} รายการ</Text>
        </View>
      )}
      <View style={styles.track}>
        <Gradient colors={Color} style={[styles.fill, {width: `${percent}%`}]} />
      </View>
    </View>
  );
}

const BAR = {height: normalize(20), borderRadius: normalize(20)};

const styles = StyleSheet.create({
  counts: {flexDirection: 'row', justifyContent: 'space-between'},
  count: {fontFamily: fontType.bold, fontSize: size.s20, color: '#737373'},
  track: {...BAR, width: '100%', overflow: 'hidden', backgroundColor: '#C7C3C3'},
  fill: BAR,
});

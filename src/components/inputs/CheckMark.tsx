import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {Glyph} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';

interface CheckMarkProps {
  isChecked: boolean;
  side: number;
  glyphSize: number;
  /** Gradient of a checked box. */
  colors: readonly string[];
  /** Border colour of an unchecked box. */
  border: string;
}

/** The box of a checkbox. */
export const CheckMark = ({isChecked, side, glyphSize, colors, border}: CheckMarkProps) => {
  const box = [styles.box, {width: normalize(side), height: normalize(side)}];
  if (!isChecked) return <View style={[box, {borderWidth: 2, borderColor: border}]} />;
  return (
    <Gradient colors={colors} style={box}>
      <Glyph set="Feather" name="check" size={normalize(glyphSize)} color="#fff" />
    </Gradient>
  );
};

const styles = StyleSheet.create({
  box: {alignItems: 'center', justifyContent: 'center', borderRadius: 3},
});

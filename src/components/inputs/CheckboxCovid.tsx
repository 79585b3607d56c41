import {StyleSheet} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {type CheckboxProps, CheckLine} from './CheckboxCustom';
import {CheckMark} from './CheckMark';

/** The small checkbox with which the user accepts the terms of a COVID plan. */
export const CheckboxCovid = (props: CheckboxProps) => (
  <CheckLine
    {...props}
    style={styles.line}
    labelStyle={styles.label}
    mark={<CheckMark isChecked={!!props.value} side={17} glyphSize={15} colors={color.btn_egg} border={color.egg} />}
  />
);

const styles = StyleSheet.create({
  line: {justifyContent: 'center'},
  label: {marginLeft: normalize(8), fontFamily: fontType.medium, fontSize: size.s16, color: color.egg},
});

import {StyleSheet} from 'react-native';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';

export const {headTextStyle, headTextStyleSale, labelStyle} = StyleSheet.create({
  headTextStyle: {fontFamily: fontType.black, fontSize: size.label, color: color.red_main},
  headTextStyleSale: {fontFamily: fontType.bold, fontSize: size.label},
  labelStyle: {fontFamily: fontType.medium, fontSize: size.label},
});

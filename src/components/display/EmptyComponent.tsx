import {Image, StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {Text} from '@/platform/Text';
import {labelStyle} from './textStyles';

/** Stands in for the rows of an empty list. */
export const EmptyComponent = ({label, marginTop = 20}: {label?: string; marginTop?: number}) => (
  <View style={[styles.column, {marginTop: normalize(marginTop)}]}>
    <Image source={require('@/resource/icons/empty.png')} style={styles.icon} resizeMode="contain" />
    {label ? <Text style={styles.label}>{label}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: normalize(8), paddingHorizontal: normalize(24)},
  icon: {width: normalize(100), height: normalize(100)},
  label: {...StyleSheet.flatten(labelStyle), color: color.gray, textAlign: 'center'},
});

/*
 * Renders a heading row for a package list: on the left the icon above the label, on the right a
 * fixed title with the same label repeated below it. A type without an icon shows only its label
 * on the left.
 */
import {Image, StyleSheet, View} from 'react-native';
import {PADDING, Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';
import type {PackageType} from './packageTypes';

/** The heading of a list of packages, with their type or "best sellers". */
export const PackageTypeHeader = ({label, icon: name}: PackageType) => (
  <Row style={styles.row}>
    <View style={styles.type}>
      {name && <Image source={icon[name]} style={styles.icon} resizeMode="contain" />}
      <Text style={styles.label}>{label}</Text>
    </View>
    <View style={styles.texts}>
      <Text role="heading" style={styles.title}>
        ชุดแพ็กเกจสำเร็จที่เราแนะนำ
      </Text>
      <Text style={styles.subTitle}>
        {'ประเภท '}
        <Text style={styles.red}>{label}</Text>
      </Text>
    </View>
  </Row>
);

/**
 * The left column is at least 76 wide before scaling, more than the icon's 46, so it keeps that
 * width without an icon. The texts take the rest of the row.
 */
const styles = StyleSheet.create({
  row: {gap: normalize(12), paddingHorizontal: PADDING, paddingVertical: normalize(10), backgroundColor: '#fff'},
  type: {alignItems: 'center', minWidth: normalize(76)},
  icon: {width: normalize(46), height: normalize(46)},
  label: {fontFamily: fontType.medium, fontSize: size.s14, color: color.gray},
  texts: {flex: 1},
  title: {fontFamily: fontType.bold, fontSize: size.s20, color: color.black},
  subTitle: {fontSize: size.s18, color: color.gray},
  red: {fontFamily: fontType.bold, color: color.red_main},
});

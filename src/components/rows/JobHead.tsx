import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LineComponent} from '@/components/display/LineComponent';
import {Row} from '@/components/layout';
import {IconTypeIns} from '@/core/lib/jobs/insuranceTypes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {type IconName, icon} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import {Text} from '@/platform/Text';

interface JobHeadProps {
  item: OpenRecord;
  /** By default that of the line of insurance. */
  picture?: IconName;
  /** The button at the right end. */
  children: ReactNode;
}

/** The top line of a job's card: its line of insurance, its number and what can be done with it. */
export const JobHead = ({item, picture = IconTypeIns(item.type_insure), children}: JobHeadProps) => (
  <Row justifyContent="space-between">
    <View style={styles.head}>
      <Row justifyContent="flex-start" style={styles.number}>
        <ImageComponent source={icon[picture]} style={styles.icon} />
        <View style={styles.texts}>
          <Text style={styles.caption}>เลขที่ใบเสนอราคา</Text>
          <Text style={styles.quotation}>{item.quo_num}</Text>
        </View>
      </Row>
      <LineComponent width="30%" />
    </View>
    {children}
  </Row>
);

const styles = StyleSheet.create({
  head: {flex: 1},
  number: {gap: normalize(8)},
  texts: {flexShrink: 1},
  icon: {width: normalize(45), height: normalize(45)},
  caption: {fontSize: size.s16},
  quotation: {fontFamily: fontType.bold, fontSize: size.s26, color: color.red_main},
});

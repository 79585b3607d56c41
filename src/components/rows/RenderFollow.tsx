import {StyleSheet, View} from 'react-native';
import {ButtonView} from '@/components/buttons/ButtonView';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LineComponent} from '@/components/display/LineComponent';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm, Row} from '@/components/layout';
import {withValue} from '@/core/lib/displayText';
import {constantFollowIns, IconTypeIns} from '@/core/lib/insuranceTypes';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {OpenRecord} from '@/core/types/records';
import {Text} from '@/platform/Text';
import {memoRow} from './memoRow';

interface RenderFollowProps {
  /** A followed job. */
  item: OpenRecord;
  /** Shows what concerns the members themselves. */
  mem?: boolean;
  index?: number;
  onPress: () => void;
}

/** A job of the follow-up list. */
export const RenderFollow = memoRow(({item, mem, index, onPress}: RenderFollowProps) => (
  <CardForm index={index}>
    <Row justifyContent="space-between">
      <View style={styles.head}>
        <Row justifyContent="flex-start" style={styles.number}>
          <ImageComponent source={icon[IconTypeIns(item.type_insure)]} style={styles.icon} />
          <View style={styles.texts}>
            <Text style={styles.caption}>เลขที่ใบเสนอราคา</Text>
            <Text style={styles.quotation}>{item.quo_num}</Text>
          </View>
        </Row>
        <LineComponent width="30%" />
      </View>
      <ButtonView title="ดูข้อมูล" width="30%" onPress={() => onPress()} />
    </Row>
    <View style={styles.body}>
      {constantFollowIns(item.type_insure, mem).map((row) => (
        <LabelRow key={row.label} item={withValue(row, item)} />
      ))}
    </View>
  </CardForm>
));

const styles = StyleSheet.create({
  head: {flex: 1},
  number: {gap: normalize(8)},
  texts: {flexShrink: 1},
  icon: {width: normalize(45), height: normalize(45)},
  caption: {fontSize: size.s16},
  quotation: {fontFamily: fontType.bold, fontSize: size.s26, color: color.red_main},
  body: {marginTop: normalize(10)},
});

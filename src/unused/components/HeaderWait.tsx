import {StyleSheet, View} from 'react-native';
import {CardForm, Row} from '@/components/layout';
import type {WaitItem} from '@/core/records/quotation';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface PairProps {
  label: string;
  value?: string | null;
  flex: number;
  isNumber?: boolean;
}

const Pair = ({label, value, flex, isNumber}: PairProps) => (
  <View style={{flex}}>
    <Text style={styles.label}>
      {label}
      <Text style={[styles.value, isNumber && styles.number]}>{value}</Text>
    </Text>
  </View>
);

/** The customer and the car of a quotation in the waiting list. */
export const HeaderWait = ({item}: {item: WaitItem}) => (
  <CardForm>
    <Row>
      <Pair flex={3} label="เลขใบเสนอราคา: " value={item.quo_num} isNumber />
      <Pair flex={2} label="ทะเบียนรถ: " value={item.number_car} />
    </Row>
    <Row>
      <Pair flex={3} label="ชื่อ-นามสกุล: " value={item.name} />
      <Pair flex={2} label="เบอร์โทร: " value={item.tel} />
    </Row>
  </CardForm>
);

const styles = StyleSheet.create({
  label: {fontFamily: fontType.light, fontSize: size.s16},
  value: {fontFamily: fontType.regular, fontSize: size.s20},
  number: {fontFamily: fontType.medium, color: color.red_main},
});

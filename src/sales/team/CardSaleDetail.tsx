import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {SalesMemberRow} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {SummaryCard} from '../SummaryCard';
import {PositionTag} from './PositionTag';

/** A team member with what they have sold in a period. */
export const CardSaleDetail = ({item: {name, id_cus, position, total_sale}}: {item: SalesMemberRow}) => (
  <SummaryCard isMarked>
    <Row style={styles.member}>
      <ImageComponent source={icon.profile} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Row justifyContent="flex-start" style={styles.codes}>
          <PositionTag position={position} />
          <Text style={styles.code}>{id_cus}</Text>
        </Row>
      </View>
    </Row>
    <Row justifyContent="space-between" style={styles.total}>
      <Text style={styles.label}>ยอดสะสม</Text>
      <FitText style={styles.amount}>{`${moneyText(total_sale)} บาท`}</FitText>
    </Row>
  </SummaryCard>
);

const styles = StyleSheet.create({
  member: {gap: normalize(12)},
  photo: {width: normalize(56), height: normalize(56)},
  texts: {flex: 1, gap: normalize(4)},
  name: {...fontStyle.Bold20, color: '#fff'},
  codes: {gap: normalize(8)},
  code: {...fontStyle.Medium16, color: '#fff'},
  total: {gap: normalize(12), marginTop: normalize(10)},
  label: {...fontStyle.Medium18, color: '#fff'},
  amount: {...fontStyle.Black26, flexShrink: 1, color: '#fff', textAlign: 'right'},
});

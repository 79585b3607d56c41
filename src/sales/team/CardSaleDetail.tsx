/*
 * Repeats the tapped team member and their total at the top of the `SalesDetail` screen. The item
 * comes from the navigation parameters, so the card is filled before the jobs have loaded. It
 * passes no portrait address to `MemberHead`.
 */
import {StyleSheet} from 'react-native';
import {Row} from '@/components/layout';
import {bahtText} from '@/core/lib/text/formats';
import type {SalesMemberRow} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {SummaryCard} from '../SummaryCard';
import {MemberHead} from './MemberHead';

/** A card that shows a team member and their sales in a period. */
export const CardSaleDetail = ({item: {name, id_cus, position, total_sale}}: {item: SalesMemberRow}) => (
  <SummaryCard showsLogo>
    <MemberHead name={name} code={id_cus} position={position} />
    <Row justifyContent="space-between" style={styles.total}>
      <Text style={styles.label}>ยอดสะสม</Text>
      <FitText style={styles.amount}>{bahtText(total_sale)}</FitText>
    </Row>
  </SummaryCard>
);

/**
 * `flexShrink` lets a long amount give up width, as React Native doesn't shrink items by default
 * and the amount would otherwise push past the edge of the card.
 */
const styles = StyleSheet.create({
  total: {gap: normalize(12), marginTop: normalize(10)},
  label: {...fontStyle.Medium18, color: '#fff'},
  amount: {...fontStyle.Black26, flexShrink: 1, color: '#fff', textAlign: 'right'},
});

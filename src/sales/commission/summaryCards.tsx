import {StyleSheet} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {CommissionSummary, ReferralCommissionSummary} from '@/core/records/commission';
import type {MoneyValue} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {SummaryCard} from '../SummaryCard';

/** Data of a summary card: the number of rows in a list and the total of their fees. The keys depend on the list. */
export type FeeSummary = CommissionSummary & ReferralCommissionSummary;

/** Card colours, keyed by the card's title. Cards with other titles are red. */
const colors: Readonly<Record<string, readonly string[]>> = {
  จ่ายแล้ว: color.card_com_pay,
  'ค่าคอม ทั้งหมด': color.card_com_all,
  'ค่าแนะนำ+ตำแหน่ง': color.card_com_all,
};

interface FeeSummaryCardProps {
  head?: string;
  /** Number of rows in the list. */
  count?: MoneyValue;
  /** Total of the list, in baht. */
  total?: MoneyValue;
}

const FeeSummaryCard = ({head = '', count, total}: FeeSummaryCardProps) => (
  <SummaryCard colors={colors[head]}>
    <Row justifyContent="space-between" style={styles.line}>
      <ImageComponent source={image.logo_kuv_full} style={styles.logo} />
      <Text style={styles.head}>{head}</Text>
    </Row>
    <Row justifyContent="space-between" alignItems="flex-end" style={styles.line}>
      <Text style={styles.count}>{moneyText(count)} รายการ</Text>
      <FitText style={styles.total}>{moneyText(total)}</FitText>
    </Row>
  </SummaryCard>
);

/** The card above a list of commissions. `item` contains one count and one total, whose keys depend on the list. */
export const CardCom = ({item}: {item: FeeSummary}) => (
  <FeeSummaryCard
    head={item.head}
    count={item.amount_nopaid_list || item.amount_paid_list || item.amount_com_list}
    total={item.amount_nopaid || item.amount_paid || item.amount_com}
  />
);

/** The card above a list of tele-sales fees, or of the fees that the user earns on other sellers' jobs. */
export const CardComPosition = ({item}: {item: FeeSummary}) => (
  <FeeSummaryCard
    head={item.head}
    count={item.wait_list || item.pay_list || item.list}
    total={item.total_wait || item.total_pay || item.total_list}
  />
);

const styles = StyleSheet.create({
  line: {gap: normalize(12)},
  logo: {width: normalize(75), height: normalize(30)},
  head: {...fontStyle.Bold20, flex: 1, color: '#fff', textAlign: 'right'},
  count: {...fontStyle.Medium18, color: '#fff'},
  total: {...fontStyle.Black28, flex: 1, color: '#fff', textAlign: 'right'},
});

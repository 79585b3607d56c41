import {StyleSheet} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {Row} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {CommissionSummary, ReferralCommissionSummary} from '@/core/records/commission';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {SummaryCard} from '../SummaryCard';

/** One of several pairs: a number of jobs, and what they earn. */
export type FeeSummary = CommissionSummary & ReferralCommissionSummary;

/** By title. What is still to be paid is red. */
const colors: Readonly<Record<string, readonly string[]>> = {
  จ่ายแล้ว: color.card_com_pay,
  'ค่าคอม ทั้งหมด': color.card_com_all,
  'ค่าแนะนำ+ตำแหน่ง': color.card_com_all,
};

/** The card above a list, which finds its figures under these names. */
const cardOf =
  (counts: readonly (keyof FeeSummary)[], totals: readonly (keyof FeeSummary)[]) =>
  ({item}: {item: FeeSummary}) => {
    const {head = ''} = item;
    const text = (names: readonly (keyof FeeSummary)[]) => moneyText(names.map((name) => item[name]).find(Boolean));
    return (
      <SummaryCard colors={colors[head]}>
        <Row justifyContent="space-between" style={styles.line}>
          <ImageComponent source={image.logo_kuv_full} style={styles.logo} />
          <Text style={styles.head}>{head}</Text>
        </Row>
        <Row justifyContent="space-between" alignItems="flex-end" style={styles.line}>
          <Text style={styles.count}>{text(counts)} รายการ</Text>
          <FitText style={styles.total}>{text(totals)}</FitText>
        </Row>
      </SummaryCard>
    );
  };

/** Commissions. */
export const CardCom = cardOf(
  ['amount_nopaid_list', 'amount_paid_list', 'amount_com_list'],
  ['amount_nopaid', 'amount_paid', 'amount_com'],
);

/** Fees for the sales of others, and for the user's position. */
export const CardComPosition = cardOf(['wait_list', 'pay_list', 'list'], ['total_wait', 'total_pay', 'total_list']);

const styles = StyleSheet.create({
  line: {gap: normalize(12)},
  logo: {width: normalize(75), height: normalize(30)},
  head: {...fontStyle.Bold20, flex: 1, color: '#fff', textAlign: 'right'},
  count: {...fontStyle.Medium18, color: '#fff'},
  total: {...fontStyle.Black28, flex: 1, color: '#fff', textAlign: 'right'},
});

import {StyleSheet, View} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, Touchable} from '@/components/layout';
import {bahtText, moneyText} from '@/core/lib/text/formats';
import type {LifeSummary} from '@/core/records/life';
import {isTablet, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {Fact} from './Fact';
import {planFacts, type YearFigures} from './policyYearAmounts';
import {FACT_TEXT_SIZE, PAID_COLOR, PAYBACK_COLOR} from './summaryLook';

const DetailLink = ({about = '', onPress}: {about?: string; onPress: () => void}) => (
  <Touchable role="link" aria-label={`ดูรายละเอียด ${about}`} onPress={onPress} style={styles.more}>
    <Text style={styles.link}>ดูรายละเอียด </Text>
    <Glyph set="Ionicons" name="document-text-outline" size={FACT_TEXT_SIZE} color={color.primary} />
  </Touchable>
);

/** The key facts of the main plan. */
export const MainPlanCard = ({summary, onShowDetails}: {summary: LifeSummary; onShowDetails: () => void}) => (
  <CardForm padding={6}>
    <HeadLine title={summary.main.name_package} titleStyle={styles.title} viewStyle={styles.head} />
    {planFacts(summary).map(([caption, fact]) => (
      <Fact key={caption} caption={caption} value={fact} />
    ))}
    <DetailLink about={summary.main.name_package} onPress={onShowDetails} />
  </CardForm>
);

/** The costs and benefits of the main plan in the selected year, and the totals up to that year. */
export function FigureRows({figures}: {figures: YearFigures}) {
  const {premium, total_premium, payback_percentage, total_payback, death_case, cash_surrender} = figures;
  return (
    <View>
      <Fact caption="เบี้ยประกันภัย" value={moneyText(premium)} />
      <Fact caption="เบี้ยรวมสะสม" tint={PAID_COLOR} value={moneyText(total_premium)} />
      <Fact caption={`จ่ายคืนรวมสะสม ${payback_percentage}%`} tint={PAYBACK_COLOR} value={moneyText(total_payback)} />
      <Fact caption="กรณีเสียชีวิต" value={moneyText(death_case)} />
      <Fact caption="กรณียกเลิกสัญญา" value={moneyText(cash_surrender)} />
    </View>
  );
}

export type Rider = LifeSummary['additional'][number];

interface RidersProps {
  riders?: readonly Rider[] | null;
  onShowDetails: (rider: Rider) => void;
}

/** The riders, each with its sum insured and its premium. */
export const Riders = ({riders, onShowDetails}: RidersProps) =>
  riders?.length ? (
    riders.map((rider, index) => (
      <CardForm key={rider.name_package} index={index} padding={isTablet ? 0 : 6} elevation={isTablet ? 0 : undefined}>
        <HeadLine followText title={rider.name_package} titleStyle={styles.title} viewStyle={styles.head} />
        <Fact caption="เงินเอาประกัน" value={bahtText(rider.option)} />
        <Fact caption="เบี้ยประกันภัย" value={bahtText(rider.premium)} />
        <DetailLink about={rider.name_package} onPress={() => onShowDetails(rider)} />
      </CardForm>
    ))
  ) : (
    <EmptyComponent label="ไม่มีสัญญาเพิ่มเติม" small={isTablet} marginTop={isTablet ? 4 : undefined} />
  );

const styles = StyleSheet.create({
  title: {fontSize: FACT_TEXT_SIZE},
  head: {marginBottom: normalize(5)},
  more: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', paddingVertical: normalize(3)},
  link: {fontFamily: fontType.medium, fontSize: FACT_TEXT_SIZE, color: color.primary},
});

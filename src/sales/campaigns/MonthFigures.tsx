import {StyleSheet, View} from 'react-native';
import {GradientText} from '@/components/display/GradientText';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {Row} from '@/components/layout';
import type {MonthPeriod} from '@/core/lib/dates/monthPeriod';
import {moneyText} from '@/core/lib/text/formats';
import type {MoneyValue} from '@/core/records/payment';
import type {BonusFigures} from '@/core/records/ranking';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {calculateBonus} from './bonus';

interface MonthFiguresProps {
  period: MonthPeriod;
  /** `undefined` until the figures of a month have loaded. */
  figures?: BonusFigures | null;
}

const amountText = (amount?: MoneyValue) => (amount === undefined || amount === null ? '-' : moneyText(amount));

const AmountRow = ({label, amount}: {label: string; amount?: MoneyValue}) => (
  <Row justifyContent="space-between" style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <FitText style={styles.amount}>{amountText(amount)} บาท</FitText>
  </Row>
);

/** The sales of a month, those of the same month in the previous year, and the resulting bonus. */
export function MonthFigures({period, figures}: MonthFiguresProps) {
  const {SumCurData, SumOldData, sumcur} = {...figures};
  const {difference, shortfall, bonus} = calculateBonus({...figures});
  return (
    <View style={styles.column}>
      <Text style={styles.title}>ยอดขายของคุณ</Text>
      <Text style={styles.hint}>(เบี้ยประกันสุทธิ)</Text>
      <GradientText color={['#EE363A', '#FF8A4C']} style={styles.sales}>
        {amountText(SumCurData)}
      </GradientText>
      <Text style={styles.count}>{sumcur ?? '-'} รายการ</Text>
      <View style={styles.panel}>
        <AmountRow label={`ยอดขาย ${period.month} ${Number(period.year) - 1}`} amount={SumOldData} />
        {difference !== undefined && <AmountRow label="ส่วนต่าง" amount={difference} />}
        {(shortfall ?? bonus) !== undefined && <SeparatorComponent width="100%" lineStyle={styles.rule} />}
        {shortfall !== undefined && (
          <>
            <Text style={styles.verdict}>
              ทำยอดเพิ่มอีก <Text style={styles.shortfall}>{moneyText(shortfall)}</Text> บาท
            </Text>
            <Text style={styles.hint}>เพื่อรับโบนัส 2% จากส่วนต่างยอดขาย</Text>
          </>
        )}
        {bonus !== undefined && (
          <Text style={styles.verdict}>
            ได้รับโบนัส <Text style={styles.bonus}>{moneyText(bonus)}</Text> บาท
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center'},
  title: {...fontStyle.Bold22, color: color.gray_input},
  hint: {...fontStyle.Regular16, color: color.gray, textAlign: 'center'},
  sales: {marginTop: normalize(8), fontFamily: fontType.black, fontSize: normalize(56), textAlign: 'center'},
  count: {...fontStyle.Medium20, color: color.gray},
  panel: {
    alignSelf: 'stretch',
    marginTop: normalize(20),
    padding: normalize(16),
    borderRadius: normalize(10),
    backgroundColor: '#ecf0ff',
  },
  row: {gap: normalize(12), paddingVertical: normalize(4)},
  label: {...fontStyle.Regular18, flexShrink: 1, color: color.gray_input},
  amount: {...fontStyle.Bold18, flexShrink: 1, color: color.black},
  rule: {marginVertical: normalize(12), backgroundColor: '#d6dbe8'},
  verdict: {...fontStyle.Medium20, color: color.gray_input, textAlign: 'center'},
  shortfall: {...fontStyle.Bold28, color: '#f14d52'},
  bonus: {...fontStyle.Bold28, color: color.green},
});

/*
 * Draws a card with three pressable lines by mapping over a fixed list of categories. The `type`
 * of a category both selects its two fields in the summary and is what a press reports to the
 * parent. The component neither loads nor stores anything, so the parent decides which month is
 * shown and where a press leads.
 */
import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {CardForm, Row, Touchable} from '@/components/layout';
import {moneyText} from '@/core/lib/text/formats';
import type {RenewalSummary} from '@/core/records/renewal';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/**
 * The lines appear in this order. `as const` keeps each `type` a literal, so that the compiler can
 * check the field names built from it: `wait` reads `total_wait` and `amount_wait`. A new category
 * therefore needs both fields in `RenewalSummary`.
 */
const categories = [
  {type: 'all', title: 'ทั้งหมด', accent: color.black},
  {type: 'success', title: 'ต่อแล้ว', accent: '#3DB042'},
  {type: 'wait', title: 'รอต่อ', accent: color.red_solf},
] as const;

/**
 * Without `data`, a dash replaces each count and amount, but the lines can still be pressed. A
 * loaded count of 0 is shown as 0, since `??` replaces just null and undefined.
 */
interface ReportListExpProps {
  /** `undefined` until the summary has loaded. */
  data?: RenewalSummary;
  /**
   * Receives the category's `type`, such as `success`, rather than its Thai title.
   */
  onPress: (type: string) => void;
}

/** The number and total amount of the policies that expire in the selected month: all, renewed, and still to renew. */
export const ReportListExp = ({data, onPress}: ReportListExpProps) => (
  <CardForm>
    {categories.map(({type, title, accent}, position) => (
      <Fragment key={type}>
        {position > 0 && <SeparatorComponent width="100%" lineStyle={styles.line} />}
        <Touchable onPress={() => onPress(type)} style={styles.row}>
          <View>
            <Row alignItems="baseline" justifyContent="flex-start" style={styles.texts}>
              <Text style={[styles.count, {color: accent}]}>{data?.[`total_${type}`] ?? '-'}</Text>
              <Text style={styles.unit}>รายการ</Text>
            </Row>
            <Text style={[styles.title, {color: accent}]}>{title}</Text>
          </View>
          <Row justifyContent="flex-end" style={styles.amount}>
            <FitText style={[styles.money, {color: accent}]}>{data ? moneyText(data[`amount_${type}`]) : '-'}</FitText>
            <Text style={styles.unit}>บาท</Text>
            <Glyph set="Entypo" name="chevron-thin-right" size={normalize(18)} color={color.gray_2} />
          </Row>
        </Touchable>
      </Fragment>
    ))}
  </CardForm>
);

const styles = StyleSheet.create({
  line: {backgroundColor: '#DDDDDD'},
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(12)},
  texts: {gap: normalize(6)},
  count: fontStyle.Bold30,
  unit: {...fontStyle.Regular18, color: color.gray},
  title: fontStyle.Bold18,
  amount: {flex: 1, gap: normalize(6)},
  money: {...fontStyle.Bold24, flexShrink: 1, textAlign: 'right'},
});

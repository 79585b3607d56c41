import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';
import {PADDING} from '@/components/layout';
import {ChipStrip} from '@/components/lists/ChipStrip';
import {PillStrip} from '@/components/lists/PillStrip';
import {WorkList} from '@/components/lists/WorkList';
import type {AccumulatedSales} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {CardSales} from './CardSales';
import type {Period, useSales} from './useSales';

interface SalesListProps<Row> {
  sales: ReturnType<typeof useSales<Period, Row, AccumulatedSales>>;
  getKey: (row: Row) => string;
  /** Draws a memoised row. */
  renderRow: (row: Row) => ReactElement;
  emptyLabel?: string;
}

/** Accumulated sales: their totals, the chips that choose them, and what they are made of. */
export const SalesList = <Row,>({sales, ...rows}: SalesListProps<Row>) => (
  <WorkList
    header={
      <View style={styles.head}>
        <CardSales item={sales.result?.totals} isLoading={sales.isLoading} />
        <View style={styles.chips}>
          <View style={styles.periods}>
            <PillStrip label="ช่วงเวลา" chips={sales.periodChips} onPress={sales.selectPeriod} />
          </View>
          <ChipStrip label="ประเภทประกัน" chips={sales.lineChips} onPress={sales.selectLine} />
        </View>
      </View>
    }
    rows={sales.result?.rows ?? []}
    isLow
    isLoading={sales.isLoading}
    hasFailed={sales.hasFailed}
    message={sales.message}
    onRefresh={sales.load}
    {...rows}
  />
);

const styles = StyleSheet.create({
  head: {gap: normalize(12)},
  // From one edge of the screen to the other.
  chips: {gap: normalize(12), marginHorizontal: -PADDING},
  // Nothing below them moves when they come.
  periods: {minHeight: normalize(46)},
});

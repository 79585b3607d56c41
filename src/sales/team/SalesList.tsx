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
  /** Renders a row. Use a memoised component (`memoRow`), so that unchanged rows don't re-render. */
  renderRow: (row: Row) => ReactElement;
  emptyLabel?: string;
}

/** A sales report: the totals, chips for the period and the line of business, and the rows. */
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
    rowShape="low"
    isLoading={sales.isLoading}
    hasFailed={sales.hasFailed}
    message={sales.message}
    onRefresh={sales.load}
    {...rows}
  />
);

const styles = StyleSheet.create({
  head: {gap: normalize(12)},
  // Cancels the padding of the list, so that the chips can scroll across the full width of the screen.
  chips: {gap: normalize(12), marginHorizontal: -PADDING},
  // Reserves space for the periods, so that the content below doesn't move when they appear.
  periods: {minHeight: normalize(46)},
});

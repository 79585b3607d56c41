/*
 * Lists the jobs behind one row of the sales report. The navigation parameters supply the member,
 * the heading and the query, so the card and the heading appear at once while the jobs are still
 * loading. The selection is fixed for the life of the screen; refreshing repeats the same query.
 */
import {StyleSheet, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {WorkList} from '@/components/lists/WorkList';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {animationSlide} from '@/core/lib/animationSlide';
import {getParams} from '@/core/navigation/navigate';
import {GET_SALE_MEMBER} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {withListResult} from '@/core/net/withListResult';
import {normalize} from '@/core/scaling';
import {CardSaleDetail} from './CardSaleDetail';
import {RenderSalesDetail} from './RenderSalesDetail';

/** The jobs that make up a team member's sales. */
const SalesDetail = (props: ScreenProps) => {
  const {item, filter, date_filter} = getParams<'SalesDetail'>(props);
  // `filter` inside `date_filter` is renamed to `line`, since the outer `filter` is the label of
  // the period.
  const {startOf: f_startOf, endOf: f_endOf, filter: line} = date_filter;
  // `animationSlide` is passed as `onLoaded`, which ties the animation to the arrival of the jobs.
  const {result, isLoading, hasFailed, message, load} = useLoad(
    () => withListResult(POST(GET_SALE_MEMBER, {cus_member: item.id_cus, f_startOf, f_endOf, filter: line})),
    {onLoaded: animationSlide},
  );
  // `result` is undefined before the first load, hence the empty list. The quotation number serves
  // as the key, so it must be unique within the list.
  return (
    <WorkList
      header={
        <View style={styles.head}>
          <CardSaleDetail item={item} />
          <HeadLine title={filter} />
        </View>
      }
      rows={result ?? []}
      rowShape="low"
      getKey={({quo_num}) => quo_num}
      renderRow={(job) => <RenderSalesDetail item={job} />}
      isLoading={isLoading}
      hasFailed={hasFailed}
      message={message}
      onRefresh={load}
      emptyLabel="ไม่มีรายการ"
    />
  );
};

export default screenWrapper()(SalesDetail);

const styles = StyleSheet.create({head: {gap: normalize(14), paddingBottom: normalize(10)}});

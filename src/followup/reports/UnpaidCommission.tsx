/*
 * Shows unpaid jobs below a strip of insurance types. The parent owns both types: pressing a chip
 * reports the choice through `onType`, and the jobs are requested for `shownType`, not for the
 * selected type. While the two differ, the list is empty and marked as loading, so jobs of one
 * type never appear under the chip of another.
 */
import {StyleSheet, View} from 'react-native';
import {ChipStrip} from '@/components/lists/ChipStrip';
import {FilteredList} from '@/components/lists/FilteredList';
import {BlockPageSwipe} from '@/components/pickers/Pager';
import {usePages} from '@/components/screen/usePages';
import {filter_nonmotor, withActiveChip} from '@/constants/menus/filters';
import {toList} from '@/core/forms/given';
import {GET_COM_NOPAID} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {getCommissionKey, RenderNoPaid} from './commissionRows';

interface UnpaidCommissionProps {
  /** The selected insurance type. */
  type: string;
  /** The insurance type of the listed jobs. If `type` differs, its totals are still loading, and no jobs are listed. */
  shownType: string;
  onType: (type: string) => void;
}

/** The jobs whose commission hasn't been paid yet, loaded page by page. */
export function UnpaidCommission({type, shownType, onType}: UnpaidCommissionProps) {
  const fetchPage = async (offset: number) => {
    // The jobs are nested in `items`, so they are lifted into `result`, while the rest of the
    // response is passed on unchanged.
    const {result, ...response} = await POST(GET_COM_NOPAID, {filter: shownType, offset});
    return {...response, result: toList(result?.items)};
  };
  const pages = usePages(fetchPage, {getKey: getCommissionKey, pageSize: 5, subject: shownType});
  const {rows, isLoading, load, loadMore, ...failure} = pages;
  const isChanging = type !== shownType;
  const choose = (next = '') => {
    // Choosing the listed type again leaves `shownType` as it is, so nothing else would request
    // the jobs anew. For a different type, a request here would still use the old `shownType`.
    if (next === shownType) void load();
    onType(next);
  };
  const chips = withActiveChip(filter_nonmotor, ({value}) => value === type);
  return (
    <View style={styles.page}>
      <FilteredList
        filters={
          <BlockPageSwipe>
            <ChipStrip label="ประเภทประกัน" chips={chips} onPress={(position) => choose(chips[position].value)} />
          </BlockPageSwipe>
        }
        rows={isChanging ? [] : rows}
        getKey={getCommissionKey}
        renderRow={(item) => <RenderNoPaid item={item} />}
        emptyLabel="ไม่มีค่าคอมที่รอจ่าย"
        onEnd={loadMore}
        isLoading={isChanging || isLoading}
        {...failure}
        onRefresh={() => choose(type)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, paddingTop: normalize(6)},
});

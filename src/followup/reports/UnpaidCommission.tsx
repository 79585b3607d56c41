import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ChipStrip} from '@/components/lists/ChipStrip';
import {WorkList} from '@/components/lists/WorkList';
import {KeepSwipe} from '@/components/pickers/Pager';
import {usePages} from '@/components/screen/usePages';
import {filter_nonmotor, withActive} from '@/constants/menus/filters';
import {listOf} from '@/core/forms/given';
import {GET_COM_NOPAID} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {keyOfCommission, RenderNoPaid} from './commissionRows';

interface JobsProps {
  type: string;
  onRefresh: () => void;
}

/** The unpaid jobs of one insurance type, page by page. */
function Jobs({type, onRefresh}: JobsProps) {
  const ask = async (offset: number) => {
    const {result, ...answer} = await POST(GET_COM_NOPAID, {filter: type, offset});
    return {...answer, result: listOf(result?.items)};
  };
  const {rows, isLoading, hasFailed, loadMore} = usePages(ask, {keyOf: keyOfCommission, size: 5, pause: 0});
  return (
    <WorkList
      rows={rows}
      keyOf={keyOfCommission}
      renderRow={(item) => <RenderNoPaid item={item} />}
      emptyLabel="ไม่มีค่าคอมที่รอจ่าย"
      onEnd={loadMore}
      {...{isLoading, hasFailed, onRefresh}}
    />
  );
}

interface UnpaidCommissionProps {
  /** The chosen insurance type. */
  type: string;
  /** The type whose totals are shown. */
  shownType: string;
  onType: (type: string) => void;
}

/** The jobs whose commission is still to be paid. */
export function UnpaidCommission({type, shownType, onType}: UnpaidCommissionProps) {
  const [loads, setLoads] = useState(0);
  const choose = (next = '') => {
    if (next === type) setLoads(loads + 1);
    onType(next);
  };
  const chips = withActive(filter_nonmotor, ({value}) => value === type);
  // The rows of a new type load beside its totals, and cover those of the type before. When the totals don't come, the
  // type goes back, and its rows are still there.
  const types = [...new Set([shownType, type])];
  return (
    <View style={styles.page}>
      <KeepSwipe>
        <ChipStrip label="ประเภทประกัน" chips={chips} onPress={(position) => choose(chips[position].value)} />
      </KeepSwipe>
      <View style={styles.rows}>
        {types.map((each) => (
          <View key={`${loads} ${each}`} aria-hidden={each !== type} style={[StyleSheet.absoluteFill, styles.ofType]}>
            <Jobs type={each} onRefresh={() => choose(each)} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, paddingTop: normalize(6)},
  rows: {flex: 1},
  ofType: {backgroundColor: color.bg},
});

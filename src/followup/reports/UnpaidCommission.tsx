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
import {keyOfCommission, RenderNoPaid} from './commissionRows';

interface JobsProps {
  type: string;
  /** Another type is chosen. This one comes back when the totals of that one don't come. */
  isChanging: boolean;
  onRefresh: () => void;
}

/** The unpaid jobs of one insurance type, page by page. */
function Jobs({type, isChanging, onRefresh}: JobsProps) {
  const ask = async (offset: number) => {
    const {result, ...answer} = await POST(GET_COM_NOPAID, {filter: type, offset});
    return {...answer, result: listOf(result?.items)};
  };
  const {rows, isLoading, loadMore, ...failure} = usePages(ask, {keyOf: keyOfCommission, size: 5});
  return (
    <WorkList
      rows={isChanging ? [] : rows}
      keyOf={keyOfCommission}
      renderRow={(item) => <RenderNoPaid item={item} />}
      emptyLabel="ไม่มีค่าคอมที่รอจ่าย"
      onEnd={loadMore}
      isLoading={isChanging || isLoading}
      {...failure}
      onRefresh={onRefresh}
    />
  );
}

interface UnpaidCommissionProps {
  /** The chosen insurance type. */
  type: string;
  /** The type whose totals are there. Its jobs are shown. */
  shownType: string;
  onType: (type: string) => void;
}

/** The jobs whose commission is still to be paid. */
export function UnpaidCommission({type, shownType, onType}: UnpaidCommissionProps) {
  const [loads, setLoads] = useState(0);
  const choose = (next = '') => {
    if (next === shownType) setLoads(loads + 1);
    onType(next);
  };
  const chips = withActive(filter_nonmotor, ({value}) => value === type);
  return (
    <View style={styles.page}>
      <KeepSwipe>
        <ChipStrip label="ประเภทประกัน" chips={chips} onPress={(position) => choose(chips[position].value)} />
      </KeepSwipe>
      <Jobs
        key={`${loads} ${shownType}`}
        type={shownType}
        isChanging={type !== shownType}
        onRefresh={() => choose(type)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, paddingTop: normalize(6)},
});

/*
 * Shows a paginated list fed by a simulated request, with buttons that choose how the request
 * behaves. The chosen state goes to `createPageRequest`, whose pages reach the list through
 * `usePages`.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CardForm, Row} from '@/components/layout';
import {WorkList} from '@/components/lists/WorkList';
import {RenderFilterSale} from '@/components/rows/RenderFilterSale';
import {SwipeRow} from '@/components/rows/SwipeRow';
import {usePages} from '@/components/screen/usePages';
import {Text} from '@/platform/Text';

interface Job {
  id: number;
}

const states = ['มีรายการ', 'ว่าง', 'หน้าต่อไปล้มเหลว', 'ล้มเหลว'] as const;
type State = (typeof states)[number];
const SIZE = 8;

/**
 * Offset 0 is falsy, so in the state where the next page fails, the first page still loads.
 * Otherwise the offsets 0, 8, 16 and 24 return full pages and later ones an empty page, which
 * makes 32 rows. Ids continue from the offset: offset 8 returns 9 to 16, so no key occurs twice.
 */
const createPageRequest = (state: State) => async (offset: number) => {
  if (state === 'ล้มเหลว' || (state === 'หน้าต่อไปล้มเหลว' && offset)) throw new Error('dropped');
  const count = state === 'ว่าง' || offset > 3 * SIZE ? 0 : SIZE;
  return {success: true, message: '', result: Array.from({length: count}, (_, i): Job => ({id: offset + i + 1}))};
};

function Jobs({state}: {state: State}) {
  // `load` and `loadMore` are taken out because the list expects them as `onRefresh` and `onEnd`.
  // The other results are passed on unchanged.
  const {load, loadMore, ...pages} = usePages(createPageRequest(state), {
    getKey: ({id}) => id,
    pageSize: SIZE,
    delayMs: 500,
  });
  return (
    <WorkList
      {...pages}
      getKey={({id}) => String(id)}
      renderRow={({id}) => (
        <SwipeRow number={String(id)} onDelete={() => {}}>
          <CardForm>
            <Text style={styles.title}>ใบเสนอราคา {id}</Text>
            <Text>ประกันภัยรถยนต์ ชั้น 1 · รอชำระเงิน</Text>
          </CardForm>
        </SwipeRow>
      )}
      onRefresh={load}
      onEnd={loadMore}
      emptyLabel="ไม่มีรายการแจ้งชำระ"
    />
  );
}

/** A paginated list in each of its states. Swiping a row reveals its delete button. */
export default function WorkListPage() {
  // The state is also the `key` of `Jobs`, so choosing another one mounts a new list and drops the
  // rows loaded before.
  const [state, setState] = useState<State>(states[0]);
  return (
    <View style={{flex: 1}}>
      <Row style={{gap: 8, padding: 8, flexWrap: 'wrap'}}>
        {states.map((label, id) => (
          <RenderFilterSale
            key={label}
            item={{id, label, active: label === state ? 1 : 0}}
            onPress={() => setState(label)}
          />
        ))}
      </Row>
      <Jobs key={state} state={state} />
    </View>
  );
}

const styles = StyleSheet.create({title: {fontSize: 18, paddingVertical: 12}});

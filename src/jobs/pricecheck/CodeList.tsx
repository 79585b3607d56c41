import {StyleSheet, View} from 'react-native';
import {ButtonAdd} from '@/components/buttons/ButtonAdd';
import {InputSearch} from '@/components/inputs/InputSearch';
import {useRowDeletion} from '@/components/lists/useRowDeletion';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {WorkList} from '@/components/lists/WorkList';
import {SwipeHint} from '@/components/rows/SwipeRow';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useSendReminder} from '@/components/screen/useSendReminder';
import {currentTime} from '@/core/clock';
import {isSet, toList} from '@/core/forms/given';
import {route} from '@/core/navigation/navigate';
import {DELETE_CODE, GET_CHECK_PRICE, SEND_MAIL_REPLY} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {PriceCheckRequest} from '@/core/records/priceCheck';
import {priceCheckActionType} from './priceCheckActionType';
import {RenderCode} from './RenderCode';

const codes = ['order_run', 'number_car'] as const;

/** The lists of price checks, for code transfers and for new cover. The keys are those of the server's response. */
const kinds = {
  code_tran: {
    flow: 'CODE',
    searchedFields: {codes, names: ['name']},
    hint: 'ลื่อนไปทางซ้ายเพื่อ ลบ',
    add: () => route('CodeTranfer'),
  },
  code_new: {
    flow: 'NEW',
    searchedFields: {codes, names: []},
    hint: 'เลื่อนไปทางซ้ายเพื่อ ลบ',
    add: () => route('CodeNew', {flow: 'NEW'}),
  },
} as const;

interface CodeListProps {
  kind: keyof typeof kinds;
  screen: ScreenProps;
}

/** The list of price checks for code transfers or for new cover. */
export function CodeList({kind, screen}: CodeListProps) {
  const {flow, searchedFields, hint, add} = kinds[kind];
  const fetchRequests = async () => {
    const {result, ...response} = await GET(GET_CHECK_PRICE);
    return {...response, result: toList(result?.[kind])};
  };
  const {
    result = [],
    load,
    change: changeRows,
    isLoading,
    hasFailed,
    message,
  } = useLoad(fetchRequests, {reloadOnFocus: true});
  const {foundRows, searchBarProps, searchBarKey, reload} = useSearchedRows(result, load, searchedFields);

  const onDelete = useRowDeletion({
    getKey: ({order_run}) => order_run,
    deleteRow: ({order_run}) => GET(DELETE_CODE(order_run)),
    fetchRows: fetchRequests,
    changeRows,
    load,
    screen,
  });

  const chase = useSendReminder(screen);
  const chaseInsurers = ({order_run}: PriceCheckRequest) =>
    chase({
      key: order_run,
      send: () => POST(SEND_MAIL_REPLY, {order_run}),
      async hasArrived() {
        const {result: items} = await fetchRequests();
        return items.some((item) => item.order_run === order_run && isSet(item.todayClick));
      },
      onChased: () =>
        changeRows((items) =>
          items.map((item): PriceCheckRequest => (item.order_run === order_run ? {...item, todayClick: true} : item)),
        ),
      successMessage: 'ตามเบี้ยสำเร็จ',
      showFailure: (desc) => screen.openFlashMessage({type: 'warn', header: 'เกิดข้อผิดพลาด', desc}),
    });

  return (
    <View style={styles.page}>
      <InputSearch key={searchBarKey} placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ" {...searchBarProps} />
      {(isLoading || foundRows.length > 0) && <SwipeHint text={hint} />}
      <WorkList
        rows={foundRows}
        getKey={({order_run}) => order_run}
        renderRow={(item) => (
          <RenderCode
            item={item}
            action={priceCheckActionType(item, currentTime())}
            onView={() => route('DetailCode', {item, flow})}
            onChase={() => chaseInsurers(item)}
            onDelete={() => onDelete(item)}
          />
        )}
        emptyLabel="ไม่มีรายการเช็คเบี้ย"
        isLoading={isLoading}
        hasFailed={hasFailed}
        message={message}
        onRefresh={reload}
        onRetry={load}
      />
      <ButtonAdd title="เช็คเบี้ย" onPress={add} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
});

/*
 * Loads the waiting quotations, filters them by the search text and shows them as rows that can be
 * swiped to delete. Pressing a row asks `nextSaleStep` for the target, loads the life insurance
 * application first if the target needs it, and then navigates. Members may be referred to the
 * customer app instead, through a dialog that all rows share. Loading, deleting and searching work
 * on the same list, so a change to how it is fetched affects all three.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonAdd} from '@/components/buttons/ButtonAdd';
import {InputSearch} from '@/components/inputs/InputSearch';
import {useRowDeletion} from '@/components/lists/useRowDeletion';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {WorkList} from '@/components/lists/WorkList';
import {memoRow} from '@/components/rows/memoRow';
import {SwipeHint, SwipeRow} from '@/components/rows/SwipeRow';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {route} from '@/core/navigation/navigate';
import {DELETE_WAIT, GET_WAIT_ALL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {withListResult} from '@/core/net/withListResult';
import type {WaitItem} from '@/core/records/quotation';
import {sessionStore} from '@/core/session/sessionStore';
import {ModalB2C, type ModalB2CHandle} from '@/dialogs/modals/motor/ModalB2C';
import {nextSaleStep} from './nextSaleStep';
import {RenderStatus} from './RenderStatus';

interface WaitRowProps {
  item: WaitItem;
  onPress: () => void;
  onDelete: () => void;
  b2cModel: () => void;
}

/**
 * `onDelete` belongs to the swipe wrapper; the other props are exactly those that `RenderStatus`
 * takes.
 */
const WaitRow = memoRow(({onDelete, ...row}: WaitRowProps) => (
  <SwipeRow number={row.item.quo_num} onDelete={onDelete}>
    <RenderStatus {...row} />
  </SwipeRow>
));

/**
 * Defined outside the component, so it stays the same function on every render. Loading and
 * deletion share it and therefore get the list in the same form.
 */
const fetchWaitingList = () => withListResult(GET(GET_WAIT_ALL));

/** The waiting list. Selecting a quotation opens the next step of its sale. */
const Wait = (props: ScreenProps) => {
  // The default for `result` covers the time before the first answer, when it is undefined. The
  // list is loaded again whenever the screen regains focus, because a sale may have moved on in
  // the meantime.
  const {
    result = [],
    load,
    change: changeRows,
    isLoading,
    hasFailed,
    message,
  } = useLoad(fetchWaitingList, {delayMs: 500, reloadOnFocus: true});
  // `reload` serves the pull to refresh and clears the search text as well. The retry button uses
  // plain `load`, which keeps the text.
  const {foundRows, searchBarProps, searchBarKey, reload} = useSearchedRows(result, load);
  const open = useRequest(props);
  const customerApp = useRef<ModalB2CHandle>(null);

  // The deletion needs the list and not just the server's answer: if the response is lost, a fresh
  // list tells whether the quotation is gone. `changeRows` lets a deleted row disappear even if
  // that list can't be loaded.
  const onDelete = useRowDeletion({
    getKey: ({quo_num}) => quo_num,
    deleteRow: ({quo_num}) => GET(DELETE_WAIT(quo_num)),
    fetchRows: fetchWaitingList,
    changeRows,
    load,
    screen: props,
  });

  const openNextStep = (item: WaitItem) => {
    // The session is read when the user presses, so the target follows the user's current kind.
    const target = nextSaleStep(item, sessionStore);
    if (!target.needsLifeApplication) return route(target.route, target.params);
    // The loaded application replaces the list row as `item`. If loading fails, the second
    // callback isn't run and the user stays on the list.
    return open(
      () => getLifeInformation(item.quo_num),
      (life) => route(target.route, {...target.params, item: life}),
    );
  };

  return (
    <View style={styles.screen}>
      <InputSearch key={searchBarKey} placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ" {...searchBarProps} />
      {(isLoading || foundRows.length > 0) && <SwipeHint />}
      <WorkList
        isLoading={isLoading}
        hasFailed={hasFailed}
        message={message}
        rows={foundRows}
        getKey={({quo_num}) => String(quo_num)}
        renderRow={(item) => (
          <WaitRow
            item={item}
            onPress={() => openNextStep(item)}
            onDelete={() => onDelete(item)}
            b2cModel={() => customerApp.current?.openModal()}
          />
        )}
        onRefresh={reload}
        onRetry={load}
        emptyLabel="ไม่มีรายการแจ้งชำระ"
      />
      {/* General users have no button, as they can't enter quotations manually. */}
      {!sessionStore.isClient && <ButtonAdd onPress={() => route('NonMotor', {flow: 'KEY', header: 'ประเภทประกัน'})} />}
      <ModalB2C ref={customerApp} />
    </View>
  );
};

export default screenWrapper()(Wait);

const styles = StyleSheet.create({
  screen: {flex: 1},
});

import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {HeadLineDate} from '@/components/headers/HeadLineDate';
import {Tabbar} from '@/components/headers/Tabbar';
import {InputSearch} from '@/components/inputs/InputSearch';
import {Content, PADDING} from '@/components/layout';
import {ChipStrip} from '@/components/lists/ChipStrip';
import {FilteredList} from '@/components/lists/FilteredList';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {installmentChips} from '@/constants/menus/filters';
import {tab_install} from '@/constants/menus/tabLists';
import {dateText} from '@/core/lib/dates/dates';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {getParams, route} from '@/core/navigation/navigate';
import type {Routes} from '@/core/navigation/routes';
import {GET_INSTALLMENTS} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {InstallmentListItem} from '@/core/records/installment';
import {normalize} from '@/core/scaling';
import {RenderListInstallment} from './RenderListInstallment';

const TITLE = 'ประเภทประกัน';

/** Whether every instalment is paid or has a submitted transfer slip. Such contracts aren't listed. */
const isPaidUp = ({numpay, count}: InstallmentListItem) => Number(numpay) === Number(count);

interface ContractsProps {
  params: Routes['StatusInstallment'];
  isCancelled: boolean;
}

/**
 * The list of active or cancelled instalment contracts. The server filters it by insurance type, the app by search text
 * or due date.
 */
function Contracts({params, isCancelled}: ContractsProps) {
  const isLife = params.flow === 'LIFE';
  const [filter, setFilter] = useState(params.filter ?? 'ประกันรถ');
  const [day, setDay] = useState('');
  const {result, load, isLoading, hasFailed, message} = useLoad(
    () => POST(GET_INSTALLMENTS, {filter, status_filter: isCancelled ? 'ยกเลิกแล้ว' : undefined}),
    // Reloads on focus, as the user may have paid an instalment on a screen that opens from this list.
    {subject: filter, reloadOnFocus: true},
  );
  const contracts = result ?? [];
  const contractsOfDay = day ? contracts.filter(({next_date}) => next_date === day) : contracts;
  const {foundRows, searchBarKey, searchBarProps, clear, reload} = useSearchedRows(contractsOfDay, load);
  const chips = installmentChips(params.flow).map(
    (chip) => ({...chip, active: chip.value === filter ? 1 : 0}) as const,
  );

  // The search and the day filter are never combined: using one clears the other.
  const search = (text: string) => {
    setDay('');
    searchBarProps.onChangeText(text);
  };
  const selectDay = (date?: Date) => {
    clear();
    setDay(date ? dateText(date) : '');
  };
  const selectType = (index: number) => {
    const {value = ''} = chips[index];
    if (value === filter) return reload();
    clear();
    setFilter(value);
  };

  return (
    <>
      <InputSearch
        key={searchBarKey}
        placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ"
        onChangeText={search}
        onSubmitEditing={search}
        onClearSearch={searchBarProps.onClearSearch}
      />
      <FilteredList
        filters={
          !isLife && (
            <>
              <HeadLineDate
                title={TITLE}
                titleDate="ดูตามวันชำระ"
                value={convertStrToFormat(day, 'date')}
                onChangeText={(_, date) => selectDay(date)}
                viewStyle={styles.head}
              />
              <ChipStrip label={TITLE} chips={chips} onPress={selectType} />
            </>
          )
        }
        rows={foundRows.filter((contract) => !isPaidUp(contract))}
        getKey={({quo_num}) => quo_num}
        renderRow={(item) => (
          <RenderListInstallment
            item={item}
            onPress={() => route('DetailInstallment', {item, ...(isLife && {header: 'รายละเอียดสถาะนะงวด'})})}
          />
        )}
        // Shows no message if contracts were found, but all of them are paid up.
        emptyLabel={foundRows.length ? '' : 'ไม่มีรายการสถานะการผ่อน'}
        isLoading={isLoading}
        hasFailed={hasFailed}
        message={message}
        onRefresh={reload}
        onRetry={load}
      />
    </>
  );
}

/** The instalment contracts of the user's jobs, in two tabs: active and cancelled. */
const StatusInstallment = (props: ScreenProps) => {
  const [tab, setTab] = useState(0);
  const {key} = tab_install[tab];
  return (
    <Content>
      <Tabbar item={tab_install} index={tab} onPress={setTab} />
      <Contracts key={key} params={getParams<'StatusInstallment'>(props)} isCancelled={key === 'cancel'} />
    </Content>
  );
};

export default screenWrapper()(StatusInstallment);

const styles = StyleSheet.create({
  head: {marginHorizontal: PADDING, marginVertical: normalize(6)},
});

import {type ReactElement, type ReactNode, useMemo, useState} from 'react';
import {ButtonFilterDate} from '@/components/buttons/ButtonFilterDate';
import {Tabbar} from '@/components/headers/Tabbar';
import {InputSearch} from '@/components/inputs/InputSearch';
import {Content} from '@/components/layout';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {WorkList} from '@/components/lists/WorkList';
import {useLoad} from '@/components/screen/useLoad';
import {dateText} from '@/core/lib/dates/dates';
import type {SearchedFields} from '@/core/lib/jobs/searchJobs';
import type {Routes} from '@/core/navigation/routes';
import {GET_REPORT_EXP} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {withListResult} from '@/core/net/withListResult';
import type {RenewalItem} from '@/core/records/renewal';
import type {ResponseEnvelope} from '@/core/types/records';

/** The tabs for current and expired policies. A policy is on the tab whose `word` occurs in its `date_diff`. */
const tabs = [
  {title: 'ยังไม่เกินกำหนด', word: 'เหลือ'},
  {title: 'เกินกำหนด', word: 'ขาดต่อ'},
];

const searchedKeys: SearchedFields<keyof RenewalItem> = {codes: ['quo_num', 'idcar'], names: ['name']};

/** Loads a list of policies that expire in the month `date_filter`. */
export function useRenewals({filter, date_filter, type}: Routes['SelfExp']) {
  const fetchRenewals = () =>
    withListResult(POST(GET_REPORT_EXP, {filter, date_filter, type}) as Promise<ResponseEnvelope<RenewalItem[]>>);
  // Delays reloads, as the server may still be processing a deletion.
  return {...useLoad(fetchRenewals, {reloadDelayMs: 500}), fetchRenewals};
}

/** Returns the policies that expire on `day`. Without a day, returns those of the tab, or all if there are no tabs. */
function filterRenewals(renewals: readonly RenewalItem[], day: string, tab?: (typeof tabs)[number]) {
  if (day) return renewals.filter(({date_exp}) => date_exp === day);
  return tab ? renewals.filter(({date_diff}) => date_diff?.includes(tab.word)) : renewals;
}

interface RenewalListProps {
  renewals: ReturnType<typeof useRenewals>;
  /** Whether policies that have already expired are listed on a tab of their own. */
  hasTabs: boolean;
  /** Returns the row of an item. Use a memoised component, so that unchanged rows don't re-render. */
  renderRow: (item: RenewalItem) => ReactElement;
  emptyLabel: string;
  /** Rendered above the list. Hidden if the list is empty after loading. */
  children?: ReactNode;
}

/**
 * A list of expiring policies. The user can either search the list or select a day. A search only covers the selected
 * tab, while a day covers both tabs.
 */
export function RenewalList({renewals, hasTabs, renderRow, emptyLabel, children}: RenewalListProps) {
  const {result, load, isLoading, hasFailed, message} = renewals;
  const [tabIndex, setTabIndex] = useState(0);
  const [day, setDay] = useState('');
  const tab = hasTabs ? tabs[tabIndex] : undefined;
  const rows = useMemo(() => filterRenewals(result ?? [], day, tab), [result, day, tab]);
  const {foundRows, searchBarKey, searchBarProps, clear, reload} = useSearchedRows(rows, load, searchedKeys);

  const selectTab = (index: number) => {
    setTabIndex(index);
    setDay('');
    clear();
  };
  const selectDay = (date?: Date) => {
    setDay(date ? dateText(date) : '');
    clear();
  };
  const search = (text: string) => {
    setDay('');
    searchBarProps.onChangeText(text);
  };
  const refresh = () => {
    setDay('');
    reload();
  };

  return (
    <Content>
      {/* No tab is selected while the list is filtered by day, as that filter covers both tabs. */}
      {hasTabs && <Tabbar index={day ? -1 : tabIndex} item={tabs} onPress={selectTab} />}
      <InputSearch
        key={searchBarKey}
        placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ"
        {...searchBarProps}
        onChangeText={search}
      />
      {(isLoading || foundRows.length > 0) && children}
      <WorkList
        rows={foundRows}
        getKey={({quo_num}) => quo_num}
        renderRow={renderRow}
        isLoading={isLoading}
        hasFailed={hasFailed}
        message={message}
        onRefresh={refresh}
        onRetry={load}
        emptyLabel={emptyLabel}
      />
      <ButtonFilterDate refs="filter_date" value={day} titleDate="ดูตามวันที่" onPress={(_, date) => selectDay(date)} />
    </Content>
  );
}

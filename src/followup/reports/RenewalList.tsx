import {type ReactElement, type ReactNode, useMemo, useRef, useState} from 'react';
import {ButtonFilterDate} from '@/components/buttons/ButtonFilterDate';
import {Tabbar} from '@/components/headers/Tabbar';
import {InputSearch} from '@/components/inputs/InputSearch';
import {Content} from '@/components/layout';
import {useSearchedRows} from '@/components/lists/useSearchedRows';
import {WorkList} from '@/components/lists/WorkList';
import {useLoad} from '@/components/screen/useLoad';
import {delay} from '@/core/clock';
import {dateText} from '@/core/lib/dates/dates';
import type {SearchedFields} from '@/core/lib/jobs/searchJobs';
import type {Routes} from '@/core/navigation/routes';
import {GET_REPORT_EXP} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {withListResult} from '@/core/net/withListResult';
import type {RenewalItem} from '@/core/records/renewal';
import type {ResponseEnvelope} from '@/core/types/records';

/** The tabs. A policy belongs to the tab whose `word` its `date_diff` contains. */
const dayStates = [
  {title: 'ยังไม่เกินกำหนด', word: 'เหลือ'},
  {title: 'เกินกำหนด', word: 'ขาดต่อ'},
];

const searchedKeys: SearchedFields<keyof RenewalItem> = {codes: ['quo_num', 'idcar'], names: ['name']};

/**
 * Loads the policies that expire in a month, and filters them. A search covers only the selected tab, a selected day
 * covers both tabs. The search and the day are never combined: using one clears the other. Selecting a tab clears both.
 */
export function useRenewals({filter, date_filter, type}: Routes['SelfExp'], hasTabs: boolean) {
  const [tab, setTab] = useState(0);
  const [day, setDay] = useState('');
  const hasLoaded = useRef(false);
  const fetchRenewals = () =>
    withListResult(POST(GET_REPORT_EXP, {filter, date_filter, type}) as Promise<ResponseEnvelope<RenewalItem[]>>);
  const {result, load, change, isLoading, hasFailed, message} = useLoad(async () => {
    // Delays a reload, as the server may still be processing a deletion.
    if (hasLoaded.current) await delay();
    hasLoaded.current = true;
    return fetchRenewals();
  });

  const rows = useMemo(() => {
    const all = result ?? [];
    if (day) return all.filter(({date_exp}) => date_exp === day);
    return hasTabs ? all.filter(({date_diff}) => date_diff?.includes(dayStates[tab].word)) : all;
  }, [result, day, hasTabs, tab]);
  const {foundRows, searches, searchBarProps, clear, reload} = useSearchedRows(rows, load, searchedKeys);

  return {
    rows: foundRows,
    isLoading,
    hasFailed,
    message,
    ask: fetchRenewals,
    change,
    load,
    reload() {
      setDay('');
      reload();
    },
    day,
    onFilterDate(_: string, date?: Date) {
      setDay(date ? dateText(date) : '');
      clear();
    },
    tab: hasTabs ? tab : undefined,
    onTab(position: number) {
      setTab(position);
      setDay('');
      clear();
    },
    searches,
    bar: {
      ...searchBarProps,
      onChangeText(text: string) {
        setDay('');
        searchBarProps.onChangeText(text);
      },
    },
  };
}

interface RenewalListProps {
  renewals: ReturnType<typeof useRenewals>;
  /** Returns the row of an item. The row has to be a memoized component. */
  renderRow: (item: RenewalItem) => ReactElement;
  emptyLabel: string;
  /** Rendered above the rows. */
  children?: ReactNode;
}

export const RenewalList = ({renewals, renderRow, emptyLabel, children}: RenewalListProps) => (
  <Content>
    {renewals.tab !== undefined && (
      // No tab is selected while the list is filtered by day, as that filter covers both tabs.
      <Tabbar index={renewals.day ? -1 : renewals.tab} item={dayStates} onPress={renewals.onTab} />
    )}
    <InputSearch key={renewals.searches} placeholder="ค้นหาตามใบเสนอราคา เลขทะเบียน หรือชื่อ" {...renewals.bar} />
    {children}
    <WorkList
      rows={renewals.rows}
      getKey={({quo_num}) => quo_num}
      renderRow={renderRow}
      isLoading={renewals.isLoading}
      hasFailed={renewals.hasFailed}
      message={renewals.message}
      onRefresh={renewals.reload}
      onRetry={renewals.load}
      emptyLabel={emptyLabel}
    />
    <ButtonFilterDate refs="filter_date" value={renewals.day} titleDate="ดูตามวันที่" onPress={renewals.onFilterDate} />
  </Content>
);

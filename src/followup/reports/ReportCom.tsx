import {type ReactElement, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Tabbar} from '@/components/headers/Tabbar';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm, Content, PADDING} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {Pager} from '@/components/pickers/Pager';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useChosen} from '@/components/screen/useChosen';
import {tab_com} from '@/constants/menus/tabLists';
import {form_com_all} from '@/constants/sales/commissionReport';
import {moneyText} from '@/core/lib/text/formats';
import {getParams} from '@/core/navigation/navigate';
import {GET_REPORT_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {CommissionSummary} from '@/core/records/commission';
import {normalize, width} from '@/core/scaling';
import {PaidCommission} from './PaidCommission';
import {UnpaidCommission} from './UnpaidCommission';

const ALL: string = 'ทั้งหมด';
const [UNPAID, PAID] = [0, 1];

/** The totals of an insurance type, with the type that they are about. */
async function askTotals(type: string) {
  const {result, ...answer} = await POST(GET_REPORT_ALL, {filter: type});
  return {...answer, result: {type, sums: (result ?? {}) as CommissionSummary}};
}

/** What the user's sales have earned: the totals, the jobs that are still to be paid, and those paid in a week. */
const ReportCom = (props: ScreenProps) => {
  const {item} = getParams<'ReportCom'>(props);
  const totals = useChosen(askTotals, ALL);
  const {result, isLoading, hasFailed} = totals;
  const [{tab, starts}, setShown] = useState<{tab?: number; starts: number}>({starts: 0});
  // The tab that was asked for shows once the totals are there, unless the user has gone on by then.
  const index = tab ?? (result && item?.active === PAID ? PAID : UNPAID);
  const shownType = result?.type ?? ALL;
  const type = (isLoading && totals.choice) || shownType;

  /** Shows a tab, which begins anew each time. The jobs of a paid week are of all types, and so are the totals then. */
  const onTab = (next: number) => {
    setShown({tab: next, starts: starts + 1});
    if (next === PAID) void totals.choose(ALL);
  };
  const onType = (next: string) => {
    setShown({tab: UNPAID, starts});
    void totals.choose(next);
  };

  // A tab that was left stays as it was, out of sight, and asks for nothing until it is shown again.
  const pages = useRef<ReactElement[]>([]).current;
  pages[index] =
    index === PAID ? <PaidCommission key={starts} /> : <UnpaidCommission key={starts} {...{type, shownType, onType}} />;

  const figure = (ref = '') => {
    if (result?.type !== (index === PAID ? ALL : type)) return isLoading ? '...' : '-';
    return `${moneyText(result.sums[ref as keyof CommissionSummary])} บาท`;
  };
  return (
    <Content>
      <CardForm viewStyle={styles.totals}>
        {form_com_all.map((row) => (
          <LabelRow key={row.id} item={{...row, value: figure(row.ref)}} />
        ))}
        {hasFailed && (
          <View style={styles.notice}>
            <LoadNotice onRetry={totals.load} />
          </View>
        )}
      </CardForm>
      <Tabbar index={index} item={tab_com} onPress={onTab} />
      <Pager
        count={tab_com.length}
        page={index}
        width={width}
        fills
        onChange={onTab}
        renderPage={(page) => pages[page]}
      />
    </Content>
  );
};

export default screenWrapper()(ReportCom);

const styles = StyleSheet.create({
  totals: {margin: PADDING, marginBottom: normalize(10)},
  notice: {marginTop: normalize(8)},
});

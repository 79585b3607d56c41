import {memo, type ReactNode, useState} from 'react';
import {StyleSheet} from 'react-native';
import {Tabbar} from '@/components/headers/Tabbar';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm, Content, PADDING} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {Pager} from '@/components/pickers/Pager';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoadByChoice} from '@/components/screen/useLoadByChoice';
import {ALL_TYPES} from '@/constants/menus/filters';
import {tab_com} from '@/constants/menus/tabLists';
import {form_com_all} from '@/constants/sales/commissionReport';
import {bahtText} from '@/core/lib/text/formats';
import {getParams} from '@/core/navigation/navigate';
import {GET_REPORT_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {CommissionSummary} from '@/core/records/commission';
import {normalize, width} from '@/core/scaling';
import {PaidCommission} from './PaidCommission';
import {UnpaidCommission} from './UnpaidCommission';

const UNPAID = 0;
const PAID = 1;

interface PageProps {
  isShown: boolean;
  children: ReactNode;
}

/**
 * The content of a tab. It isn't rendered until the tab is opened, nor updated while it is hidden, as hidden tabs
 * needn't send requests.
 */
const Page = memo(
  ({isShown, children}: PageProps) => isShown && children,
  (_, {isShown}) => !isShown,
);

/** The user's commissions: the totals, the commissions still to be paid, and those paid in a selected week. */
const ReportCom = (props: ScreenProps) => {
  const {item} = getParams<'ReportCom'>(props);
  const totals = useLoadByChoice((type: string) => POST(GET_REPORT_ALL, {filter: type}), ALL_TYPES);
  const {result, isLoading, choice: type = ALL_TYPES, shownChoice} = totals;
  const [tab, setTab] = useState<number>();
  /** The `key` of each tab's content. Opening a tab changes the key, which resets the tab. */
  const [contentKey, setContentKey] = useState(0);
  // The selected tab. By default, the tab from the route parameters opens once the totals have loaded.
  const index = tab ?? (shownChoice && item?.active === PAID ? PAID : UNPAID);

  // On the tab with paid commissions, the totals include all insurance types, as the list does.
  const totalsType = index === PAID ? ALL_TYPES : type;

  const openTab = (next: number) => {
    setTab(next);
    setContentKey(contentKey + 1);
    if (next === PAID) void totals.choose(ALL_TYPES);
  };
  const onType = (next: string) => {
    setTab(UNPAID);
    void totals.choose(next);
  };

  const totalText = (ref = '') => {
    if (shownChoice === totalsType) return bahtText(result?.[ref as keyof CommissionSummary]);
    return isLoading ? '...' : '-';
  };
  return (
    <Content>
      <CardForm viewStyle={styles.totals}>
        {form_com_all.map((row) => (
          <LabelRow key={row.id} item={{...row, value: totalText(row.ref)}} />
        ))}
        {totals.hasFailed && <LoadNotice onRetry={totals.load} style={styles.notice} />}
      </CardForm>
      <Tabbar index={index} item={tab_com} onPress={openTab} />
      <Pager
        count={tab_com.length}
        page={index}
        width={width}
        fills
        onChange={openTab}
        renderPage={(page) => (
          <Page isShown={page === index}>
            {page === PAID ? (
              <PaidCommission key={contentKey} />
            ) : (
              <UnpaidCommission key={contentKey} type={type} shownType={shownChoice ?? type} onType={onType} />
            )}
          </Page>
        )}
      />
    </Content>
  );
};

export default screenWrapper()(ReportCom);

const styles = StyleSheet.create({
  // The padding is small, to leave more room for the list of jobs below.
  totals: {marginHorizontal: PADDING, marginVertical: normalize(8), paddingVertical: normalize(8)},
  notice: {marginTop: normalize(8)},
});

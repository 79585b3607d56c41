import {useLoad} from '@/components/screen/useLoad';
import {ALL_TYPES} from '@/constants/menus/filters';
import {
  GET_DASHBOARD,
  GET_DASHBOARD_KVX,
  GET_DASHBOARD_SALE,
  GET_REPORT_ALL,
  GET_TOTAL_POINT,
} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {Dashboard, GamePoints} from '@/core/records/account';
import type {CommissionSummary} from '@/core/records/commission';
import type {RankHolder} from '@/core/records/ranking';
import {sessionStore} from '@/core/session/sessionStore';
import {recordCommissionRise} from './recordCommissionRise';

/** The user's figures. The profile shows some of them, and passes all of them to the `ChangeRank` screen. */
export interface ProfileFigures extends Dashboard, Pick<RankHolder, 'rank_type' | 'sale'> {
  /** Unused points for the reward games. */
  total?: GamePoints['total_point'];
  comSale?: CommissionSummary;
}

/**
 * Loads the user's figures, and reloads them whenever the screen regains focus. A failed request only affects its own
 * figures. `onRise` is called with the new total and the rise if the user's commission has risen considerably.
 */
export function useFigures(onRise: (total: string, rise: number) => void) {
  const {isTele, isClient, isTeam, cuscode} = sessionStore;
  const showRise = async ({amount_com}: CommissionSummary) => {
    const total = String(amount_com || 0);
    const rise = await recordCommissionRise(cuscode ?? '', total);
    if (rise) onRise(total, rise);
  };

  const dashboard = useLoad(() => GET(isTele ? GET_DASHBOARD_KVX : GET_DASHBOARD), {reloadOnFocus: true});
  // Tele-sales staff need no further requests, as their dashboard contains all their figures.
  const options = {reloadOnFocus: true, isEnabled: !isTele};
  const sales = useLoad(() => GET(GET_DASHBOARD_SALE), options);
  const points = useLoad(() => GET(GET_TOTAL_POINT), options);
  const report = useLoad(() => POST(GET_REPORT_ALL, {filter: ALL_TYPES}), {
    ...options,
    onLoaded(summary) {
      if (summary) void showRise(summary);
    },
  });

  // The order matters: `dashboard.result` and `sales.result` override entries above them that have the same key.
  const figures: ProfileFigures = {
    total: points.result?.total_point,
    ...dashboard.result,
    adviser: dashboard.result && (dashboard.result.adviser ?? null),
    rank_type: dashboard.result?.profile?.rank_type,
    comSale: report.result,
    ...sales.result,
    sale: sales.result?.members?.sale,
  };

  /** Returns the requests whose figures the user sees. */
  const selectVisible = () => {
    if (isClient) return [];
    if (isTele) return [dashboard];
    // Referrers don't see their sales commission.
    return isTeam ? [dashboard, sales] : [dashboard, sales, report];
  };
  const missing = selectVisible().filter(({result, isLoading, hasFailed}) => {
    const isEmpty = !result && !isLoading;
    return hasFailed || isEmpty;
  });
  return {
    figures,
    /**
     * Whether agents and referrers have to wait for their first dashboard. It determines which buttons the profile has,
     * so the other buttons would move if they were shown earlier. The profile of other users has no such buttons.
     */
    isLoading: !isTele && !isClient && dashboard.isLoading && !dashboard.result && !dashboard.hasFailed,
    /** Whether the figures on the tiles are being loaded. */
    isWaiting: (isTele ? dashboard : sales).isLoading,
    hasFailed: missing.length > 0,
    /** Repeats the requests that failed or returned no figures. */
    load: () => Promise.all(missing.map(({load}) => load())),
  };
}

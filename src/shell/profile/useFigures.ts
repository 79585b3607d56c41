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
import type {Dashboard, FigureHolder, GamePoints, SellerFigures} from '@/core/records/account';
import type {CommissionSummary} from '@/core/records/commission';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';
import {recordCommissionRise} from './recordCommissionRise';

/** The user's figures. They are passed on to other screens, which also use keys that the profile doesn't read. */
export interface ProfileFigures extends Dashboard {
  /** Plays in the reward game that are left. */
  total?: GamePoints['total_point'];
  rank_type?: FigureHolder['rank_type'];
  sale?: SellerFigures['sale'];
  comSale?: CommissionSummary;
}

const skipRequest = async (): Promise<ResponseEnvelope<Record<never, never>>> => ({
  success: true,
  message: '',
  result: {},
});

/**
 * The user's figures, reloaded whenever the screen regains focus. If a request fails, only its figures are missing.
 * `onRise` is called with the user's commission when it has grown much.
 */
export function useFigures(onRise: (total: string, rise: number) => void) {
  const {isTele, isClient, isTeam, cuscode} = sessionStore;
  const showRise = async ({amount_com}: CommissionSummary) => {
    const total = String(amount_com || 0);
    const rise = await recordCommissionRise(cuscode ?? '', total);
    if (rise) onRise(total, rise);
  };

  const options = {reloadOnFocus: true};
  const dashboard = useLoad<Dashboard>(() => GET(isTele ? GET_DASHBOARD_KVX : GET_DASHBOARD), options);
  // The dashboard of tele-sales staff contains all their figures.
  const sales = useLoad<Dashboard>(isTele ? skipRequest : () => GET(GET_DASHBOARD_SALE), options);
  const points = useLoad<Pick<GamePoints, 'total_point'>>(isTele ? skipRequest : () => GET(GET_TOTAL_POINT), options);
  const report = useLoad<CommissionSummary>(isTele ? skipRequest : () => POST(GET_REPORT_ALL, {filter: ALL_TYPES}), {
    ...options,
    onLoaded(result) {
      if (!isTele && result) void showRise(result);
    },
  });

  const figures: ProfileFigures = {
    total: points.result?.total_point,
    ...dashboard.result,
    adviser: dashboard.result && (dashboard.result.adviser ?? null),
    rank_type: dashboard.result?.profile?.rank_type,
    comSale: report.result,
    ...sales.result,
    sale: sales.result?.members?.sale,
  };

  const loads = [dashboard, sales, report];
  /** The loads whose figures the user sees. */
  const selectVisible = () => {
    if (isClient) return [];
    // Referrers don't see their sales commission.
    return isTeam ? [dashboard, sales] : loads;
  };
  const missing = selectVisible().filter(({result, isLoading, hasFailed}) => {
    const isEmpty = !result && !isLoading;
    return hasFailed || isEmpty;
  });
  return {
    figures,
    /** Whether none of the figures has come yet. */
    isLoading: loads.every(({result, isLoading}) => isLoading && !result),
    /** Whether the sales figures are being loaded. */
    isWaiting: (isTele ? dashboard : sales).isLoading,
    hasFailed: missing.length > 0,
    /** Reloads the figures that are missing. */
    load: () => Promise.all(missing.map(({load}) => load())),
  };
}

import {useRef} from 'react';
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
import {commissionRise} from './commissionRise';

/** What is known of the user. Other screens get it whole, with keys that this one doesn't read. */
export interface Figures extends Dashboard {
  /** Plays in the reward game that are left. */
  total?: GamePoints['total_point'];
  rank_type?: FigureHolder['rank_type'];
  sale?: SellerFigures['sale'];
  comSale?: CommissionSummary;
}

const nothing = async (): Promise<ResponseEnvelope<Record<never, never>>> => ({
  success: true,
  message: '',
  result: {},
});

/**
 * The user's figures, loaded whenever the screen is shown. Each stands for itself: what hasn't come is missing, and the
 * rest is there. `onRise` hears of a commission that has grown much.
 */
export function useFigures(onRise: (total: string, rise: number) => void) {
  const {isTele, isClient, isTeam, cuscode} = sessionStore;
  const heard = useRef(onRise);
  heard.current = onRise;
  const tellRise = async ({amount_com}: CommissionSummary) => {
    const total = String(amount_com || 0);
    const rise = await commissionRise(cuscode ?? '', total);
    if (rise) heard.current(total, rise);
  };

  const shown = {reloadOnFocus: true};
  const dashboard = useLoad<Dashboard>(() => GET(isTele ? GET_DASHBOARD_KVX : GET_DASHBOARD), shown);
  // Tele-sales users have all their figures in one.
  const sales = useLoad<Dashboard>(isTele ? nothing : () => GET(GET_DASHBOARD_SALE), shown);
  const points = useLoad<Pick<GamePoints, 'total_point'>>(isTele ? nothing : () => GET(GET_TOTAL_POINT), shown);
  const report = useLoad<CommissionSummary>(isTele ? nothing : () => POST(GET_REPORT_ALL, {filter: ALL_TYPES}), {
    ...shown,
    onLoaded: (result) => !isTele && result && void tellRise(result),
  });

  const figures: Figures = {
    total: points.result?.total_point,
    ...dashboard.result,
    adviser: dashboard.result && (dashboard.result.adviser ?? null),
    rank_type: dashboard.result?.profile?.rank_type,
    comSale: report.result,
    ...sales.result,
    sale: sales.result?.members?.sale,
  };
  const loads = [dashboard, sales, report];
  // General users see none of these figures, and referrers not what they earn by sales.
  const seen = isClient ? [] : isTeam ? [dashboard, sales] : loads;
  // Also those that came without anything.
  const missing = seen.filter(({result, isLoading, hasFailed}) => hasFailed || !(result || isLoading));
  return {
    figures,
    /** The first figures are still on their way. */
    isLoading: loads.every(({result, isLoading}) => isLoading && !result),
    /** The sales figures are. */
    isWaiting: (isTele ? dashboard : sales).isLoading,
    hasFailed: missing.length > 0,
    load: () => Promise.all(missing.map(({load}) => load())),
  };
}

import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useRef, useState} from 'react';
import {
  GET_DASHBOARD,
  GET_DASHBOARD_KVX,
  GET_DASHBOARD_SALE,
  GET_REPORT_ALL,
  GET_TOTAL_POINT,
} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import type {Referrer} from '@/dialogs/modals/sales/ModalInvite';
import type {CommissionSummary, ReferralCommissionSummary} from './commissionCards';
import {commissionRise} from './commissionRise';

const teamToCome = {sale: 0, total_members: 0, loading: true};

/** What the server tells of the user. Other screens get it whole, with keys that this one doesn't read. */
export interface Figures extends OpenRecord {
  /** Nothing has come yet. */
  loading: boolean;
  profile?: OpenRecord;
  members: OpenRecord;
  kvx_com: OpenRecord;
  lucky: OpenRecord;
  com: ReferralCommissionSummary;
  comSale: CommissionSummary;
  adviser?: Referrer;
}

const start: Figures = {
  loading: true,
  members: teamToCome,
  kvx_com: {loading: true},
  lucky: {},
  com: {},
  comSale: {},
};

type Merge = (more: Partial<Figures>) => void;
type OnRise = (total: string, rise: number) => void;

async function loadTeleSales(merge: Merge) {
  const dashboard = await GET<Partial<Figures>>(GET_DASHBOARD_KVX);
  if (dashboard.success) merge({...dashboard.result, loading: false});
}

async function loadAgent(merge: Merge, onRise: OnRise) {
  // Whoever signs in meanwhile has totals of his own.
  const cuscode = sessionStore.cuscode ?? '';
  const [points, dashboard, report] = await Promise.all([
    GET(GET_TOTAL_POINT),
    GET<Partial<Figures>>(GET_DASHBOARD),
    POST<CommissionSummary>(GET_REPORT_ALL, {filter: 'ทั้งหมด'}),
  ]);
  if (!points.success) merge({members: teamToCome});
  if (dashboard.success) merge({...dashboard.result, rank_type: dashboard.result.profile?.rank_type, loading: false});
  if (report.success) {
    merge({comSale: report.result, loading: false});
    const total = String(report.result.amount_com || 0);
    const rise = await commissionRise(cuscode, total);
    if (rise) onRise(total, rise);
  }
  const sales = await GET<Partial<Figures>>(GET_DASHBOARD_SALE);
  if (sales.success) merge({...sales.result, sale: sales.result.members?.sale});
}

/** The user's figures, loaded whenever the screen is shown. `onRise` hears of a commission that has grown much. */
export function useFigures(onRise: OnRise) {
  const [figures, setFigures] = useState(start);
  const [isAsking, setAsking] = useState(true);
  const newest = useRef(onRise);
  newest.current = onRise;

  const load = useCallback(async () => {
    const merge: Merge = (more) => setFigures((before) => ({...before, ...more}));
    setAsking(true);
    try {
      if (sessionStore.isTele) await loadTeleSales(merge);
      else await loadAgent(merge, (...rise) => newest.current(...rise));
    } catch {
      // What came before stays.
    }
    setAsking(false);
  }, []);

  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );
  return {figures, load, hasFailed: figures.loading && !isAsking};
}

import type {ReactElement} from 'react';
import {memoRow} from '@/components/rows/memoRow';
import {toList} from '@/core/forms/given';
import {
  GET_COM_ALL,
  GET_COM_CHEER_KVX,
  GET_COM_NOPAID,
  GET_COM_PAY,
  GET_COM_WAIT,
  type Path,
} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {CheerSaleRow, CommissionRow, ReferralCommissionRow} from '@/core/records/commission';
import type {MoneyValue} from '@/core/records/payment';
import type {ResponseEnvelope} from '@/core/types/records';
import {AccorComCheerKVX} from '@/dialogs/cards/sales/AccorComCheerKVX';
import {AccorComPosWait} from '@/dialogs/cards/sales/AccorComPosWait';
import {RenderComWait} from '@/dialogs/cards/sales/RenderComWait';
import type {FeeFields, FeeFieldsOf} from './feeRules';
import {type StripProps, TypeStrip, WeekStrip} from './strips';
import {CardCom, CardComPosition, type FeeSummary} from './summaryCards';

/** A row in a list of commissions or fees. A life policy can have several, one for each commission payment. */
export type FeeRow = Pick<CommissionRow, 'quo_num' | 'count'>;

interface LoadedFees {
  rows: readonly FeeRow[];
  /** Number of rows (`count`) and the total of their fees (`total`), if the server calculates them. */
  count?: number;
  total?: MoneyValue;
}

export interface FeeListSettings {
  fetchFees: () => Promise<ResponseEnvelope<LoadedFees>>;
  fields: FeeFields;
  Card: (props: {item: FeeSummary}) => ReactElement;
  /** Returns the data of the card: the number of rows and the total of their fees. */
  createSummary: (count: number, total: MoneyValue) => FeeSummary;
  /** Chips that filter the list. */
  Strip?: (props: StripProps) => ReactElement;
  Row: (props: {data: FeeRow}) => ReactElement;
  canSearch: boolean;
  /** Shown if the list is empty, unless the user has searched or selected an insurance type. */
  emptyLabel: string;
}

async function mapFeesResponse<T>(
  response: Promise<ResponseEnvelope<T>>,
  toFees: (result: T | undefined) => LoadedFees,
) {
  const {result, ...envelope} = await response;
  return {...envelope, result: toFees(result)};
}

const CommissionFee = memoRow(({data}: {data: FeeRow}) => <RenderComWait item={data} />);
const ReferralFee = memoRow(({data}: {data: FeeRow}) => <AccorComPosWait data={data} value={[]} />);
const CheerFee = memoRow(({data}: {data: FeeRow}) => <AccorComCheerKVX data={data} value={[]} />);

const referralListSettings = (path: Path<readonly ReferralCommissionRow[]>) => ({
  fetchFees: () => mapFeesResponse(GET(path), (rows) => ({rows: toList(rows)})),
  Card: CardComPosition,
  Row: ReferralFee,
  canSearch: true,
});

const NONE_THIS_WEEK = 'ไม่มีค่าแนะนำที่จะได้รับในสัปดาห์นี้';

/** Settings for the lists of commissions and fees, keyed by route name. */
export const feeLists: Readonly<Record<string, FeeListSettings>> = {
  WaitCom: {
    fetchFees: () => mapFeesResponse(GET(GET_COM_NOPAID), (result) => ({rows: toList(result?.items)})),
    fields: {amount: 'show_price_com_count', week: 'weeknum'} satisfies FeeFieldsOf<CommissionRow>,
    Strip: WeekStrip,
    Card: CardCom,
    createSummary: (amount_nopaid_list, amount_nopaid): FeeSummary => ({
      head: 'รอจ่าย',
      amount_nopaid_list,
      amount_nopaid,
    }),
    Row: CommissionFee,
    canSearch: false,
    emptyLabel: NONE_THIS_WEEK,
  },
  WaitComPos: {
    ...referralListSettings(GET_COM_WAIT),
    fields: {amount: 'com_total', week: 'week_wait'} satisfies FeeFieldsOf<ReferralCommissionRow>,
    Strip: WeekStrip,
    createSummary: (wait_list, total_wait): FeeSummary => ({head: 'รอจ่าย', wait_list, total_wait}),
    emptyLabel: NONE_THIS_WEEK,
  },
  PayComPos: {
    ...referralListSettings(GET_COM_PAY),
    fields: {amount: 'com_total'} satisfies FeeFieldsOf<ReferralCommissionRow>,
    createSummary: (pay_list, total_pay): FeeSummary => ({head: 'จ่ายแล้ว', pay_list, total_pay}),
    Strip: TypeStrip,
    emptyLabel: 'ไม่มีค่าแนะนำที่จ่ายแล้ว',
  },
  AllComPos: {
    ...referralListSettings(GET_COM_ALL),
    fields: {amount: 'com_total'} satisfies FeeFieldsOf<ReferralCommissionRow>,
    createSummary: (list, total_list): FeeSummary => ({head: 'ค่าแนะนำ+ตำแหน่ง', list, total_list}),
    Strip: TypeStrip,
    emptyLabel: 'ไม่มีรายการค่าแนะนำ',
  },
  ComCheerTele: {
    fetchFees: () =>
      mapFeesResponse(GET(GET_COM_CHEER_KVX), (result) => ({
        rows: toList(result?.comCheer),
        count: result?.total_list,
        total: result?.total_comcheer,
      })),
    fields: {amount: 'com_cheer'} satisfies FeeFieldsOf<CheerSaleRow>,
    Card: CardComPosition,
    createSummary: (wait_list, total_wait): FeeSummary => ({head: 'เชียร์ขาย', wait_list, total_wait}),
    Row: CheerFee,
    canSearch: true,
    emptyLabel: 'ไม่พบค่าเชียร์ขาย',
  },
};

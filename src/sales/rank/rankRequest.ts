import {isEmpty} from '@/core/forms/empty';
import {parseSignedBaht} from '@/core/lib/payment/figures';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {RankHolder} from '@/core/records/ranking';
import type {PickedFile} from '@/core/types/files';

export const BY_SALES = 'ขึ้นระดับตามยอดสะสม';
export const BY_CARD = 'ขึ้นระดับด้วยมีบัตรนายหน้า';

/** Which requests the server would take from the user. */
export interface RankCheck {
  /** They have held their rank for 30 days. */
  isOver30: boolean;
  /** A request by sales is waiting for the back office. */
  isWait: boolean;
  /** A request by card is. */
  isWaitCard: boolean;
  /** They haven't moved up by card yet. */
  isCardIns: boolean;
  /** Their rank can be left by card. */
  checkRank: boolean;
}

export interface RankAnswers {
  type: string;
  type_card?: string;
  type_insure?: string;
  filecheck?: PickedFile;
}

/** What the server gets, in this order. */
export function rankRequest({cuscode, rank_type, sale}: RankHolder, answers: RankAnswers) {
  const {type, filecheck = '', type_card = '', type_insure = ''} = answers;
  const isByCard = type === BY_CARD;
  return {
    type,
    kwb: cuscode,
    rank_now: rank_type,
    amount_sale: isByCard ? '' : convertStrToFormat(parseSignedBaht(sale), 'money'),
    filecheck,
    type_card: isByCard ? type_card : '',
    type_insure: isByCard ? type_insure : '',
  };
}

export type RankRequest = ReturnType<typeof rankRequest>;

/** Whether a request is complete and the server would take it. */
export function isReady({type, kwb, rank_now, ...request}: RankRequest, check: RankCheck): boolean {
  const {amount_sale, filecheck, type_card, type_insure} = request;
  const {isOver30, isWait, isWaitCard, isCardIns, checkRank} = check;
  return !isEmpty(
    type === BY_CARD
      ? [kwb, rank_now, isCardIns, checkRank, !isWaitCard, filecheck, type_card, type_insure]
      : [kwb, rank_now, isOver30, !isWait, amount_sale],
  );
}

/** What the screen tells of a kind of request. */
export interface RankState extends RankCheck {
  type: string;
  /** Nothing that a request by sales could go by. */
  hasNoSales?: boolean;
}

/** Whether a request by card is open to the user, so that they are asked for the kind of their card. */
export const asksForCard = ({type, isCardIns, isWaitCard}: RankState) => type === BY_CARD && isCardIns && !isWaitCard;

/** Why a request of this kind can't be sent. */
export function rankWarnings({type, hasNoSales = false, ...check}: RankState): string[] {
  const {isOver30, isWait, isWaitCard, isCardIns, checkRank} = check;
  const isByCard = type === BY_CARD;
  const warnings: [holds: boolean, text: string][] = [
    [isByCard ? isWaitCard : isWait, 'ส่งคำขอแล้ว รอตรวจสอบ'],
    [!isByCard && !isOver30 && !isWait, 'ระดับปัจจุบันของคุณ ยังไม่ครบ 30 วัน\nยังไม่สามารถปรับระดับถัดไปได้'],
    [!isByCard && isOver30 && !isWait && hasNoSales, 'คุณยังไม่มียอดสะสมใน 3 เดือนนี้\nยังไม่สามารถปรับระดับตามยอดสะสมได้'],
    [isByCard && !isCardIns && !isWaitCard, 'คุณปรับระดับด้วยบัตรนายหน้าไปแล้ว\nไม่สามารถส่งคำขอได้อีก'],
    [isByCard && isCardIns && !checkRank, 'การส่งคำขอขึ้นระดับแบบมีบัตรนายหน้า\nสำหรับระดับ 1 และ ระดับ 2 เท่านั้น'],
  ];
  return warnings.filter(([holds]) => holds).map(([, text]) => text);
}

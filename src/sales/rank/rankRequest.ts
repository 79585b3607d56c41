import {isEmpty} from '@/core/forms/empty';
import {parseSignedBaht} from '@/core/lib/payment/figures';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {RankHolder, RankRequest} from '@/core/records/ranking';
import type {PickedFile} from '@/core/types/files';

export const BY_SALES = 'ขึ้นระดับตามยอดสะสม';
export const BY_CARD = 'ขึ้นระดับด้วยมีบัตรนายหน้า';

/** Results of the server's checks for rank requests, which are based on sales or on a licence card. */
export interface RankCheck {
  /** Whether the user has held their rank for 30 days. */
  isOver30: boolean;
  /** Whether a request based on sales is waiting for the staff. */
  isWait: boolean;
  /** Whether a request based on a licence card is waiting for the staff. */
  isWaitCard: boolean;
  /** `false` if the user has already reached a higher rank with a licence card, which is only possible once. */
  isCardIns: boolean;
  /** Whether the user's rank allows a request based on a licence card. */
  checkRank: boolean;
}

export interface RankAnswers {
  type: string;
  type_card?: string;
  type_insure?: string;
  filecheck?: PickedFile;
}

/** Returns the form fields to upload for a rank request. Don't change their order. */
export function createRankRequest({cuscode, rank_type, sale}: RankHolder, answers: RankAnswers): RankRequest {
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

/** Whether a request is complete and the server would accept it. */
export function canSendRankRequest(request: RankRequest, check: RankCheck): boolean {
  const {type, kwb, rank_now, amount_sale, filecheck, type_card, type_insure} = request;
  if (type === BY_CARD) {
    const isAccepted = check.isCardIns && check.checkRank && !check.isWaitCard;
    return isAccepted && !isEmpty([kwb, rank_now, filecheck, type_card, type_insure]);
  }
  const isAccepted = check.isOver30 && !check.isWait;
  return isAccepted && !isEmpty([kwb, rank_now, amount_sale]);
}

/** The selected kind of request, and whether the server would accept it. */
export interface RankState extends RankCheck {
  type: string;
  /** Whether the user has no sales. `false` if the sales are unknown. Only valid for requests based on sales. */
  hasNoSales?: boolean;
}

/**
 * Whether to ask for the details of a licence card. They aren't needed if a request with a card is pending or has
 * succeeded, as the user can't send another one.
 */
export const needsCardDetails = ({type, isCardIns, isWaitCard}: RankState) =>
  type === BY_CARD && isCardIns && !isWaitCard;

const WAITING = 'ส่งคำขอแล้ว รอตรวจสอบ';

function salesWarnings({isWait, isOver30, hasNoSales}: RankState): string[] {
  if (isWait) return [WAITING];
  if (!isOver30) return ['ระดับปัจจุบันของคุณ ยังไม่ครบ 30 วัน\nยังไม่สามารถปรับระดับถัดไปได้'];
  return hasNoSales ? ['คุณยังไม่มียอดสะสมใน 3 เดือนนี้\nยังไม่สามารถปรับระดับตามยอดสะสมได้'] : [];
}

function cardWarnings({isWaitCard, isCardIns, checkRank}: RankState): string[] {
  const warnings: string[] = [];
  if (isWaitCard) warnings.push(WAITING);
  else if (!isCardIns) warnings.push('คุณปรับระดับด้วยบัตรนายหน้าไปแล้ว\nไม่สามารถส่งคำขอได้อีก');
  if (isCardIns && !checkRank) warnings.push('การส่งคำขอขึ้นระดับแบบมีบัตรนายหน้า\nสำหรับระดับ 1 และ ระดับ 2 เท่านั้น');
  return warnings;
}

/** Returns the reasons why the user can't send the selected kind of request. */
export const getRankWarnings = (state: RankState) =>
  state.type === BY_CARD ? cardWarnings(state) : salesWarnings(state);

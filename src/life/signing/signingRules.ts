import {isSet} from '@/core/forms/given';
import {findMissingAnswer} from '@/core/forms/missing';
import type {LifeSigningRecord} from '@/core/records/life';
import {Life_sign} from '@/forms/life/lifeSign';

/** Returns the place of signing, or an empty string if the server sends none or the string "null". */
export const parseSigningPlace = ({location}: LifeSigningRecord) => (location === 'null' ? '' : (location ?? ''));

/**
 * Whether the user has to enter the place of signing. With online signing, only life agents have to, as they still sign
 * on this device.
 */
export const needsSigningPlace = ({sign_method}: LifeSigningRecord, isAgent: boolean) =>
  sign_method === 'offline' || (sign_method === 'online' && isAgent);

/** Returns the warning about a missing place of signing, or `undefined` if the place is entered or not required. */
export const missingPlaceMessage = (record: LifeSigningRecord, isAgent: boolean, answers: {location: string}) =>
  needsSigningPlace(record, isAgent) ? findMissingAnswer(Life_sign, answers)?.why : undefined;

/** Whether customers still have to sign on their own devices. */
export const isAwaitingOnlineSignatures = ({sign_method, status}: LifeSigningRecord) =>
  sign_method === 'online' && status !== 'sign-succ';

/**
 * Whether an application can be confirmed: the customers have signed it, or will sign the printed document. The agent's
 * signature isn't required.
 */
export function canConfirm(record: LifeSigningRecord, isOnPaper: boolean): boolean {
  if (record.sign_method === 'online' && record.status === 'sign') return false;
  return isOnPaper || (isSet(record.is_main_sign) && (isSet(record.is_payer_sign) || !isSet(record.require_payer)));
}

export const AWAITING_MESSAGE = 'กำลังรอดำเนินการออนไลน์..';

/** Returns why an application can't be confirmed yet, or `undefined` if it can. */
export function missingSignatureMessage(record: LifeSigningRecord, isOnPaper: boolean): string | undefined {
  if (canConfirm(record, isOnPaper)) return undefined;
  return isAwaitingOnlineSignatures(record) ? AWAITING_MESSAGE : 'กรุณาลงลายมือชื่อให้ครบถ้วน';
}

/** Returns the URL of the document to sign. Its fragment changes with each signature, to reload the document. */
export function documentUrl(record: LifeSigningRecord, version: number): string {
  const {applicant, is_main_sign, is_payer_sign, is_agent_sign} = record;
  return `${applicant}#${[is_main_sign, is_payer_sign, is_agent_sign, version].map(Number).join('-')}`;
}

/** The form data fields for the signatures of the insured (`beneficiary`) and the agent. */
const signaturePartNames: Record<string, string> = {beneficiary: 'img_sign', agent: 'img_sign_agent'};
export const signaturePartName = (signer: string) => signaturePartNames[signer] ?? 'img_sign_payer';

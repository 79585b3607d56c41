import {isSet} from '@/core/forms/given';
import type {LifeSigningRecord} from '@/core/records/life';

/** Where an application is signed; the server also says "null" when it doesn't know. */
export const parseSigningPlace = ({location}: LifeSigningRecord) => (location === 'null' ? '' : (location ?? ''));

/** Whether the place must be known before anybody signs on this device. Online only a life agent does. */
export const needsSigningPlace = ({sign_method}: LifeSigningRecord, isAgent: boolean) =>
  sign_method === 'offline' || (sign_method === 'online' && isAgent);

/** Whether customers are still awaited who sign by the link. */
export const isAwaitingSignatures = ({sign_method, status}: LifeSigningRecord) =>
  sign_method === 'online' && status !== 'sign-succ';

/**
 * Whether an application can be confirmed: everybody whose signature it needs has signed, or the signatures stand on
 * paper. The agent's is never needed.
 */
export function canConfirm(record: LifeSigningRecord, isOnPaper: boolean): boolean {
  if (record.sign_method === 'online' && record.status === 'sign') return false;
  return isOnPaper || (isSet(record.is_main_sign) && (isSet(record.is_payer_sign) || !isSet(record.require_payer)));
}

export const AWAITING_MESSAGE = 'กำลังรอดำเนินการออนไลน์..';

/** Returns why an application can't be confirmed yet, or `undefined` if it can. */
export function missingSignatureMessage(record: LifeSigningRecord, isOnPaper: boolean): string | undefined {
  if (canConfirm(record, isOnPaper)) return undefined;
  return isAwaitingSignatures(record) ? AWAITING_MESSAGE : 'กรุณาลงลายมือชื่อให้ครบถ้วน';
}

/**
 * Returns the URL of the document that is signed. The server changes the document under the same URL, and the viewer
 * caches documents by URL, so the fragment differs for each signature and `version`.
 */
export function documentUrl(record: LifeSigningRecord, version: number): string {
  const {applicant, is_main_sign, is_payer_sign, is_agent_sign} = record;
  return `${applicant}#${[is_main_sign, is_payer_sign, is_agent_sign, version].map(Number).join('-')}`;
}

/** The form part in which a signature travels, by the code of its signer. */
const signaturePartNames: Record<string, string> = {beneficiary: 'img_sign', agent: 'img_sign_agent'};
export const signaturePartName = (signer: string) => signaturePartNames[signer] ?? 'img_sign_payer';

import {isSet} from '@/core/forms/given';
import type {LifeSigningRecord} from '@/core/records/life';

/**
 * Returns the place where an application is signed, or an empty string if the server doesn't know it. The server may
 * then send the string "null".
 */
export const parseSigningPlace = ({location}: LifeSigningRecord) => (location === 'null' ? '' : (location ?? ''));

/**
 * Whether the place of signing has to be known before anyone signs on this device. With online signing, only a life
 * agent signs on this device.
 */
export const needsSigningPlace = ({sign_method}: LifeSigningRecord, isAgent: boolean) =>
  sign_method === 'offline' || (sign_method === 'online' && isAgent);

/** Whether signatures are still missing from customers who sign on their own devices. */
export const isAwaitingSignatures = ({sign_method, status}: LifeSigningRecord) =>
  sign_method === 'online' && status !== 'sign-succ';

/**
 * Whether an application can be confirmed: everyone whose signature is required has signed, or the document is signed
 * on paper. The agent's signature is never required. While online signatures are pending, an application can't be
 * confirmed.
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
 * Returns the URL of the document that is signed. Its fragment changes with each signature, so that the viewer reloads
 * the document and shows the latest signature.
 */
export function documentUrl(record: LifeSigningRecord, version: number): string {
  const {applicant, is_main_sign, is_payer_sign, is_agent_sign} = record;
  return `${applicant}#${[is_main_sign, is_payer_sign, is_agent_sign, version].map(Number).join('-')}`;
}

/** The form data fields for signatures, by signer. The payer's field is the default. */
const signaturePartNames: Record<string, string> = {beneficiary: 'img_sign', agent: 'img_sign_agent'};
export const signaturePartName = (signer: string) => signaturePartNames[signer] ?? 'img_sign_payer';

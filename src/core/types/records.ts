/** A record whose keys only the server knows. The one place where `any` is allowed. */
// biome-ignore lint/suspicious/noExplicitAny: open server records hold whatever the server sends
export type OpenRecord = Record<string, any>;

/** Every answer of the broker's servers. Test `success` before reading `result`. */
export interface ResponseEnvelope<T = OpenRecord> {
  success: boolean;
  result: T;
  message: string;
}

/** A yes or no of the server, read by `isSet`: it may come as a text or a number, and "0" and "false" are no. */
export type Mark = number | string | boolean | null;

/** Whether a value has named fields. */
export const isRecord = (value: unknown): value is OpenRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** An object with any keys, usually a record from the server. Use this type instead of `any`. */
// biome-ignore lint/suspicious/noExplicitAny: `unknown` would require a cast wherever a value is read
export type OpenRecord = Record<string, any>;

/** The response format of the main API and the chat server. Check `success` before reading `result`. */
export interface ResponseEnvelope<T = OpenRecord> {
  success: boolean;
  result: T;
  message: string;
}

/**
 * A boolean from the server, which may be sent as a string or number. Read it with `isSet`, as "0" and "false" mean
 * `false`.
 */
export type ServerFlag = number | string | boolean | null;

/** Whether a value is an object other than an array. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

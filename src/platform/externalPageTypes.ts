/** A page outside the app whose address is still asked for. */
export interface ExternalPage {
  /** Shows the address. Fails when it can't be shown. */
  open(address: string): Promise<void>;
  /** There will be no address. */
  cancel(): void;
}

/** An address that comes from outside may only lead to a web page, never run or start something. */
export function requireWebUrl(address: unknown): string {
  if (typeof address !== 'string' || !/^https?:\/\//i.test(address)) throw new Error('No web address');
  return address;
}

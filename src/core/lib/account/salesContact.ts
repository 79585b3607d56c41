import {settings} from '@/core/config';
import {GET_EMAIL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {SalesContact} from '@/core/records/account';

/** URL of the broker's contact page. */
export const contactPage = `${settings.webSite}/contact-us`;

/**
 * Fetches the URL of a salesperson's LINE contact or, with `whole`, all their contact data. Resolves to the URL of the
 * broker's contact page if no salesperson with this `code` is found or, without `whole`, if they have no LINE contact.
 */
export async function getLineGroup(code: string | null, whole?: false): Promise<string>;
export async function getLineGroup(code: string | null, whole: true): Promise<SalesContact | string>;
export async function getLineGroup(code: string | null, whole = false): Promise<SalesContact | string> {
  const response = await GET(GET_EMAIL);
  const contact = response?.success ? response.result.find(({mem}) => mem === code) : undefined;
  if (!contact) return contactPage;
  return whole ? contact : contact.line_ac || contactPage;
}

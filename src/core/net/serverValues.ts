import {settings} from '@/core/config';

const ZERO_DATE = /^0000-00-00([ T]00:00:00(\.0+)?(Z|\+\d\d:?\d\d)?)?$/;
/** Matches the scheme and the host of an HTTP URL, and port 80 or 443, which the HTTPS URL leaves out. */
const HTTP_HOST = /^http:(\/\/[^/?#:]+)(:(80|443)(?!\d))?/;
const IMAGE_OR_PDF = /\.(gif|jpe?g|pdf|png|webp)([?#]|$)/i;

/** Returns the scheme, host and port of a URL. */
const findOrigin = (url: string) => url.split('/', 3).join('/');

/**
 * Returns the HTTPS URL of an image, a PDF or anything on the broker's servers. The phone apps and the site can't load
 * files by HTTP, but servers behind a proxy often create such URLs. Links to other websites stay the same, as do all
 * URLs if the app itself connects to the main API by HTTP.
 */
function secureUrl(url: string) {
  if (!settings.mainApi.startsWith('https:')) return url;
  const httpsUrl = url.replace(HTTP_HOST, 'https:$1');
  const origin = findOrigin(httpsUrl);
  const isOnOwnServer = Object.values(settings).some((setting) => findOrigin(setting) === origin);
  return isOnOwnServer || IMAGE_OR_PDF.test(url) ? httpsUrl : url;
}

/**
 * Corrects a value from a server, as a reviver for `JSON.parse`. Replaces the date "0000-00-00", which stands for a
 * missing date, by an empty string, and URLs as in `secureUrl`.
 */
export function correctServerValue(_: string, value: unknown) {
  if (typeof value !== 'string') return value;
  if (value.startsWith('http://')) return secureUrl(value);
  return ZERO_DATE.test(value) ? '' : value;
}

/** Corrects the values in a record that has arrived through a socket. */
export const correctServerRecord = <T>(record: T): T => JSON.parse(JSON.stringify(record), correctServerValue);

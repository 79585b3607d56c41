import type {ApisauceConfig} from 'apisauce';

type Adapter = Extract<ApisauceConfig['adapter'], (...config: never[]) => unknown>;

const tooLate = () => Object.assign(new Error('The response took too long.'), {code: 'ECONNABORTED'});

/**
 * Sends requests in browsers, without caching the responses. The HTTP client's default adapter would leave them in the
 * browser's cache, where the next user of the computer could find them. Reports a failed connection like the default
 * adapter, and an aborted request as a timeout.
 */
export const requestAdapter: Adapter = async (config) => {
  const {baseURL = '', url = '', method = 'get', data, headers, timeout, withCredentials, signal} = config;
  const sending = new AbortController();
  const expire = () => sending.abort();
  const timer = timeout ? setTimeout(expire, timeout) : undefined;
  signal?.addEventListener?.('abort', expire);
  // Lets the browser set the content type of a form, as only the browser knows the multipart boundary.
  if (!data || data instanceof FormData) headers.delete('Content-Type');
  try {
    const response = await fetch(url.startsWith('/') ? baseURL.replace(/\/+$/, '') + url : url, {
      cache: 'no-store',
      method: method.toUpperCase(),
      headers: headers.toJSON() as Record<string, string>,
      body: data,
      credentials: withCredentials ? 'include' : 'same-origin',
      signal: sending.signal,
    });
    const {status, statusText} = response;
    return {data: await response.text(), status, statusText, headers: {}, config};
  } catch {
    throw sending.signal.aborted ? tooLate() : new Error('Network Error');
  } finally {
    clearTimeout(timer);
  }
};

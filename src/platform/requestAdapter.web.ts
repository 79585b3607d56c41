import type {ApisauceConfig} from 'apisauce';

type Adapter = Extract<ApisauceConfig['adapter'], (...config: never[]) => unknown>;

const tooLate = () => Object.assign(new Error('The answer took too long.'), {code: 'ECONNABORTED'});

/**
 * Sends the requests of a browser, where the client's own way would leave the answers on the disk: there the next user of
 * the computer finds them. What goes wrong is named as the client names it.
 */
export const requestAdapter: Adapter = async (config) => {
  const {baseURL = '', url = '', method = 'get', data, headers, timeout, withCredentials, signal} = config;
  const sending = new AbortController();
  let isLate = false;
  const expire = () => {
    isLate = true;
    sending.abort();
  };
  const timer = timeout ? setTimeout(expire, timeout) : undefined;
  signal?.addEventListener?.('abort', expire);
  // Only the browser knows the boundary of a form.
  if (!data || data instanceof FormData) headers.delete('Content-Type');
  try {
    const answer = await fetch(url.startsWith('/') ? baseURL.replace(/\/+$/, '') + url : url, {
      cache: 'no-store',
      method: method.toUpperCase(),
      headers: headers.toJSON() as Record<string, string>,
      body: data,
      credentials: withCredentials ? 'include' : 'same-origin',
      signal: sending.signal,
    });
    const {status, statusText} = answer;
    return {data: await answer.text(), status, statusText, headers: {}, config};
  } catch {
    throw isLate ? tooLate() : new Error('Network Error');
  } finally {
    clearTimeout(timer);
  }
};

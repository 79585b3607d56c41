import type {ApisauceConfig} from 'apisauce';

/** Adapter of the HTTP client. The phone apps use the client's default adapter. */
export const requestAdapter: ApisauceConfig['adapter'] = undefined;

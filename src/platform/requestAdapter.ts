import type {ApisauceConfig} from 'apisauce';

/** Adapter of the HTTP client. Phones use the client's default adapter. */
export const requestAdapter: ApisauceConfig['adapter'] = undefined;

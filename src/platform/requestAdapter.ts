import type {ApisauceConfig} from 'apisauce';

/** How requests are sent. Phones do it as the client does by itself. */
export const requestAdapter: ApisauceConfig['adapter'] = undefined;

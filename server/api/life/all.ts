import type {Route} from '../../http/routes';
import {applications} from './application';
import {keying} from './keying';
import {packages} from './packages';
import {quotations} from './quotation';
import {signing} from './signing';

/** Life insurance, from the package to the signed application. */
export const life: Route[] = [...packages, ...quotations, ...keying, ...applications, ...signing];

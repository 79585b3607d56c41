import type {Route} from '../../http/routes';
import {applications} from './application';
import {keying} from './keying';
import {packages} from './packages';
import {quotations} from './quotation';
import {signing} from './signing';

/** Endpoints for life insurance, from choosing a package to signing the application. */
export const life: Route[] = [...packages, ...quotations, ...keying, ...applications, ...signing];

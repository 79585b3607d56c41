import type {Route} from '../http/routes';
import {auth} from './auth';
import {defaults} from './default';
import {notification} from './notification';

/** The main API's endpoints that behave. */
export const api: Route[] = [...auth, ...defaults, ...notification];

/*
 * Serves the search options, prices and key lists for non-motor insurance. Three tables map a kind
 * of insurance to its endpoint, and the route list is generated from them, so one handler per
 * table covers all its kinds. The handler receives the kind as `flow` and uses it to look up the
 * lists or calculate the plans.
 */
import {
  GET_DEFAULT_HEALTH,
  GET_DEFAULT_HOME,
  GET_DEFAULT_KEY_DISEASE,
  GET_DEFAULT_KEY_GROUP,
  GET_DEFAULT_KEY_HEALTH,
  GET_DEFAULT_KEY_HOME,
  GET_DEFAULT_KEY_MISCELL,
  GET_DEFAULT_KEY_PA,
  GET_DEFAULT_KEY_RISK,
  GET_DEFAULT_KEY_TRANS,
  GET_DEFAULT_KEY_TRAVEL,
  GET_DEFAULT_MISCELL,
  GET_DEFAULT_PA,
  GET_DEFAULT_PARAMS,
  GET_DEFAULT_TRANS,
  GET_DEFAULT_TRAVEL,
  GET_PRICE_HEALTH,
  GET_PRICE_HOME,
  GET_PRICE_MISCELL,
  GET_PRICE_PA,
  GET_PRICE_TRANS,
  GET_PRICE_TRAVEL,
} from '@/core/net/endpoints';
import type {ComparedFlow, NonMotorFlow} from '@/core/records/nonMotor';
import {notFound} from '../http/refusal';
import {get, post, type Route} from '../http/routes';
import {keyLists} from '../seed/keyLists';
import {searchDefaults, searchLists} from '../seed/nonMotorLists';
import {nonMotorPlans} from '../world/nonMotorPrices';

/**
 * `satisfies` makes the compiler reject a table that lacks a kind of `ComparedFlow`, while the
 * entries keep their own precise types. A new kind therefore has to be added here and in
 * `searchListPaths` before the code compiles.
 */
const pricePaths = {
  HOME: GET_PRICE_HOME,
  PA: GET_PRICE_PA,
  HEALTH: GET_PRICE_HEALTH,
  TRANS: GET_PRICE_TRANS,
  TRAVEL: GET_PRICE_TRAVEL,
  MISCELL: GET_PRICE_MISCELL,
} satisfies Record<ComparedFlow, string>;

const searchListPaths = {
  HOME: GET_DEFAULT_HOME,
  PA: GET_DEFAULT_PA,
  HEALTH: GET_DEFAULT_HEALTH,
  TRANS: GET_DEFAULT_TRANS,
  TRAVEL: GET_DEFAULT_TRAVEL,
  MISCELL: GET_DEFAULT_MISCELL,
} satisfies Record<ComparedFlow, string>;

/**
 * Covers `NonMotorFlow`, which also has RISK, DISEASE and GROUP. These have key lists but no price
 * comparison, so they are absent from the two tables above.
 */
const keyListPaths = {
  HOME: GET_DEFAULT_KEY_HOME,
  RISK: GET_DEFAULT_KEY_RISK,
  PA: GET_DEFAULT_KEY_PA,
  TRANS: GET_DEFAULT_KEY_TRANS,
  TRAVEL: GET_DEFAULT_KEY_TRAVEL,
  HEALTH: GET_DEFAULT_KEY_HEALTH,
  DISEASE: GET_DEFAULT_KEY_DISEASE,
  MISCELL: GET_DEFAULT_KEY_MISCELL,
  GROUP: GET_DEFAULT_KEY_GROUP,
} satisfies Record<NonMotorFlow, string>;

/** Endpoints for comparing non-motor plans, and for manually entered non-motor quotations. */
export const nonmotor: Route[] = [
  post(
    GET_DEFAULT_PARAMS,
    ({body}) => {
      // The flow comes from the request, so it may match no entry. The lookup then gives
      // undefined, and the user gets a "not found" answer instead of an empty reply.
      const found = searchDefaults[body.flow];
      if (!found) throw notFound('ประเภทประกัน');
      return found;
    },
    {flow: 'ประเภทประกัน'},
  ),
  ...Object.entries(searchListPaths).map(([flow, path]) => get(path, () => searchLists[flow]())),
  ...Object.entries(pricePaths).map(([flow, path]) => post(path, ({body}) => nonMotorPlans(flow, body))),
  ...Object.entries(keyListPaths).map(([flow, path]) => get(path, ({user}) => keyLists(flow, user.profile.cuscode))),
];

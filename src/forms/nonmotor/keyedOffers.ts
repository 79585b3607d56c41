import * as url from '@/core/net/endpoints';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {IssuedQuotation} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import * as start from '@/forms/fields/defaultStates';

type Offer = readonly [keys: start.DefaultState, endpoint: url.Path<IssuedQuotation>];

const offers: Record<string, Offer> = {
  HOME: [start.defaultStateKeyHome, url.GENERATE_QUO_KEY_HOME],
  RISK: [start.defaultStateKeyHome, url.GENERATE_QUO_KEY_RISK],
  PA: [start.defaultStateKeyPA, url.GENERATE_QUO_KEY_PA],
  TRANS: [start.defaultStateKeyTrans, url.GENERATE_QUO_KEY_TRANS],
  TRAVEL: [start.defaultStateKeyTravel, url.GENERATE_QUO_KEY_TRAVEL],
  HEALTH: [start.defaultStateKeyHealth, url.GENERATE_QUO_KEY_HEALTH],
  DISEASE: [start.defaultStateKeyDisease, url.GENERATE_QUO_KEY_DISEASE],
  MISCELL: [start.defaultStateKeyMiscell, url.GENERATE_QUO_KEY_MISCELL],
  GROUP: [start.defaultStateKeyGroup, url.GENERATE_QUO_KEY_GROUP],
} satisfies Record<NonMotorFlow, Offer>;

/**
 * Returns the endpoint and the request body for a manually entered non-motor quotation. The body contains only the
 * keys of `state` that `offers` lists for the line of business. Both are empty for unknown lines of business.
 */
export function getOBJNonMotor(flow: string, state: OpenRecord): {obj: OpenRecord; URL: url.Path<IssuedQuotation>} {
  if (!Object.hasOwn(offers, flow)) return {obj: {}, URL: ''};
  const [keys, endpoint] = offers[flow];
  return {obj: start.requestBody(state, keys), URL: endpoint};
}

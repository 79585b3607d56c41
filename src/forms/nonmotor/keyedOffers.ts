import * as endpoints from '@/core/net/endpoints';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {IssuedQuotation, QuotationRequest} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';
import * as states from '@/forms/fields/defaultStates';

type QuotationPath = endpoints.Path<IssuedQuotation, QuotationRequest>;
type KeyedOffer = readonly [keys: states.DefaultState, endpoint: QuotationPath];

const offersByFlow: Record<string, KeyedOffer> = {
  HOME: [states.defaultStateKeyHome, endpoints.GENERATE_QUO_KEY_HOME],
  RISK: [states.defaultStateKeyHome, endpoints.GENERATE_QUO_KEY_RISK],
  PA: [states.defaultStateKeyPA, endpoints.GENERATE_QUO_KEY_PA],
  TRANS: [states.defaultStateKeyTrans, endpoints.GENERATE_QUO_KEY_TRANS],
  TRAVEL: [states.defaultStateKeyTravel, endpoints.GENERATE_QUO_KEY_TRAVEL],
  HEALTH: [states.defaultStateKeyHealth, endpoints.GENERATE_QUO_KEY_HEALTH],
  DISEASE: [states.defaultStateKeyDisease, endpoints.GENERATE_QUO_KEY_DISEASE],
  MISCELL: [states.defaultStateKeyMiscell, endpoints.GENERATE_QUO_KEY_MISCELL],
  GROUP: [states.defaultStateKeyGroup, endpoints.GENERATE_QUO_KEY_GROUP],
} satisfies Record<NonMotorFlow, KeyedOffer>;

/**
 * Returns the endpoint and the request body for a manually entered non-motor quotation. The body contains only the
 * answers that belong to the line of business (`flow`). Both are empty for an unknown line of business.
 */
export function getOBJNonMotor(flow: string, state: OpenRecord): {obj: QuotationRequest; URL: QuotationPath} {
  if (!Object.hasOwn(offersByFlow, flow)) return {obj: {}, URL: ''};
  const [keys, endpoint] = offersByFlow[flow];
  return {obj: states.requestBody(state, keys), URL: endpoint};
}

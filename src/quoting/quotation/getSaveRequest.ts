import {setObjectNonKey} from '@/core/lib/jobs/quotationPayloads';
import {getObjectQuo, getRouteQUO, getUrlQuo, getUrlQuoKeyNon} from '@/core/lib/jobs/servicePickers';
import type {RouteName} from '@/core/navigation/routes';
import type {Path} from '@/core/net/endpoints';
import type {IssuedItem, SavedQuotation, SaveQuotationRequest} from '@/core/records/quotation';

/**
 * Returns the endpoint and the request body that save a quotation, or `undefined` if there is no endpoint for it.
 * A `jobType` marks manually entered non-motor quotations and non-motor renewals, which have other endpoints.
 */
export function getSaveRequest(
  item: IssuedItem,
): [path: Path<SavedQuotation, SaveQuotationRequest>, body: SaveQuotationRequest] | undefined {
  const {flow = '', jobType, uuid} = item;
  const path = jobType ? getUrlQuoKeyNon(flow) : getUrlQuo(flow);
  return path ? [path, {uuid, ...(jobType ? setObjectNonKey(item) : getObjectQuo(flow, item))}] : undefined;
}

/** Returns the next screen for a saved quotation, if any, such as its payment or the list of its plans. */
export function getNextRoute(item: IssuedItem, isMember: boolean): RouteName | undefined {
  if (item.jobType) return isMember ? 'PaymentMemNon' : 'PaymentNon';
  return getRouteQUO(item.flow ?? '', item, isMember);
}

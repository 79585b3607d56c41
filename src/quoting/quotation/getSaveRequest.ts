import {setObjectNonKey} from '@/core/lib/jobs/quotationPayloads';
import {getObjectQuo, getRouteQUO, getUrlQuo, getUrlQuoKeyNon} from '@/core/lib/jobs/servicePickers';
import type {RouteName} from '@/core/navigation/routes';
import type {Path} from '@/core/net/endpoints';
import type {IssuedItem, SavedQuotation} from '@/core/records/quotation';
import type {OpenRecord} from '@/core/types/records';

/** How a quotation is saved; nothing when its line saves none. Non-motor offers that were keyed have a `jobType`. */
export function getSaveRequest(item: IssuedItem): [path: Path<SavedQuotation>, body: OpenRecord] | undefined {
  const {flow = '', jobType, uuid} = item;
  const path = jobType ? getUrlQuoKeyNon(flow) : getUrlQuo(flow);
  return path ? [path, {uuid, ...(jobType ? setObjectNonKey(item) : getObjectQuo(flow, item))}] : undefined;
}

/** Where a saved quotation goes on: to its payment, or to the choice among its plans. */
export function getNextRoute(item: IssuedItem, isMember: boolean): RouteName | undefined {
  if (item.jobType) return isMember ? 'PaymentMemNon' : 'PaymentNon';
  return getRouteQUO(item.flow ?? '', item, isMember);
}

/*
 * Decides from a quotation's flow, status and number of plans which screen continues its sale, and
 * builds that screen's parameters. It neither navigates nor loads; the caller does both and reads
 * `needsLifeApplication` to know whether to load first. COVID and life insurance are settled
 * before the plans are counted.
 */
import {isMotor} from '@/core/lib/jobs/flows';
import {hasChosenPlan} from '@/core/lib/jobs/status';
import {type LifeStep, lifeHeaders, lifePaymentRoute} from '@/core/lib/life/lifeSale';
import type {RouteName} from '@/core/navigation/routes';
import type {WaitItem} from '@/core/records/quotation';
import type {UserKind} from '@/core/session/who';
import type {OpenRecord} from '@/core/types/records';

interface NextSaleStep {
  route: RouteName;
  params: OpenRecord;
  /** Whether to load the saved life insurance application first. The screen receives it as `item`. */
  needsLifeApplication?: boolean;
}

/** The user who continues the sale. */
type User = Pick<UserKind, 'isMember' | 'isClient'>;

function lifeTarget(item: WaitItem, user: User): NextSaleStep {
  // `params` is spread last, so a step can add to the common parameters or override them.
  const target = (route: LifeStep, params?: OpenRecord): NextSaleStep => ({
    route,
    params: {flow: 'LIFE', item, header: lifeHeaders[route], ...params},
    needsLifeApplication: true,
  });
  switch (item.status) {
    // Both signature statuses continue with the list row itself, so the application isn't loaded.
    case 'sign':
    case 'sign-succ':
      return {...target('LifeSignScene'), needsLifeApplication: false};
    case 'wait-info':
      return target('LifePersonalInfoScene', {member: user.isMember});
    default:
      return target(lifePaymentRoute(user));
  }
}

/** Returns the screen on which the sale of a saved quotation continues. */
export function nextSaleStep(item: WaitItem, user: User): NextSaleStep {
  const {isMember} = user;
  const {flow = '', plans, status, typecovid} = item;
  if (flow === 'COVID') return {route: 'CovidScene', params: {flow, header: typecovid, item}};
  if (flow === 'LIFE') return lifeTarget(item, user);

  // A missing list counts as 0 plans. Two plans with the status 'wait-pay' leave no choice, as one
  // has been chosen already.
  const hasChoice = (plans?.length ?? 0) > 1 && !hasChosenPlan(status);
  // An empty flow counts as motor, so a quotation without a flow also lands here.
  if (isMotor(flow)) {
    const payment = isMember ? 'PaymentMem' : 'Payment';
    return {route: hasChoice ? 'DetailWait' : payment, params: {item}};
  }
  if (hasChoice) return {route: 'DetailWaitNon', params: {item}};
  return {route: isMember ? 'PaymentMemNon' : 'PaymentNon', params: {item, flow}};
}

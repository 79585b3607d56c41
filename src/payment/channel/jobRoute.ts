import {route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import type {NonMotorFlow} from '@/core/records/nonMotor';
import type {ChannelProps} from './channelProps';

const forms: Readonly<Record<string, RouteName>> = {
  HOME: 'Work1Home',
  RISK: 'Work1Home',
  PA: 'Work1PA',
  TRANS: 'Work1Trans',
  HEALTH: 'Work1Health',
  TRAVEL: 'Work1Travel',
  MISCELL: 'Work1Miscell',
  DISEASE: 'Work1Disease',
  GROUP: 'Work1Non',
  LIFE: 'WorkLifeScene',
} satisfies Record<NonMotorFlow | 'LIFE', RouteName>;

/** Returns the route of the first job form for a line of business. Defaults to the motor form. */
export const firstJobFormRoute = (flow = ''): RouteName => (Object.hasOwn(forms, flow) ? forms[flow] : 'Work1');

/** Opens the job form for a paid quotation, without passing on `credit_card` and `detectedPayment`. */
export function openJobForm({
  item,
  state: {credit_card: _, detectedPayment: __, ...state},
  flow,
}: Pick<ChannelProps, 'item' | 'state' | 'flow'>) {
  route(firstJobFormRoute(flow), {item, state, ...(flow && {flow})});
}

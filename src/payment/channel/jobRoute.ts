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

/** The first job form of a line of insurance; the motor one when there is none. */
export const firstJobFormRoute = (flow = ''): RouteName => (Object.hasOwn(forms, flow) ? forms[flow] : 'Work1');

/** Hands the paid quotation on to its job form. What belongs to the payment alone stays behind. */
export function openJobForm({
  item,
  state: {credit_card: _, noticed: __, ...state},
  flow,
}: Pick<ChannelProps, 'item' | 'state' | 'flow'>) {
  route(firstJobFormRoute(flow), {item, state, ...(flow && {flow})});
}

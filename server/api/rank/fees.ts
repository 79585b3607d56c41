import {GET_COM_ALL, GET_COM_PAY, GET_COM_WAIT, GET_FILTER_COM} from '@/core/net/endpoints';
import {get, type Route, type SignedCall} from '../../http/routes';
import {feesOf, isPaid} from '../../world/fees';
import {money} from '../../world/money';
import {weekOf} from '../../world/weeks';

const fees = ({world, user}: SignedCall) => feesOf(world, user);

/** As the books write it. */
const booked = (fee: ReturnType<typeof fees>[number]) => ({...fee, com_total: money(fee.com_total)});

export const feeLists: Route[] = [
  get(GET_COM_ALL, (call) => fees(call).map(booked)),
  get(GET_COM_PAY, (call) => fees(call).filter(isPaid).map(booked)),
  get(GET_COM_WAIT, (call) => fees(call).filter((fee) => !isPaid(fee))),
  // The first entry stands for all weeks, the second for this one.
  get(GET_FILTER_COM, () => [
    {id: 0, label: 'ทั้งหมด', value: '', active: 0},
    ...[0, 1, 2, 3].map((ahead) => {
      const week = weekOf(ahead);
      return {id: ahead + 1, label: `Week ${week}`, value: String(week), active: 0};
    }),
  ]),
];

import {useRef} from 'react';
import {listOf} from '@/core/forms/given';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {GET_INFORMATION_LIFE, GET_WAIT_ALL, SAVE_PLAN_LIFE_KEY} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {notSent, type Sending, sendOnce} from '@/core/net/sendOnce';
import type {LifeInformation} from '@/core/records/life';
import type {ResponseEnvelope} from '@/core/types/records';
import {keepApplication} from '../application/keepApplication';
import {isSavedAs, type KeyedPlan} from './keyPlan';

/** The number under which the server holds a plan, as far as it stands in the waiting list. */
async function findPlan(plan: KeyedPlan) {
  const {result} = await GET(GET_WAIT_ALL);
  for (const {flow, tel, quo_num} of listOf(result)) {
    if (flow !== 'LIFE' || tel !== plan.tel) continue;
    const saved = await GET(GET_INFORMATION_LIFE(quo_num));
    if (saved.success && isSavedAs(plan, saved.result)) return quo_num;
  }
  return '';
}

/**
 * Saves a plan and reads its application. Who comes again with the same plan, because an answer was lost or to look at
 * the application once more, goes on with the saved one.
 */
export function useSaveKeyedPlan() {
  const last = useRef<Sending & {content: string; quo_num: string}>(null);

  return async (plan: KeyedPlan): Promise<ResponseEnvelope<LifeInformation>> => {
    const content = JSON.stringify(plan);
    if (last.current?.content !== content) last.current = {...notSent(), content, quo_num: ''};
    const past = last.current;
    const save = async () => {
      const answer = await POST(SAVE_PLAN_LIFE_KEY, plan);
      if (answer.success) past.quo_num = answer.result.quo_num;
      return answer;
    };
    const hasArrived = async () => {
      past.quo_num = await findPlan(plan);
      return past.quo_num !== '';
    };
    const answer = await sendOnce(past, save, hasArrived);
    if (!answer.success) throw answer;
    keepApplication(past.quo_num, plan);
    return getLifeInformation(past.quo_num);
  };
}

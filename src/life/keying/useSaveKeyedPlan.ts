import {useSaveQuotation} from '@/components/screen/useSaveQuotation';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {GET_INFORMATION_LIFE, SAVE_PLAN_LIFE_KEY} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {LifeInformation} from '@/core/records/life';
import type {ResponseEnvelope} from '@/core/types/records';
import {keepApplication} from '../application/keepApplication';
import {isSavedAs, type KeyedPlan} from './keyPlan';

/** Saves a plan and reads its application. */
export function useSaveKeyedPlan() {
  const save = useSaveQuotation();

  return async (plan: KeyedPlan): Promise<ResponseEnvelope<LifeInformation>> => {
    const isHeldAs = async (quo_num: string) => {
      const {success, result} = await GET(GET_INFORMATION_LIFE(quo_num));
      return success && isSavedAs(plan, result);
    };
    const answer = await save({save: SAVE_PLAN_LIFE_KEY, body: plan, flow: 'LIFE', tel: plan.tel, isHeldAs});
    if (!answer.success) throw answer;
    const {quo_num} = answer.result;
    keepApplication(quo_num, plan);
    return getLifeInformation(quo_num);
  };
}

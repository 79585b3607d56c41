/*
 * Saves a keyed life plan through the shared quotation hook and resolves to the life information
 * for the quotation number it gets back. The steps run in a fixed order: save, check the answer,
 * keep the plan under that number, read the information.
 */
import {useSaveQuotation} from '@/components/screen/useSaveQuotation';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {GET_INFORMATION_LIFE, SAVE_PLAN_LIFE_KEY} from '@/core/net/endpoints';
import type {LifeInformation} from '@/core/records/life';
import type {ResponseEnvelope} from '@/core/types/records';
import {keepApplication} from '../application/keepApplication';
import {isSavedAs, type KeyedPlan} from './keyPlan';

/** Saves a plan and reads its application. */
export function useSaveKeyedPlan() {
  const save = useSaveQuotation();

  return async (plan: KeyedPlan): Promise<ResponseEnvelope<LifeInformation>> => {
    const answer = await save({
      save: SAVE_PLAN_LIFE_KEY,
      body: plan,
      flow: 'LIFE',
      tel: plan.tel,
      held: GET_INFORMATION_LIFE,
      isSavedAs: (held) => isSavedAs(plan, held),
    });
    // Throws the envelope itself, so a caller catches that object, and nothing is kept for a
    // failed save.
    if (!answer.success) throw answer;
    const {quo_num} = answer.result;
    keepApplication(quo_num, plan);
    return getLifeInformation(quo_num);
  };
}

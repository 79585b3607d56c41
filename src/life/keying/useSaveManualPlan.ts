import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {useSaveQuotation} from '@/components/screen/useSaveQuotation';
import {delay} from '@/core/clock';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {lifeHeaders} from '@/core/lib/life/lifeSale';
import {route} from '@/core/navigation/navigate';
import {GET_INFORMATION_LIFE, SAVE_PLAN_LIFE_KEY} from '@/core/net/endpoints';
import {unwrapResponse} from '@/core/net/response';
import type {LifeInformation} from '@/core/records/life';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {recordSavedPlan} from '../application/savedPlans';
import {useUnlessPaid} from '../application/useUnlessPaid';
import {isSavedAs, type ManualPlanAnswers, manualPlanBody} from './manualPlanRules';

/**
 * Returns a function that saves the manually entered plan and opens the application form for it. If the customer has
 * already paid for an earlier plan of this user flow, the first call only opens a dialog that says so.
 */
export function useSaveManualPlan(props: ScreenProps, form: FormScreen<ManualPlanAnswers>) {
  const request = useRequest(props);
  const unlessPaid = useUnlessPaid(props);
  const saveQuotation = useSaveQuotation();

  const savePlan = async () => {
    await delay();
    const plan = manualPlanBody(form.getLatest());
    const {quo_num} = await unwrapResponse(
      saveQuotation({
        savePath: SAVE_PLAN_LIFE_KEY,
        body: plan,
        flow: 'LIFE',
        tel: plan.tel,
        detailPath: GET_INFORMATION_LIFE,
        isSameQuotation: (saved) => isSavedAs(plan, saved),
      }),
    );
    recordSavedPlan(quo_num, plan);
    return getLifeInformation(quo_num);
  };

  const openApplication = (item: LifeInformation) => {
    form.markSent();
    route('LifePersonalInfoScene', {header: lifeHeaders.LifePersonalInfoScene, item});
  };
  return () => unlessPaid(() => request(savePlan, openApplication));
}

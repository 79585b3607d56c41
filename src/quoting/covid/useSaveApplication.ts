import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {useSaveQuotation} from '@/components/screen/useSaveQuotation';
import {GET_DETAIL_PLAN_COVID, SAVE_COVID_PLAN} from '@/core/net/endpoints';
import type {JobForm} from '@/forms/fields/useJobForm';
import type {CovidAnswers} from './covidAnswers';
import {applicationBody, isSameAsSaved, type PlanWithCommission} from './covidForm';

/**
 * Returns a function that saves the application as a quotation. The quotation gets a number and appears in the waiting
 * list.
 */
export function useSaveApplication(screen: ScreenProps, form: JobForm<CovidAnswers>, figures?: PlanWithCommission) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const request = useRequest(screen);
  const saveQuotation = useSaveQuotation();

  const {run: save} = useBusy(async () => {
    const answers = form.getLatest();
    if (!figures || answers.quo_num) return;

    const send = () =>
      saveQuotation({
        savePath: SAVE_COVID_PLAN,
        body: applicationBody(answers, figures),
        flow: 'COVID',
        tel: answers.telplan,
        detailPath: GET_DETAIL_PLAN_COVID,
        isSameQuotation: (saved) => isSameAsSaved(answers, figures, saved),
      });
    const handleSaved = ({quo_num}: {quo_num: string}) => {
      form.set({quo_num});
      // From now on, changes and attachments are stored under the quotation number. They are restored when the user
      // opens the sale from the waiting list.
      form.markSavedAs({...answers, quo_num}, quo_num);
      // Lets the app return to this screen, instead of opening another one, when the user opens the sale again.
      navigation.setParams({savedAs: quo_num});
    };
    await request(send, handleSaved, {loadingText: 'กำลังบันทึกรายการ', isUrgent: true});
  });
  return save;
}

import {type NavigationProp, type ParamListBase, useNavigation} from '@react-navigation/native';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {useSaveQuotation} from '@/components/screen/useSaveQuotation';
import {GET_DETAIL_PLAN_COVID, SAVE_COVID_PLAN} from '@/core/net/endpoints';
import type {JobForm} from '@/forms/fields/useJobForm';
import {applicationBody, isSameAsSaved, type PlanFigures} from './covidForm';

/** Saves the application as a quotation, which gets a number and appears in the waiting list. */
export function useSaveApplication(screen: ScreenProps, form: JobForm, figures?: PlanFigures) {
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
        isSameQuotation: (held) => isSameAsSaved(answers, figures, held),
      });
    const handleSaved = ({quo_num}: {quo_num: string}) => {
      form.set({quo_num});
      // What the user changes or attaches from now on is found again through the waiting list.
      form.markSavedAs({...answers, quo_num}, quo_num);
      // Moves to this sale lead back to this screen from now on, instead of opening another one.
      navigation.setParams({savedAs: quo_num});
    };
    await request(send, handleSaved, {loadingText: 'กำลังบันทึกรายการ', isUrgent: true});
  });
  return save;
}

/*
 * Sends the application to the server, marks its forms as sent and opens the next screen of the
 * sale. The steps run in sequence, and a failed save ends the run before the forms are marked. The
 * next step decides whether the application is loaded again before its screen opens.
 */
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {addMessageIfMissing, lifeHeaders, nextLifeStep, TRY_AGAIN} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import {SAVE_INFORMATION_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeApplication} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {markOpenFormsSent} from '@/forms/fields/useJobForm';

/**
 * Returns a function that saves the application with the health answers. Members continue with the payment, everyone
 * else with the signatures.
 */
export function useSaveHealthAnswers(props: ScreenProps) {
  const {item} = getParams<'LifeQuestionScene'>(props);
  const request = useRequest(props);
  return useBusy(async (application: LifeApplication) => {
    if (!(await request(() => POST(SAVE_INFORMATION_LIFE, application).then(addMessageIfMissing)))) return;
    markOpenFormsSent(item.quo_num);
    const next = nextLifeStep('LifePayerQuestionScene', item, sessionStore);
    const header = lifeHeaders[next];
    // The signature screen gets the item from the route parameters, while the payment below gets
    // the record that is loaded after the save.
    if (next === 'LifeSignScene') return route(next, {item, header});
    await request(
      () => getLifeInformation(item.quo_num),
      (life) => route(next, {flow: 'LIFE', item: life, header}),
      {refusedMessage: TRY_AGAIN},
    );
  }).run;
}

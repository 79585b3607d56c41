/*
 * Ends the application form by building one record from the answers and letting `nextLifeStep`
 * choose the screen that follows. The two questionnaire screens get the unsaved record as their
 * `item`, while any other step is opened only after the record has been posted.
 */
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {addMessageIfMissing, lifeHeaders, nextLifeStep} from '@/core/lib/life/lifeSale';
import {route} from '@/core/navigation/navigate';
import {SAVE_INFORMATION_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeInformation} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import type {ApplicationAnswers} from './applicationAnswers';
import {toApplication} from './applicationRecord';

interface FinishOptions {
  /**
   * Passed on unchanged when the step after saving isn't `LifeSignScene`. The other routes get the
   * record built from the form.
   */
  item: LifeInformation;
  flow?: string;
  form: FormScreen<ApplicationAnswers>;
}

/**
 * Returns a function that saves the application and opens the next step of the sale. If that is a health questionnaire,
 * the questionnaire saves the application instead.
 */
export function useFinishApplication(props: ScreenProps, {item, flow, form}: FinishOptions) {
  const request = useRequest(props);

  return () => {
    // Read when the function is called, not when the screen renders, so the step is chosen from
    // the same answers that are sent.
    const application = toApplication(form.getLatest());
    const next = nextLifeStep('LifePersonalInfoScene', application, sessionStore);
    const header = lifeHeaders[next];
    if (next === 'LifeQuestionScene') return route(next, {flow, item: application, header});
    // The payer's questionnaire starts with an empty `question`, whatever the application holds
    // under that key.
    if (next === 'LifePayerQuestionScene') return route(next, {flow, item: {...application, question: {}}, header});

    return request(
      () => POST(SAVE_INFORMATION_LIFE, application).then(addMessageIfMissing),
      () => {
        // The questionnaire branches return before this, as nothing has been posted there yet.
        form.markSent();
        return next === 'LifeSignScene'
          ? route(next, {flow, item: application, header})
          : route(next, {flow: 'LIFE', item, header});
      },
    );
  };
}

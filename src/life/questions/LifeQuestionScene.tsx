/*
 * Asks the insured's questions, then either passes the application on to the payer's questions or
 * saves it. On the first path nothing is saved here, as the next screen saves both sets of answers
 * at once.
 */
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {lifeHeaders, nextLifeStep} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import type {LifeApplication, LifeQuestionAnswers} from '@/core/records/life';
import {sessionStore} from '@/core/session/sessionStore';
import {Questionnaire} from './Questionnaire';
import {useSaveHealthAnswers} from './useSaveHealthAnswers';

/** The screen with the health questions for the insured. */
const LifeQuestionScene = (props: ScreenProps) => {
  const {item} = getParams<'LifeQuestionScene'>(props);
  const save = useSaveHealthAnswers(props);
  const continueSale = (question: LifeQuestionAnswers) => {
    const next = nextLifeStep('LifeQuestionScene', item, sessionStore);
    // A copy, so the `item` in the route parameters stays without answers.
    const application: LifeApplication = {...item, question};
    // For any other next step the application is saved, and continuing is left to `save`.
    return next === 'LifePayerQuestionScene'
      ? route(next, {item: application, header: lifeHeaders[next]})
      : save(application);
  };
  return <Questionnaire item={item} list="questionList" onFinish={continueSale} />;
};

export default screenWrapper()(LifeQuestionScene);

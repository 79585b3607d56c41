import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams, route} from '@/core/navigation/navigate';
import type {LifeQuestionAnswers} from '@/core/records/life';
import {Questionnaire} from './Questionnaire';
import {useSaveAnswers} from './useSaveAnswers';

/** The health questions for the insured. */
const LifeQuestionScene = (props: ScreenProps) => {
  const {item} = getParams<'LifeQuestionScene'>(props);
  const save = useSaveAnswers(props);
  const goOn = (question: LifeQuestionAnswers) =>
    item.questionList_payer?.length
      ? route('LifePayerQuestionScene', {item: {...item, question}, header: 'แบบสอบถามของผู้ชำระเบี้ย'})
      : save({...item, question});
  return <Questionnaire item={item} list="questionList" onFinish={goOn} />;
};

export default screenWrapper()(LifeQuestionScene);

/*
 * Asks the payer's questions, adds the answers to the application as `question_payer` and saves
 * it. The insured's answers, if they arrived in `item.question`, are kept by the spread and saved
 * along with them.
 */
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {Questionnaire} from './Questionnaire';
import {useSaveHealthAnswers} from './useSaveHealthAnswers';

/** The screen with the health questions for the payer. */
const LifePayerQuestionScene = (props: ScreenProps) => {
  const {item} = getParams<'LifePayerQuestionScene'>(props);
  const save = useSaveHealthAnswers(props);
  return (
    <Questionnaire
      item={item}
      list="questionList_payer"
      onFinish={(question_payer) => save({...item, question_payer})}
    />
  );
};

export default screenWrapper()(LifePayerQuestionScene);

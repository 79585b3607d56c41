import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {CardCorner} from '@/components/cards/CardCorner';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {StepQuestionComponent} from '@/components/headers/StepQuestionComponent';
import {ContentPinkLight, ContentRedRaduis, ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {listOf} from '@/core/forms/given';
import {askApplicationLists} from '@/core/lib/jobs/applicationLists';
import {finishedNumber, typedNumber} from '@/core/lib/text/numericAnswer';
import {GET_DEFAULT_WORK1} from '@/core/net/endpoints';
import {joinAnswers} from '@/core/net/joinAnswers';
import {GET} from '@/core/net/request';
import type {LifeApplication, LifeQuestionAnswers} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {ValueMap} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import type {FormRules} from '@/forms/fields/useFormScreen';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useWayToMissing} from '@/forms/fields/useWayToMissing';
import {Text} from '@/platform/Text';
import {form_questions_life} from './healthQuestions';
import {QuestionCard} from './QuestionCard';
import {isAnswered, isNumeric, missingField, unfinishedSlots, withSlot} from './questionAnswers';
import {StepLinks} from './StepLinks';
import {QuestionOBJ} from './sentAnswers';

/** The days, months and years from which dates are put together. The questions wait for both answers. */
async function askDates(): Promise<ResponseEnvelope<ValueMap>> {
  const [work, defaults] = await Promise.all([GET(GET_DEFAULT_WORK1()), askApplicationLists()]);
  const {data_day, data_month, data_year} = defaults.result ?? {};
  return joinAnswers([work, defaults], {data_day, data_month, data_year});
}

const rules: FormRules = {
  storedKey: 'value',
  keepsFormatting: true,
  onChange({ref, value, field}) {
    if (!isNumeric(field)) return undefined;
    const typed = typedNumber(String(value));
    return typed !== null && {[ref]: typed};
  },
  onLeave: (field, values) =>
    isNumeric(field) ? {[field.ref ?? '']: finishedNumber(values[field.ref ?? ''] ?? '')} : undefined,
  onNoOptions: ({label}) => openFlashMessage({type: 'warn', header: `กรุณาเลือก${label}จากรายการด้านบนก่อน`}),
};

interface QuestionnaireProps {
  item: LifeApplication;
  /** The list in `item` with the questions of this person. */
  list: 'questionList' | 'questionList_payer';
  onFinish: (answers: LifeQuestionAnswers) => unknown;
}

/** The form with the answers to all questions of a person. `step` is the number of the question that is shown. */
function useQuestionForm({item, list}: Pick<QuestionnaireProps, 'item' | 'list'>) {
  const [questions] = useState(() =>
    listOf(item[list]).flatMap((name) => form_questions_life.find(({desc}) => desc === name) ?? []),
  );
  // The answers are kept for a user who goes back to correct the application. Another payer starts with an empty form.
  const name = list === 'questionList' ? list : `${list} ${item.payer_name}`.trim();
  // After a corrected birthday there may be fewer questions than before.
  const settle = ({step}: ValueMap) => (step > questions.length ? {step: 1} : undefined);
  const form = useJobForm(name, item.quo_num, () => ({step: 1}), rules, settle);
  return {questions, form};
}

/** The health questions for one person, one on a page. */
export function Questionnaire({item, list, onFinish}: QuestionnaireProps) {
  const {questions, form} = useQuestionForm({item, list});
  const {values, set, getLatest} = form;
  const {step} = values;
  const {result, load, ...loading} = useLoad(askDates, {onLoaded: set});

  const question = questions.at(step - 1);
  const steps = questions.map((each) => ({fill: isAnswered(each, values)}));
  const firstUnanswered = steps.findIndex(({fill}) => !fill) + 1;
  const missing = question && missingField(question, values);
  const {page, places, ...way} = useWayToMissing({missing: missing && {entry: missing}});

  const goTo = (number: number) => {
    set({step: number});
    page.current?.scrollTo({y: 0, animated: false});
  };
  /** Scrolls to the first missing answer. If all fields on show are complete, another slot of the question isn't. */
  const showMissing = () => {
    const isFound = way.showMissing();
    if (!isFound && question) set(withSlot(question, unfinishedSlots(question, values)[0]));
  };
  const showFirstUnanswered = () => {
    if (firstUnanswered === step) showMissing();
    else goTo(firstUnanswered);
  };

  return (
    <ContentRedRaduis>
      <CardCorner style={styles.sheet}>
        <KeyboardComponent>
          <ContentScrollView ref={page} contentContainerStyle={styles.page}>
            <StepQuestionComponent step={step} limit={questions.length} data={steps} />
            {result ? (
              <>
                {question && <QuestionCard key={step} step={step} question={question} screen={form} places={places} />}
                {step === 1 && (
                  <ContentPinkLight>
                    <Text style={styles.note}>*กรุณาตอบคำถามอย่างตรงไปตรงมา เพื่อให้การเปิดกรมธรรม์สมบูรณ์มากที่สุด</Text>
                  </ContentPinkLight>
                )}
                <NextButton
                  isComplete={!firstUnanswered}
                  onNext={() => onFinish(QuestionOBJ(questions, getLatest()))}
                  showMissing={showFirstUnanswered}
                />
              </>
            ) : (
              <LoadState {...loading} onRetry={load} />
            )}
          </ContentScrollView>
          {result && (
            <StepLinks
              hasBefore={step > 1}
              hasNext={step < questions.length}
              isAnswered={steps[step - 1]?.fill}
              onMove={(by) => goTo(step + by)}
              showMissing={showMissing}
            />
          )}
        </KeyboardComponent>
      </CardCorner>
      <SelectForm {...form.sheet} />
    </ContentRedRaduis>
  );
}

const styles = StyleSheet.create({
  sheet: {overflow: 'hidden'},
  page: {gap: normalize(12)},
  note: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
});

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
  /** Which of its questions are asked. */
  list: 'questionList' | 'questionList_payer';
  onFinish: (answers: LifeQuestionAnswers) => unknown;
}

/** The health questions for one person, one on a page. */
export function Questionnaire({item, list, onFinish}: QuestionnaireProps) {
  const [questions] = useState(() =>
    listOf(item[list]).flatMap((name) => form_questions_life.find(({desc}) => desc === name) ?? []),
  );
  // Who goes back to correct the application finds the answers again. Another payer gives their own.
  const screen = useJobForm(
    list === 'questionList' ? list : `${list} ${item.payer_name}`.trim(),
    item.quo_num,
    () => ({step: 1}),
    rules,
    // Whoever has corrected the birthday may be asked less than before.
    ({step}) => (step > questions.length ? {step: 1} : undefined),
  );
  const {values, set, getLatest} = screen;
  const {step} = values;
  const {result, load, ...loading} = useLoad(askDates, {onLoaded: set});

  const question = questions.at(step - 1);
  const steps = questions.map((question) => ({fill: isAnswered(question, values)}));
  const unanswered = steps.findIndex(({fill}) => !fill) + 1;
  const missing = question && missingField(question, values);
  const {page, places, ...way} = useWayToMissing({missing: missing && {entry: missing}});
  const goTo = (next: number) => {
    set({step: next});
    page.current?.scrollTo({y: 0, animated: false});
  };
  const showMissing = () => {
    if (!way.showMissing() && question) set(withSlot(question, unfinishedSlots(question, values)[0]));
  };

  return (
    <ContentRedRaduis>
      <CardCorner style={styles.sheet}>
        <KeyboardComponent>
          <ContentScrollView ref={page} contentContainerStyle={styles.page}>
            <StepQuestionComponent step={step} limit={questions.length} data={steps} />
            {result ? (
              <>
                {question && <QuestionCard key={step} {...{step, question, screen, places}} />}
                {step === 1 && (
                  <ContentPinkLight>
                    <Text style={styles.note}>*กรุณาตอบคำถามอย่างตรงไปตรงมา เพื่อให้การเปิดกรมธรรม์สมบูรณ์มากที่สุด</Text>
                  </ContentPinkLight>
                )}
                <NextButton
                  isComplete={!unanswered}
                  onNext={() => onFinish(QuestionOBJ(questions, getLatest()))}
                  showMissing={() => (unanswered === step ? showMissing() : goTo(unanswered))}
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
      <SelectForm {...screen.sheet} />
    </ContentRedRaduis>
  );
}

const styles = StyleSheet.create({
  sheet: {overflow: 'hidden'},
  page: {gap: normalize(12)},
  note: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
});

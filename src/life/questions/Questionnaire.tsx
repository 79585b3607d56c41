import {useRef, useState} from 'react';
import {type ScrollView, StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {CardCorner} from '@/components/cards/CardCorner';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {StepQuestionComponent} from '@/components/headers/StepQuestionComponent';
import {ContentPinkLight, ContentRedRaduis, ContentScrollView, PADDING} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {listOf} from '@/core/forms/given';
import {finishedNumber, typedNumber} from '@/core/lib/text/numericAnswer';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import type {LifeQuestionAnswers} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {ValueMap} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {type FormRules, useFormScreen} from '@/forms/fields/useFormScreen';
import {Text} from '@/platform/Text';
import {form_questions_life} from './healthQuestions';
import {QuestionCard} from './QuestionCard';
import {isAnswered, isNumeric} from './questionAnswers';
import {StepLinks} from './StepLinks';
import {QuestionOBJ} from './sentAnswers';

/** The days, months and years from which dates are put together. The questions wait for both answers. */
async function askDates(): Promise<ResponseEnvelope<ValueMap>> {
  const [work, defaults] = await Promise.all([GET(GET_DEFAULT_WORK1()), GET<CovidDefaults>(GET_COVID_DEFAULT)]);
  if (!work.success || !defaults.success) return work.success ? defaults : work;
  const {data_day, data_month, data_year} = defaults.result;
  return {...defaults, result: {data_day, data_month, data_year}};
}

const rules: FormRules = {
  stores: 'value',
  asTyped: true,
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
  /** The names of the questions, in the order in which they are asked. */
  list?: readonly string[] | null;
  onFinish: (answers: LifeQuestionAnswers) => unknown;
}

/** The health questions for one person, one on a page. */
export function Questionnaire({list, onFinish}: QuestionnaireProps) {
  const [questions] = useState(() =>
    listOf(list).flatMap((name) => form_questions_life.find(({desc}) => desc === name) ?? []),
  );
  const [step, setStep] = useState(1);
  const screen = useFormScreen({}, rules);
  const {result, load, ...loading} = useLoad(askDates, {take: screen.set});
  const page = useRef<ScrollView>(null);
  const card = useRef<{showMissing(): void}>(null);

  const question = questions.at(step - 1);
  const steps = questions.map((question) => ({fill: isAnswered(question, screen.values)}));
  const unanswered = steps.findIndex(({fill}) => !fill) + 1;
  const goTo = (next: number) => {
    setStep(next);
    page.current?.scrollTo({y: 0, animated: false});
  };
  const showMissing = () => card.current?.showMissing();

  return (
    <ContentRedRaduis>
      <CardCorner style={styles.sheet}>
        <KeyboardComponent keyboardVerticalOffset={normalize(130)}>
          <ContentScrollView ref={page} contentContainerStyle={styles.page}>
            <StepQuestionComponent step={step} limit={questions.length} data={steps} />
            {result ? (
              <>
                {question && (
                  <QuestionCard
                    key={step}
                    ref={card}
                    reveal={(y) => page.current?.scrollTo({y: y - PADDING, animated: true})}
                    {...{step, question, screen}}
                  />
                )}
                {step === 1 && (
                  <ContentPinkLight>
                    <Text style={styles.note}>*กรุณาตอบคำถามอย่างตรงไปตรงมา เพื่อให้การเปิดกรมธรรม์สมบูรณ์มากที่สุด</Text>
                  </ContentPinkLight>
                )}
                <NextButton
                  isComplete={!unanswered}
                  onNext={() => onFinish(QuestionOBJ(questions, screen.newest()))}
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

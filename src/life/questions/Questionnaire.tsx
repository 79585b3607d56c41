/*
 * Walks one person through the health questions, a page at a time, and hands the collected answers
 * to the caller at the end. The questions, the form and the current step come from one hook, while
 * a separate load fetches the lists for the date dropdowns and passes them to the form. Until that
 * load has a result, a loading state takes the place of the question, and the links between
 * questions stay hidden. The final answers are read from the form at the moment of pressing, not
 * from the values of the last render.
 */
import {StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {CardCorner} from '@/components/cards/CardCorner';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {StepQuestionComponent} from '@/components/headers/StepQuestionComponent';
import {ContentPinkLight, ContentRedRaduis, ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {GET_COVID_DEFAULT, GET_DEFAULT_WORK1} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {joinResponses} from '@/core/net/joinResponses';
import type {LifeQuestionAnswers} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {ValueMap} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {Text} from '@/platform/Text';
import {QuestionCard} from './QuestionCard';
import {StepLinks} from './StepLinks';
import {QuestionOBJ} from './sentAnswers';
import {type QuestionnaireOptions, useQuestionnaire} from './useQuestionnaire';

/** Loads the option lists for days, months and years. */
async function fetchDateLists(): Promise<ResponseEnvelope<ValueMap>> {
  // Both requests run at the same time, and a rejection of either one rejects the whole load.
  const [work, defaults] = await Promise.all([getShared(GET_DEFAULT_WORK1()), getShared(GET_COVID_DEFAULT)]);
  // The three names must match the `data` names that the date dropdowns in healthQuestions.ts
  // refer to. A response without a result leaves all three undefined.
  const {data_day, data_month, data_year} = defaults.result ?? {};
  return joinResponses([work, defaults], {data_day, data_month, data_year});
}

const HonestyNote = () => (
  <ContentPinkLight>
    <Text style={styles.note}>*กรุณาตอบคำถามอย่างตรงไปตรงมา เพื่อให้การเปิดกรมธรรม์สมบูรณ์มากที่สุด</Text>
  </ContentPinkLight>
);

interface QuestionnaireProps extends QuestionnaireOptions {
  onFinish: (answers: LifeQuestionAnswers) => unknown;
}

/** The health questions for one person, one per page. */
export function Questionnaire({onFinish, ...options}: QuestionnaireProps) {
  // The rest pattern builds a new `options` object on each render, so its identity can't be used
  // to detect a change.
  const questionnaire = useQuestionnaire(options);
  const {questions, question, answered, form, scrollView, partViews, goTo, showMissing} = questionnaire;
  // Steps count from 1, but `answered` counts from 0. With 5 questions, step 5 reads `answered[4]`
  // and has no next question.
  const {step} = form.values;
  const {result, load, ...loading} = useLoad(fetchDateLists, {onLoaded: form.set});

  return (
    <ContentRedRaduis>
      <CardCorner style={styles.sheet}>
        <KeyboardComponent>
          <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
            <StepQuestionComponent step={step} limit={questions.length} data={answered.map((fill) => ({fill}))} />
            {result ? (
              <>
                {question && (
                  <QuestionCard key={step} step={step} question={question} screen={form} partViews={partViews} />
                )}
                {step === 1 && <HonestyNote />}
                <NextButton
                  isComplete={questionnaire.isComplete}
                  onNext={() => onFinish(QuestionOBJ(questions, form.getLatest()))}
                  showMissing={questionnaire.showFirstUnanswered}
                />
              </>
            ) : (
              <LoadState {...loading} onRetry={load} />
            )}
          </ContentScrollView>
          {result && (
            <StepLinks
              hasPrevious={step > 1}
              hasNext={step < questions.length}
              isAnswered={answered[step - 1]}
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

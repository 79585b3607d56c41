/*
 * Shows the first step of a paid job: two summary cards, the form from the server and the button
 * to the second step. `serverFormScreen` binds a `JobLine` to the screen, and `useJobAnswers`
 * supplies the values, the state of the form and the loading state. Until there is a form,
 * `LoadState` takes its place and offers a retry.
 */
import {StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {getParams, route} from '@/core/navigation/navigate';
import type {PaidQuotation} from '@/core/navigation/routes';
import {normalize} from '@/core/scaling';
import {AccorCustomerNonMotor} from '@/dialogs/cards/jobs/AccorCustomerNonMotor';
import {AccorPaymentNon} from '@/dialogs/cards/payment/AccorPayment';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {showWhyNotReady} from '@/forms/fields/useServerForm';
import {SectionForm} from '@/kit/forms/SectionForm';
import type {JobLine} from './jobLine';
import {secondStepParams} from './secondStepParams';
import {useJobAnswers} from './useJobAnswers';

/**
 * `ref` is also the key under which the confirmation is stored among the answers, so it is
 * restored and passed on like a field.
 */
const confirmation = {
  ref: 'confirm_nonmotor',
  label: 'ข้าพเจ้า ยืนยันว่าข้าพเจ้าสุขภาพแข็งแรง ไม่มีส่วนใดพิการหรือโรคร้ายแรงใดๆ และข้อมูลข้างต้นทั้งหมดคือความจริง',
};

interface JobFormProps {
  line: JobLine;
  job: PaidQuotation;
}

function JobForm({line, job}: JobFormProps) {
  const {item, flow, state} = job;
  const answers = useJobAnswers(line, job);
  const {values, form, isReady, hasChanged, loading} = answers;
  const {scrollView, partViews, ...scrolling} = useScrollToMissing(answers);
  const isConfirmed = !line.needsConfirmation || !!values.confirm_nonmotor;
  // Missing fields come first, as the user can be taken to them. If the fields are ready, only the
  // confirmation can be missing. Otherwise the reason depends on `hasChanged`, for example when a
  // prefilled form hasn't been edited.
  const showMissing = () => {
    if (scrolling.showMissing()) return;
    if (isReady) openFlashMessage({type: 'warn', header: 'กรุณายืนยันข้อมูลในช่องด้านบน'});
    else showWhyNotReady(hasChanged);
  };

  // Reads the answers when the button is pressed instead of using those of the last render.
  const openSecondStep = () =>
    route('Work2Non', secondStepParams(line, job, answers.getLatest(), answers.getShownAnswers()));

  // The form is chosen by `values.form` and not by the loading state, so it stays visible while a
  // reload runs or after one fails.
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        <AccorCustomerNonMotor
          item={state}
          flow={flow}
          type_insure={line.shouldShowType ? item.type_insure : undefined}
          value={[]}
        />
        <AccorPaymentNon item={state} value={[]} />
        {values.form ? (
          <>
            <SectionForm {...form} partViews={partViews} />
            {line.needsConfirmation && (
              <CardForm>
                <CheckboxCustom item={confirmation} value={values.confirm_nonmotor} onChangeText={form.onChangeText} />
              </CardForm>
            )}
            <NextButton isComplete={isReady && isConfirmed} onNext={openSecondStep} showMissing={showMissing} />
          </>
        ) : (
          <LoadState {...loading} onRetry={loading.load} />
        )}
      </ContentScrollView>
    </KeyboardComponent>
  );
}

/** Creates the screen for the first step of a paid job whose application form comes from the server. */
export const serverFormScreen = (line: JobLine) =>
  screenWrapper()((props: ScreenProps) => <JobForm line={line} job={getParams<'Work1Health'>(props)} />);

const styles = StyleSheet.create({page: {gap: normalize(12)}});

/*
 * Collects a customer's details with an insurer and a plan of interest, and sends them as one
 * request. Insurers and date options are loaded together first and stored among the answers, next
 * to what the user enters. Picking another insurer clears the plan through `foaPatch`, and
 * `useInsurerPlans` then supplies that insurer's plans, the first of which is preselected. What is
 * still missing is worked out again on each render and decides whether the request can be sent.
 */
import {StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, Touchable} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {FormPage} from '@/components/screen/FormPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {findMissingAnswer} from '@/core/forms/missing';
import {GET_COVID_DEFAULT} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FieldOption} from '@/core/types/form';
import {FormFields} from '@/forms/fields/FormFields';
import {type FieldChange, useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {form_foa_life} from '@/forms/life/keyedPlan';
import {trackPartView} from '@/kit/base/partViews';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {acceptsTypedText} from './acceptsTypedText';
import {fetchWithInsurers} from './fetchWithInsurers';
import {useInsurerPlans} from './useInsurerPlans';
import {useSendFoaRequest} from './useSendFoaRequest';

/**
 * Code that reads a list has to allow for `null`, as the preselection of a plan does with
 * `main?.[0]`.
 */
type OptionList = readonly FieldOption[] | null;

/** The answers that depend on each other, and the option lists of the form. The other answers are only sent. */
interface FoaAnswers {
  /** Name of the insurer. */
  company: string;
  /**
   * The plan of interest. Filled with the label of the first plan when an insurer's plans arrive,
   * and emptied when another insurer is picked.
   */
  planpackage: string;
  /** The user's code. */
  id_cus: string | null;
  /**
   * The plans of the current insurer, empty until they are loaded.
   */
  plan_list: OptionList;
  /**
   * This list and the date lists are optional because they are added only when the first load
   * succeeds.
   */
  companyList?: OptionList;
  data_day?: OptionList;
  data_month?: OptionList;
  data_year?: OptionList;
}

/**
 * The list and the chosen plan are cleared together, so that a plan of the previous insurer can be
 * neither picked nor sent with the new one.
 */
const emptyPlanAnswers = {plan_list: [], planpackage: ''};

/**
 * A function, so that the user's code is read when the screen opens and not when the module is
 * loaded.
 */
const initialAnswers = (): FoaAnswers => ({...emptyPlanAnswers, company: '', id_cus: sessionStore.cuscode});

/** Returns the answers to store together with a new answer, or `false` to reject the new answer. */
function foaPatch(change: FieldChange, values: FoaAnswers) {
  if (!acceptsTypedText(change)) return false;
  // Going from one insurer to another clears the plan. Picking the current insurer again returns
  // `undefined`, which accepts the answer and leaves the chosen plan alone.
  return change.ref === 'company' && change.value !== values.company ? emptyPlanAnswers : undefined;
}

/**
 * Serves as the title of the card and as its key: the card is tracked under this name, and a
 * missing answer refers to it, so both have to use the same value for scrolling to work.
 */
const CARD = 'กรอกข้อมูล';
const phoneFields = form_foa_life.filter(({ref}) => ref === 'tel');

/** Returns the first missing answer, starting with the phone number, which the staff need in order to respond. */
function missingInRequest(values: FoaAnswers) {
  // The phone number is in this list twice, first on its own and again at its usual place in the
  // form. That does no harm: once it is complete, it is passed over both times, and the next gap
  // in form order is reported.
  const missing = findMissingAnswer([...phoneFields, ...form_foa_life], values);
  return missing && {card: CARD, ...missing};
}

const MissingNotice = ({onPress}: {onPress: () => void}) => (
  <Touchable onPress={onPress} style={styles.missing}>
    <Text style={styles.text}> กรุณากรอกข้อมูลให้ครบถ้วน </Text>
    <Glyph set="Ionicons" name="eye" size={normalize(20)} color={color.red_main} />
  </Touchable>
);

/** The screen on which the user asks the staff for a life insurance offer on behalf of a customer. */
const LifeFoAScene = (props: ScreenProps) => {
  const answers = useAnswers(initialAnswers);
  const {values, set} = answers;
  // The insurers come as records, so they are turned into options whose label and value are both
  // the company name. That name is also what `foaPatch` compares and what the plans are requested
  // for.
  const {result, load, ...loading} = useLoad(() => fetchWithInsurers(getShared(GET_COVID_DEFAULT)), {
    onLoaded: ({insurers, data: {data_day, data_month, data_year}}) =>
      set({
        companyList: insurers.map(({company}) => ({label: company, value: company})),
        data_day,
        data_month,
        data_year,
      }),
  });
  // Preselects the first plan, so the user only has to act to choose a different one. Without a
  // list or with an empty one, `planpackage` becomes empty and no plan of another insurer remains.
  const plans = useInsurerPlans(values.company, ({main}) =>
    set({plan_list: main, planpackage: main?.[0]?.label ?? ''}),
  );
  const form = useFormFields(answers, {
    storedKey: 'value',
    keepsFormatting: true,
    onChange: foaPatch,
    // The message is requested when the user meets the empty list, so it can reflect how loading
    // the plans stands at that moment.
    onNoOptions: () => props.openFlashMessage({type: 'warn', header: plans.getEmptyMessage()}),
  });
  const send = useSendFoaRequest(props, form);

  // One result drives the notice, the state of the button and the place to scroll to, so these
  // can't disagree. The notice and the button share `showMissing`, which leads the user to the
  // gap.
  const missing = missingInRequest(values);
  const {scrollView, partViews, showMissing} = useScrollToMissing({missing});
  return (
    <>
      <FormPage ref={scrollView}>
        {result ? (
          <>
            <CardForm {...trackPartView(partViews, CARD)}>
              <HeadLine title={CARD} />
              <FormFields form={form_foa_life} screen={form} partViews={partViews} />
            </CardForm>
            {plans.notice}
            {missing && <MissingNotice onPress={showMissing} />}
            <NextButton title="ยืนยัน" isComplete={!missing} onNext={send} showMissing={showMissing} />
          </>
        ) : (
          <LoadState {...loading} onRetry={load} />
        )}
      </FormPage>
      <SelectForm {...form.sheet} />
    </>
  );
};

export default screenWrapper()(LifeFoAScene);

const styles = StyleSheet.create({
  missing: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.red_main,
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.red_light,
  },
  text: {...fontStyle.Medium18, color: color.red_main},
});

/*
 * Lets the user pick an insurer and fill in one of its plans, the riders and the insured person.
 * All answers and option lists share one store: loading the insurers sets `company`, which makes
 * the plans load, and these are written back into the store. The cards are derived from the
 * answers on every render, so a new answer can add or remove cards. Confirming hands the form to
 * the save hook.
 */
import {useRef} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {LoadState} from '@/components/lists/LoadState';
import {FormPage} from '@/components/screen/FormPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useOnMount} from '@/components/screen/useOnMount';
import {data_gender} from '@/constants/options';
import {toList} from '@/core/forms/given';
import {animationSlide} from '@/core/lib/animationSlide';
import {GET_DEFAULT_WORK1} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {sessionStore} from '@/core/session/sessionStore';
import {FormCards} from '@/forms/fields/FormCards';
import {filterPersonTitles} from '@/forms/fields/holderTypes';
import {useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import {allowedPayPeriods, data_pay_period_key} from '@/forms/life/payPeriods';
import {resetSavedPlans} from '../application/savedPlans';
import {fetchWithInsurers} from './fetchWithInsurers';
import {InsurerGrid} from './InsurerGrid';
import {
  emptyPlanAnswers,
  type ManualPlanAnswers,
  manualPlanCards,
  manualPlanPatch,
  NO_RIDER_OPTION,
} from './manualPlanRules';
import {useInsurerPlans} from './useInsurerPlans';
import {useSaveManualPlan} from './useSaveManualPlan';

/**
 * Kept apart from the plan's answers, so that selecting another insurer doesn't clear the person.
 */
const emptyInsuredAnswers = {title: '', name: '', lastname: '', tel: '', age: '', sex: ''};

/**
 * A function, so that the pay periods follow the session at the time the screen opens.
 */
const initialAnswers = (): ManualPlanAnswers => ({
  ...emptyPlanAnswers,
  ...emptyInsuredAnswers,
  company: '',
  gender_data: data_gender,
  data_pay_period_key: allowedPayPeriods(sessionStore, data_pay_period_key),
});

/** The screen on which the user manually enters a life plan that isn't offered as a package. */
const LifeKeyScene = (props: ScreenProps) => {
  useOnMount(resetSavedPlans);
  const scrollView = useRef<ScrollViewInstance>(null);
  const answers = useAnswers(initialAnswers);
  const {values, set} = answers;
  const {company} = values;

  const {result, load, ...loading} = useLoad(() => fetchWithInsurers(getShared(GET_DEFAULT_WORK1())), {
    onLoaded: ({insurers, data}) =>
      set({company: insurers[0]?.company ?? '', data_title: filterPersonTitles(data?.data_title)}),
  });
  // The option to remove a rider is added only if there are riders. Otherwise the list stays
  // empty, and the user gets the message from `getEmptyMessage`.
  const plans = useInsurerPlans(company, (loadedPlans) => {
    const riders = toList(loadedPlans.additional);
    set({...loadedPlans, additional: riders.length ? [NO_RIDER_OPTION, ...riders] : riders});
  });
  // Answers hold the `value` of an option. The option without a rider therefore stores '', which
  // `manualPlanPatch` takes as a removal.
  const form = useFormFields(answers, {
    storedKey: 'value',
    onChange: manualPlanPatch,
    onNoOptions: () => props.openFlashMessage({type: 'warn', header: plans.getEmptyMessage()}),
  });
  const save = useSaveManualPlan(props, form);

  const selectInsurer = (selected: string) => {
    // Without this check, pressing the current insurer again would wipe the plan.
    if (selected === company) return;
    animationSlide();
    // Also empties the option lists, so the previous insurer's plans can't be picked while the new
    // ones load.
    set({...emptyPlanAnswers, company: selected});
  };

  return (
    <FormPage ref={scrollView} type_ins="ประกันชีวิต" header="ประกันชีวิต">
      {result?.insurers.length ? (
        <>
          <InsurerGrid
            insurers={result.insurers}
            selected={company}
            onSelect={selectInsurer}
            columns={4}
            dimmedOpacity={0.5}
          />
          {plans.notice}
          <FormCards cards={manualPlanCards(values)} screen={form} scrollView={scrollView} title="ยืนยัน" onNext={save} />
        </>
      ) : (
        <LoadState {...loading} onRetry={load}>
          <EmptyComponent label="ไม่พบบริษัทประกัน" />
        </LoadState>
      )}
    </FormPage>
  );
};

export default screenWrapper()(LifeKeyScene);

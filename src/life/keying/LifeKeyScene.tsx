import {useRef} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {LoadState} from '@/components/lists/LoadState';
import {FormPage} from '@/components/screen/FormPage';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useOnMount} from '@/components/screen/useOnMount';
import {useRequest} from '@/components/screen/useRequest';
import {data_gender} from '@/constants/options';
import {delay} from '@/core/clock';
import {listOf} from '@/core/forms/given';
import {animationSlide} from '@/core/lib/animationSlide';
import {lifeHeaders} from '@/core/lib/life/lifeSale';
import {isTitleOf} from '@/core/lib/life/sex';
import {route} from '@/core/navigation/navigate';
import {GET_DEFAULT_WORK1} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {ValueMap} from '@/core/types/form';
import {FormCards} from '@/forms/fields/FormCards';
import {titlesOfPersons} from '@/forms/fields/holderKinds';
import {type FormScreen, useFormScreen} from '@/forms/fields/useFormScreen';
import {data_pay_period_key, periodsFor} from '@/forms/life/payPeriods';
import {beginPlan} from '../application/keepApplication';
import {usePaidPlan} from '../application/usePaidPlan';
import {askWithInsurers} from './askWithInsurers';
import {InsurerGrid} from './InsurerGrid';
import {keyCards, keyPlan, NO_RIDER, noPlan, withoutRider} from './keyPlan';
import {takesNumber} from './takesNumber';
import {useOffer} from './useOffer';
import {useSaveKeyedPlan} from './useSaveKeyedPlan';

const start = () => ({
  ...noPlan,
  company: '',
  gender_data: data_gender,
  data_pay_period_key: periodsFor(sessionStore, data_pay_period_key),
});

/** Types in a life plan that is none of the packages, and goes on to its application. */
const LifeKeyScene = (props: ScreenProps) => {
  const page = useRef<ScrollViewInstance>(null);
  const request = useRequest(props);
  const {result, load, ...loading} = useLoad(() => askWithInsurers(GET(GET_DEFAULT_WORK1())), {
    onLoaded: ({insurers, more}) =>
      screen.set({company: insurers[0]?.company ?? '', data_title: titlesOfPersons(more?.data_title)}),
  });

  const screen: FormScreen = useFormScreen(start, {
    storedKey: 'value',
    onChange(change, answers) {
      const rider = /^add_name_package_(\d)$/.exec(change.ref);
      if (rider && !change.value) return withoutRider(answers, Number(rider[1]));
      // Another title may be that of another person.
      const {age, sex}: ValueMap = answers;
      if (change.ref === 'title' && !isTitleOf(change.value, sex, age ? Number(age) : undefined))
        return {age: '', sex: ''};
      return takesNumber(change) ? undefined : false;
    },
    onNoOptions: () => props.openFlashMessage({type: 'warn', header: offer.whyEmpty()}),
  });
  const {values, getLatest} = screen;
  const {company} = values;
  const offer = useOffer(company, (sold) => {
    const riders = listOf(sold.additional);
    screen.set({...sold, additional: riders.length ? [NO_RIDER, ...riders] : riders});
  });
  const choose = (next: string) => {
    if (next === company) return;
    animationSlide();
    screen.set({...noPlan, company: next});
  };

  useOnMount(beginPlan);
  const unlessPaid = usePaidPlan(props);
  const savePlan = useSaveKeyedPlan();
  const save = () =>
    unlessPaid(() =>
      request(
        async () => {
          await delay();
          return savePlan(keyPlan(getLatest()));
        },
        (item) => {
          screen.markSent();
          route('LifePersonalInfoScene', {header: lifeHeaders.LifePersonalInfoScene, item});
        },
      ),
    );

  return (
    <FormPage ref={page} type_ins="ประกันชีวิต" header="ประกันชีวิต">
      {result?.insurers.length ? (
        <>
          <InsurerGrid insurers={result.insurers} chosen={company} onChoose={choose} columns={4} dimmed={0.5} />
          {offer.notice}
          <FormCards cards={keyCards(values)} screen={screen} page={page} title="ยืนยัน" onNext={save} />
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

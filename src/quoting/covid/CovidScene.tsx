import {useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useOnMount} from '@/components/screen/useOnMount';
import {toList} from '@/core/forms/given';
import {isSubmittedStatus} from '@/core/lib/jobs/status';
import {getParams} from '@/core/navigation/navigate';
import {GET_COVID_DEFAULT, GET_COVID_PLAN, GET_DETAIL_PLAN_COVID} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import type {CovidPlan, SavedCovidSale} from '@/core/records/covid';
import {normalize} from '@/core/scaling';
import {forgetSubmission, getOrCreateBegunJob} from '@/core/session/begunJob';
import type {ResponseEnvelope} from '@/core/types/records';
import {CovidSale} from './CovidSale';
import {COVID, type LoadedSale} from './covidForm';

/** Fetches a saved sale with its plan. */
async function fetchSavedSale(quo_num: string) {
  const response: ResponseEnvelope<SavedCovidSale | undefined> = await GET(GET_DETAIL_PLAN_COVID(quo_num));
  const saved = response.result;
  // The plan's values override the sale's, whose `amount` is the premium before VAT.
  const plans: CovidPlan[] = toList(saved?.package).map((plan) => ({...saved, ...plan}));
  return {...response, result: {plans, saved}};
}

/** Fetches the plans for a new sale. */
async function fetchPlans() {
  const response = await GET(GET_COVID_PLAN);
  return {...response, result: {plans: toList(response.result), saved: undefined}};
}

/** Fetches a saved sale, or the plans for a new one, together with the option lists of the application form. */
async function fetchSale(quo_num = ''): Promise<ResponseEnvelope<LoadedSale>> {
  const wasSent = getOrCreateBegunJob(quo_num).submission.isSent;
  const [sale, defaults] = await Promise.all([
    quo_num ? fetchSavedSale(quo_num) : fetchPlans(),
    getShared(GET_COVID_DEFAULT),
  ]);
  const {plans, saved} = sale.result;
  // If an order was sent but isn't marked as submitted, the staff have returned it, and the user can send it again.
  if (wasSent && saved && !isSubmittedStatus(saved.status)) forgetSubmission(quo_num);

  const failure = [sale, defaults].find(({success}) => !success);
  const hasPlan = plans.length > 0;
  const hasAddresses = toList(defaults.result?.address).length > 0;
  return {
    // A new sale without plans isn't a failure: the screen then shows an empty state.
    success: !failure && hasAddresses && (hasPlan || !quo_num),
    message: failure?.message ?? (hasPlan ? '' : 'ไม่พบข้อมูลแผนประกัน'),
    result: {defaults: defaults.result ?? {}, plans, saved},
  };
}

/** The sale of COVID or vaccine allergy cover on one page, from selecting a plan to ordering the policy. */
const CovidScene = (props: ScreenProps) => {
  const {item, header} = getParams<'CovidScene'>(props);
  const quo_num = item?.quo_num;
  const {result, isLoading, hasFailed, message, load} = useLoad(() => fetchSale(quo_num), {subject: quo_num});
  // Sets the default title if the screen was opened without one.
  useOnMount(() => {
    if (!header) props.navigation.setParams({header: COVID});
  });
  const scrollView = useRef<ScrollViewInstance>(null);
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        {result ? (
          <CovidSale key={quo_num} {...props} sale={result} scrollView={scrollView} />
        ) : (
          <LoadState isLoading={isLoading} hasFailed={hasFailed} message={message} onRetry={load} />
        )}
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(CovidScene);

const styles = StyleSheet.create({page: {gap: normalize(12)}});

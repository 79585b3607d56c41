import {useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {ContentScrollView, PADDING} from '@/components/layout';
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
import {forgetSubmission, getBegunJob} from '@/core/session/begunJob';
import type {ResponseEnvelope} from '@/core/types/records';
import {CovidSale} from './CovidSale';
import {COVID, type LoadedSale} from './covidForm';

/** Fetches the available plans, or a saved sale with its plan, and the option lists of the application form. */
async function fetchSale(quo_num = ''): Promise<ResponseEnvelope<LoadedSale>> {
  const wasSent = getBegunJob(quo_num).submission.isSent;
  const [offer, defaults] = await Promise.all([
    quo_num ? GET(GET_DETAIL_PLAN_COVID(quo_num)) : GET(GET_COVID_PLAN),
    getShared(GET_COVID_DEFAULT),
  ]);
  const failure = [offer, defaults].find(({success}) => !success);
  const saved = quo_num ? (offer.result as SavedCovidSale | undefined) : undefined;
  // The staff have sent the order back before its cover note was created, so it has to be submitted again.
  if (wasSent && saved && !isSubmittedStatus(saved.status)) forgetSubmission(quo_num);
  // The plan overrides the values of the application, which are older and use some keys, such as `amount`, for other
  // sums.
  const plans = saved
    ? toList(saved.package).map((plan) => ({...saved, ...plan}))
    : toList(offer.result as readonly CovidPlan[] | undefined);
  const isComplete = !failure && toList(defaults.result?.address).length > 0 && (!quo_num || plans.length > 0);
  return {
    success: isComplete,
    message: failure?.message ?? (plans.length ? '' : 'ไม่พบข้อมูลแผนประกัน'),
    result: {defaults: defaults.result ?? {}, plans, saved},
  };
}

/** The sale of COVID or vaccine allergy cover on one page, from selecting a plan to ordering the policy. */
const CovidScene = (props: ScreenProps) => {
  const {item, header} = getParams<'CovidScene'>(props);
  const quo_num = item?.quo_num;
  const {result, isLoading, hasFailed, message, load} = useLoad(() => fetchSale(quo_num), {subject: quo_num});
  // Notifications open the screen without a title.
  useOnMount(() => {
    if (!header) props.navigation.setParams({header: COVID});
  });
  const page = useRef<ScrollViewInstance>(null);
  return (
    <KeyboardComponent>
      <ContentScrollView ref={page} contentContainerStyle={styles.page}>
        {result ? (
          <CovidSale
            key={quo_num}
            {...props}
            sale={result}
            scrollTo={(y) => page.current?.scrollTo({y: y - PADDING})}
          />
        ) : (
          <LoadState isLoading={isLoading} hasFailed={hasFailed} message={message} onRetry={load} />
        )}
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(CovidScene);

const styles = StyleSheet.create({page: {gap: normalize(12), paddingBottom: normalize(40)}});

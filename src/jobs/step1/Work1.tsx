import {useMemo, useRef} from 'react';
import {type ScrollView, StyleSheet} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {ContentScrollView, PADDING} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {listOf} from '@/core/forms/given';
import {getParams} from '@/core/navigation/navigate';
import {GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {PostalRecord} from '@/core/records/job';
import {normalize} from '@/core/scaling';
import {AccorCustomer} from '@/dialogs/cards/jobs/AccorCustomer';
import {AccorPayment} from '@/dialogs/cards/payment/AccorPayment';
import {JobForm} from './JobForm';
import type {JobLists} from './motorJob';
import {driversOf} from './namedDrivers';

const closed: readonly number[] = [];

/** What the server knows of a job, and what its form chooses from. Without titles and places it can't be filled in. */
async function askForJob(quo_num: string) {
  const [job, defaults] = await Promise.all([GET(GET_DETAIL_WORK(quo_num)), GET<JobLists>(GET_DEFAULT_WORK1())]);
  const {arr_address, ...detail} = job.result ?? {};
  const table = listOf<PostalRecord>(arr_address);
  const lists = defaults.result ?? {};
  const isWhole = job.success && defaults.success && table.length > 0 && listOf(lists.data_title).length > 0;
  return {...job, success: isWhole, result: {detail, table, lists}};
}

/** The first step of a paid motor job: who holds the policy, where it goes, who drives, and which car it is. */
const Work1 = (props: ScreenProps) => {
  const {item, state, flow, drivers} = getParams<'Work1'>(props);
  const {result, load, isLoading, hasFailed} = useLoad(() => askForJob(item.quo_num), {about: item.quo_num});
  const job = useMemo(
    () => result && {...result, record: state, drivers: driversOf(drivers)},
    [result, state, drivers],
  );

  const page = useRef<ScrollView>(null);
  const reveal = (y: number) => page.current?.scrollTo({y: y - PADDING, animated: true});

  return (
    <KeyboardComponent keyboardVerticalOffset={normalize(145)}>
      <ContentScrollView ref={page} contentContainerStyle={styles.page}>
        <AccorCustomer item={state} value={closed} />
        <AccorPayment item={state} value={closed} />
        {job ? (
          <JobForm key={item.quo_num} {...props} job={job} item={item} flow={flow} reveal={reveal} />
        ) : (
          <LoadState isLoading={isLoading} hasFailed={hasFailed} onRetry={load} />
        )}
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(Work1);

const styles = StyleSheet.create({page: {gap: normalize(12), paddingBottom: normalize(40)}});

import {type ReactNode, type RefObject, useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {useLoad} from '@/components/screen/useLoad';
import {toList} from '@/core/forms/given';
import {GET_DEFAULT_WORK1, GET_DETAIL_WORK} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import type {PostalRecord} from '@/core/records/job';
import {normalize} from '@/core/scaling';
import type {ResponseEnvelope} from '@/core/types/records';
import {joinJobResponses, type LoadedJob} from './policyHolder';

/** Fetches the server's data on a paid job, and the option lists of its form. */
async function fetchPaidJob(quo_num: string) {
  const [job, defaults] = await Promise.all([GET(GET_DETAIL_WORK(quo_num)), getShared(GET_DEFAULT_WORK1())]);
  const {arr_address, ...detail} = job.result ?? {};
  return joinJobResponses([job, defaults], {
    detail,
    table: toList<PostalRecord>(arr_address),
    lists: defaults.result ?? {},
  });
}

interface JobPageProps {
  quo_num: string;
  /** Fetches the job. Default: `fetchPaidJob`. */
  fetchJob?: (quo_num: string) => Promise<ResponseEnvelope<LoadedJob>>;
  /** Cards about what was sold and paid. Rendered above the form. */
  cards?: ReactNode;
  /** Renders the form. `scrollView` is the ref of the scroll view around it. */
  children: (job: LoadedJob, scrollView: RefObject<ScrollViewInstance | null>) => ReactNode;
}

/** A page that loads a job and displays its form. */
export function JobPage({quo_num, fetchJob = fetchPaidJob, cards, children}: JobPageProps) {
  const {result, load, isLoading, hasFailed, message} = useLoad(() => fetchJob(quo_num));
  const scrollView = useRef<ScrollViewInstance>(null);
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        {cards}
        {result ? (
          children(result, scrollView)
        ) : (
          <LoadState isLoading={isLoading} hasFailed={hasFailed} message={message} onRetry={load} />
        )}
      </ContentScrollView>
    </KeyboardComponent>
  );
}

const styles = StyleSheet.create({page: {gap: normalize(12)}});

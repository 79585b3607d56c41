import {StyleSheet} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {AccorEndorse} from '@/dialogs/cards/followup/AccorEndorse';
import {AccorTimeline} from '@/dialogs/cards/jobs/AccorTimeline';
import {JobCards} from '@/dialogs/cards/jobs/JobCards';
import {AccorCommission} from '@/dialogs/cards/sales/AccorCommission';
import {withoutTrackingFields} from './jobRecord';
import {PastPayment} from './PastPayment';
import {usePastJob} from './useTrackedJob';

/** A job from the customer history: all known details, the commission and the payment. */
const CustomerInfo = (props: ScreenProps) => {
  const {item} = getParams<'CustomerInfo'>(props);
  const {job, responses, isLoading, hasFailed, message, load} = usePastJob(item);
  const {timeline, endorse} = job;

  if (!responses)
    return (
      <ContentScrollView>
        <LoadState isLoading={isLoading} hasFailed={hasFailed} message={message} onRetry={load} />
      </ContentScrollView>
    );
  return (
    <ContentScrollView>
      {hasFailed && <LoadNotice onRetry={load} message={message} style={styles.notice} />}
      <JobCards item={job} />
      {/* The cards for commission and payment need the data in `history`. */}
      {responses.history && <AccorCommission item={job} value={[]} />}
      {!!timeline?.length && <AccorTimeline item={timeline} state={withoutTrackingFields(job)} value={[]} />}
      {responses.history && <PastPayment job={job} />}
      {endorse.length > 0 && <AccorEndorse item={endorse} value={[]} />}
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(CustomerInfo);

const styles = StyleSheet.create({notice: {marginBottom: normalize(12)}});

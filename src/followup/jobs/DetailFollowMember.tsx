import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {CardFollow} from './CardFollow';
import {TrackedJobPage} from './TrackedJobPage';
import {useTrackedJob} from './useTrackedJob';

/** The tracking screen of a member's own job. */
const DetailFollowMember = (props: ScreenProps) => {
  const trackedJob = useTrackedJob(getParams<'DetailFollowMember'>(props).item);
  const {job} = trackedJob;
  return (
    <TrackedJobPage
      trackedJob={trackedJob}
      screen={props}
      cards={<CardFollow item={job} flow={job.type_insure ?? ''} />}
      couponTitle="ดูคูปองติดฟิล์ม"
    />
  );
};

export default screenWrapper()(DetailFollowMember);

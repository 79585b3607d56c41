import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams, route} from '@/core/navigation/navigate';
import {AccorEndorse} from '@/dialogs/cards/followup/AccorEndorse';
import {JobCards} from '@/dialogs/cards/jobs/JobCards';
import {TrackedJobPage} from './TrackedJobPage';
import {useTrackedJob} from './useTrackedJob';

/** The tracking screen of a submitted job. Members have their own, `DetailFollowMember`. */
const DetailFollow = (props: ScreenProps) => {
  const {item} = getParams<'DetailFollow'>(props);
  const trackedJob = useTrackedJob(item);
  const {job} = trackedJob;
  // Only these fields of `follow` are up to date. The others come from the list of submitted jobs, and may be outdated.
  const {name, tel, number_car} = job.follow;
  const isMotor = job.type_insure === 'ประกันรถ';
  const edit = () => route(isMotor ? 'EditDetail' : 'EditDetailNon', {quo_num: item.quo_num});

  return (
    <TrackedJobPage
      trackedJob={trackedJob}
      screen={props}
      cards={<JobCards item={job} customer={{name, tel, number_car}} value={[]} />}
      couponTitle="ส่งคูปองติดฟิล์ม"
      onEdit={job.status === 'verify' ? edit : undefined}
    >
      {job.endorse.length > 0 && <AccorEndorse item={job.endorse} value={item.open ? [0] : []} />}
    </TrackedJobPage>
  );
};

export default screenWrapper()(DetailFollow);

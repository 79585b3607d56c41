import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {CardFollow} from './CardFollow';
import {FollowPage} from './FollowPage';
import {useFollowedJob} from './useFollowedJob';

/** A member's own order on its way to the policy. */
const DetailFollowMember = (props: ScreenProps) => {
  const followed = useFollowedJob(getParams<'DetailFollowMember'>(props).item);
  const {job} = followed;
  return (
    <FollowPage
      followed={followed}
      screen={props}
      cards={<CardFollow item={job} flow={job.type_insure} />}
      couponTitle="ดูคูปองติดฟิล์ม"
    />
  );
};

export default screenWrapper()(DetailFollowMember);

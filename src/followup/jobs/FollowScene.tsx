import {useEffect, useEffectEvent} from 'react';
import {JobPages} from '@/components/lists/JobPages';
import {useJobPages} from '@/components/lists/useJobPages';
import {RenderFollow} from '@/components/rows/RenderFollow';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnReturn} from '@/components/screen/useOnReturn';
import {onJobCorrected} from '@/core/lib/jobs/corrections';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_FOLLOW_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';

/** The list of submitted jobs. Selecting a job opens its tracking screen. */
const FollowScene = (props: ScreenProps) => {
  const {flow: type} = getParams<'FollowScene'>(props);
  const jobs = useJobPages((query) => POST(GET_FOLLOW_ALL, query), {type, inCapitals: true, delayMs: 500});
  useOnReturn(jobs.refresh);
  // Also refreshes the list when the server has saved a correction, which may be after the user has returned.
  const handleCorrection = useEffectEvent(jobs.refresh);
  useEffect(() => onJobCorrected(handleCorrection), []);
  const detail = sessionStore.isMember ? 'DetailFollowMember' : 'DetailFollow';
  return (
    <JobPages
      jobs={jobs}
      renderRow={(item) => <RenderFollow item={item} onPress={() => route(detail, {item})} />}
      emptyLabel="ไม่มีรายการติดตามสถานะ"
    />
  );
};

export default screenWrapper()(FollowScene);

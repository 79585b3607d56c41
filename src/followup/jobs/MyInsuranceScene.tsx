import {JobPages} from '@/components/lists/JobPages';
import {useJobPages} from '@/components/lists/useJobPages';
import {RenderFollow} from '@/components/rows/RenderFollow';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_FOLLOW_ALL} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';

/** The list of a member's policies, including those that haven't been issued yet. */
const MyInsuranceScene = (props: ScreenProps) => {
  const {flow: type} = getParams<'MyInsuranceScene'>(props);
  const jobs = useJobPages((query) => POST(GET_FOLLOW_ALL, query), {type, inCapitals: true});
  return (
    <JobPages
      jobs={jobs}
      renderRow={(item) => (
        <RenderFollow item={item} mem={sessionStore.isMember} onPress={() => route('DetailMyInsurance', {item})} />
      )}
      emptyLabel="ไม่มีรายการติดตามสถานะ"
    />
  );
};

export default screenWrapper()(MyInsuranceScene);

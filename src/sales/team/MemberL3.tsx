import {Content} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {MemberList} from './MemberList';

/** The people of a member. Each further step down opens one more of these screens. */
const MemberL3 = (props: ScreenProps) => (
  <Content>
    <MemberList {...getParams<'MemberL3'>(props)} isSubTeam />
  </Content>
);

export default screenWrapper()(MemberL3);

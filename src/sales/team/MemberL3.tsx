import {Content} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {MemberList} from './MemberList';

/** The sellers whom a team member has recruited. The next level of the team opens in another screen of this kind. */
const MemberL3 = (props: ScreenProps) => (
  <Content>
    <MemberList {...getParams<'MemberL3'>(props)} isSubTeam />
  </Content>
);

export default screenWrapper()(MemberL3);

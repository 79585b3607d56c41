import {Content} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {MemberList} from './MemberList';

/** The screen with the people whom a team member has recruited. It opens again for each deeper level of the team. */
const MemberL3 = (props: ScreenProps) => (
  <Content>
    <MemberList {...getParams<'MemberL3'>(props)} isSubTeam />
  </Content>
);

export default screenWrapper()(MemberL3);

import {StyleSheet, View} from 'react-native';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {WorkList} from '@/components/lists/WorkList';
import {useLoad} from '@/components/screen/useLoad';
import {usePages} from '@/components/screen/usePages';
import {withoutNulls} from '@/core/forms/given';
import type {Routes} from '@/core/navigation/routes';
import {GET_ALL_MEMBER_L3, GET_TOTAL_MEMBER} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {MemberCounts, TeamMemberRow} from '@/core/records/team';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {AccorAllMember} from '@/dialogs/cards/sales/AccorAllMember';
import {CardMember} from './CardMember';

/** Result of a member search. */
export interface FoundMembers {
  text: string;
  rows: readonly TeamMemberRow[];
}

interface MemberListProps extends Pick<Routes['Member'], 'item_card'> {
  /** Search results, which replace the list until the search is cleared. */
  found?: FoundMembers;
  /** Whether the list shows a team member's own team. If so, phone numbers are hidden. */
  isSubTeam?: boolean;
}

/** Returns the user whose team is listed: the user in `card`, or else the signed-in user. */
function getTeamOwner(card?: MemberCounts): MemberCounts & Required<Pick<MemberCounts, 'cuscode'>> {
  if (card?.cuscode) return {...card, cuscode: card.cuscode};
  const {cuscode, fullname: name, profile_img} = sessionStore;
  return {cuscode: cuscode ?? '', name, profile_img};
}

const getKey = ({cuscode}: TeamMemberRow) => cuscode;

/** The team members whom a user has recruited, below a card with that user and the size of the team. */
export function MemberList({item_card, found, isSubTeam}: MemberListProps) {
  const owner = getTeamOwner(item_card);
  const {cuscode} = owner;
  const counts = useLoad(() => GET(GET_TOTAL_MEMBER(cuscode)));
  const {load, loadMore, ...pages} = usePages((limit_f) => POST(GET_ALL_MEMBER_L3, {id_cus: cuscode, limit_f}), {
    getKey,
  });
  const shown = found ? {rows: found.rows, isLoading: false, hasFailed: false} : {...pages, onEnd: loadMore};
  // If the list shows an error message instead of its rows, a second one about the size of the team is left out.
  const isMissing = shown.hasFailed && shown.rows.length === 0;
  return (
    <WorkList
      // Remounts the list for each search, so that the results start at the top.
      key={found ? `found ${found.text}` : 'all'}
      header={
        <View style={styles.head}>
          <CardMember item={{...owner, ...withoutNulls(counts.result ?? {})}} />
          {counts.hasFailed && !isMissing && <LoadNotice onRetry={counts.load} message={counts.message} />}
        </View>
      }
      {...shown}
      rowShape="low"
      getKey={getKey}
      renderRow={(member) => <AccorAllMember data={member} value={[1]} level={isSubTeam} routeName="MemberL3" />}
      emptyLabel="ไม่มีสมาชิกทีม"
      onRefresh={() => {
        void load();
        if (counts.hasFailed) void counts.load();
      }}
      canRefresh={false}
    />
  );
}

const styles = StyleSheet.create({head: {gap: normalize(12), paddingBottom: normalize(12)}});

import {StyleSheet} from 'react-native';
import {Pending} from '@/components/display/Pending';
import {InputSearch} from '@/components/inputs/InputSearch';
import {Content, PADDING} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoadByChoice} from '@/components/screen/useLoadByChoice';
import {getParams} from '@/core/navigation/navigate';
import {SEARCH_MEMBER} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {withListResult} from '@/core/net/withListResult';
import type {ResponseEnvelope} from '@/core/types/records';
import {type FoundMembers, MemberList} from './MemberList';

/** Searches the user's whole team, or clears the search if `text` is empty. */
async function searchTeam(text: string): Promise<ResponseEnvelope<FoundMembers | undefined>> {
  if (!text) return {success: true, message: '', result: undefined};
  const {result: rows, ...response} = await withListResult(POST(SEARCH_MEMBER, {text_search: text}));
  return {...response, result: {text, rows}};
}

/** The team members whom the user has recruited. The search covers the user's whole team. */
const Member = (props: ScreenProps) => {
  const {choice, result, isLoading, hasFailed, message, choose, load} = useLoadByChoice(searchTeam);
  // After a failed search, hides the empty result of the previous search. Otherwise, users would think that the failed
  // search had found nothing.
  const found = hasFailed && !result?.rows.length ? undefined : result;
  return (
    <Content>
      <InputSearch
        placeholder="ค้นหาตามชื่อ-นามสกุล หรือรหัสนายหน้า"
        onSubmitEditing={choose}
        onClearSearch={() => choose('')}
      />
      {hasFailed && <LoadNotice onRetry={load} message={message} style={styles.notice} />}
      <Pending isPending={isLoading && !!choice} isFilling>
        <MemberList {...getParams<'Member'>(props)} found={found} />
      </Pending>
    </Content>
  );
};

export default screenWrapper()(Member);

const styles = StyleSheet.create({
  notice: {margin: PADDING, marginBottom: 0},
});

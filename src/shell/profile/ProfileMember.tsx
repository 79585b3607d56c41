/*
 * Loads the dashboard and passes its parts on: `com` to the commission card and `lucky` to the
 * games. The policies come from a separate request in `Policies`, which has its own failure
 * notice, so either request can fail without hiding the content of the other. Tele-sales users see
 * neither the commission section nor the heading above the policies.
 */
import {observer} from 'mobx-react-lite';
import {FlatList, StyleSheet} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {PADDING, Touchable} from '@/components/layout';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {LoadNotice} from '@/components/lists/LoadNotice';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {route} from '@/core/navigation/navigate';
import {GET_DASHBOARD} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {CardComPosProfile} from './commissionCards';
import {GamePlays} from './GamePlays';
import {ProfilePage} from './ProfilePage';
import {CardProfileMember} from './profileCards';
import {RenderIns} from './RenderIns';
import {Section} from './Section';
import {usePolicies} from './usePolicies';

/**
 * The page doesn't use the two loading callbacks itself. A rest parameter collects them for
 * `Policies`, so a prop added here without being destructured would be passed on as well.
 */
interface ProfileMemberProps extends Pick<ScreenProps, 'navigation' | 'openLoading' | 'closeLoading'> {
  /** Signs out. */
  onPress: () => void;
  /** Shares the member's sign-up link. */
  shared: () => void;
}

/** The profile of members, who buy insurance for themselves. */
export const ProfileMember = observer(({navigation, onPress, shared, ...loadingCard}: ProfileMemberProps) => {
  const {isTele} = sessionStore;
  // The notice below appears after a failure, and also if loading has ended without a result. The
  // cards stay mounted in both cases and receive `undefined` figures through `result?.`.
  const {result, isLoading, hasFailed, load} = useLoad(() => GET(GET_DASHBOARD), {reloadOnFocus: true});
  return (
    <ProfilePage navigation={navigation} onLogout={onPress}>
      <CardProfileMember onPress={shared} />
      {(hasFailed || !(result || isLoading)) && <LoadNotice onRetry={load} />}
      {!isTele && (
        <Section title="ค่าแนะนำ">
          <CardComPosProfile item={result?.com} />
        </Section>
      )}
      <Section title={isTele ? undefined : 'กรรมธรรม์ของฉัน'}>
        <Policies {...loadingCard} />
      </Section>
      <GamePlays lucky={result?.lucky} />
    </ProfilePage>
  );
});

/** A horizontal list of the member's policies. */
function Policies(loadingCard: Pick<ScreenProps, 'openLoading' | 'closeLoading'>) {
  const {policies, hasFailed, load, loadMore} = usePolicies(loadingCard);
  // Checked before the missing policies, because the placeholder would otherwise hide the retry
  // button if the first load fails.
  if (hasFailed) return <LoadFailed onRetry={load} />;
  if (!policies) return <SkeletonBox style={styles.waiting} />;
  // An empty array is truthy and so passes the check above: a missing value means not loaded yet,
  // a length of 0 means no policies.
  if (!policies.length) return <EmptyComponent label="ไม่มีรายการกรมธรรม์" />;
  return (
    <>
      <Touchable role="link" onPress={() => route('MyInsuranceScene')} style={styles.all}>
        <Text style={styles.allText}>ดูกรมธรรม์ทั้งหมด</Text>
        <Glyph set="Feather" name="chevron-right" size={normalize(18)} color={color.red_main} />
      </Touchable>
      <FlatList
        horizontal
        data={policies}
        keyExtractor={({quo_num}) => String(quo_num)}
        renderItem={({item}) => <RenderIns item={item} />}
        onEndReached={loadMore}
        onEndReachedThreshold={0.3}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cards}
      />
    </>
  );
}

/**
 * `waiting` has the height of the cards in `RenderIns`, 240, so the placeholder takes as much room
 * as a card.
 */
const styles = StyleSheet.create({
  waiting: {height: normalize(240)},
  all: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', paddingVertical: 0},
  allText: {...fontStyle.Bold16, color: color.red_main},
  // Cancels the page's padding, so that the cards scroll to the edges of the window.
  list: {marginHorizontal: -PADDING},
  cards: {gap: normalize(12), paddingHorizontal: PADDING, paddingVertical: normalize(4)},
});

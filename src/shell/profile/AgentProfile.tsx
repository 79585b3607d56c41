/*
 * Builds the profile screen for sellers, clients and tele users from two sources: sessionStore,
 * which tells who the user is, and useFigures, which loads the numbers. While `isLoading` holds, a
 * placeholder replaces all cards. After that FigureCards picks the cards for the kind of user, and
 * `isWaiting` lets single tiles still show that they are loading. Presses on the profile card
 * either open a modal through its ref or call one of the share functions in `invite`.
 */
import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {HeadLineChat_Soon} from '@/components/headers/HeadLineChat';
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm, Row} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {profile_grid, profile_KVX_grid} from '@/constants/menus/profileGrids';
import {form_profile} from '@/constants/sales/userCards';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {currentTime} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {dateText} from '@/core/lib/dates/dates';
import {moneyText} from '@/core/lib/text/formats';
import {isTablet, normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {ModalSharedLink, type ModalSharedLinkHandle} from '@/dialogs/modals/ModalSharedLink';
import {ModalCommission, type ModalCommissionHandle} from '@/dialogs/modals/sales/ModalCommission';
import {ModalInvite, type ModalInviteHandle} from '@/dialogs/modals/sales/ModalInvite';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {CardComPosProfile, CardComProfile} from './commissionCards';
import {GamePlays} from './GamePlays';
import type {Inviter} from './invitations';
import {MyCouponBox} from './MyCouponBox';
import {ProfilePage} from './ProfilePage';
import {CardProfile} from './profileCards';
import {RANKING_BUBBLE_SPACE, RankingBubble} from './RankingBubble';
import {RenderProfileGrid} from './RenderProfileGrid';
import {RenderProfileKvxGrid} from './RenderProfileKvxGrid';
import {Section} from './Section';
import {type ProfileFigures, useFigures} from './useFigures';
import type {Invitations} from './useInvitations';

interface AgentProfileProps extends Pick<ScreenProps, 'navigation'> {
  onLogout: () => void;
  /**
   * Supplies the three ways to share: the shop link and the app link straight from the profile
   * card, and the sign-up link from ModalSharedLink.
   */
  invite: Invitations;
}

/** The profile of all users except members. */
export const AgentProfile = observer(({navigation, onLogout, invite}: AgentProfileProps) => {
  const {isTele, isClient, isAcademy, cuscode, tel, fullname} = sessionStore;
  // The three modals are opened through these refs. They are mounted beside ProfilePage and not
  // among its cards, so they exist while the placeholder is shown too. The optional calls do
  // nothing if a modal isn't mounted.
  const commission = useRef<ModalCommissionHandle>(null);
  const referrer = useRef<ModalInviteHandle>(null);
  const links = useRef<ModalSharedLinkHandle<Inviter>>(null);
  // The callback receives plain numbers for the total and the rise. They are formatted here
  // because the modal is given finished text.
  const {figures, load, isLoading, isWaiting, hasFailed} = useFigures((total, rise) =>
    commission.current?.openModal(moneyText(total), moneyText(rise)),
  );
  // Identifies the user in everything that is shared. On the profile card it is spread after the
  // figures, so these values win if both have a key of the same name.
  const user: Inviter = {cuscode: cuscode ?? '', tel, name: fullname};
  const openReferrer = () => {
    // `undefined` and `null` mean different things here. With `undefined` the adviser isn't known
    // yet, so a warning asks the user to try again. With `null` the modal does open, but without
    // an adviser, as `null ?? undefined` passes `undefined`. A plain check for a falsy value would
    // merge the two cases.
    if (figures.adviser === undefined) openFlashMessage({type: 'warn', header: 'ข้อมูลยังไม่พร้อม กรุณาลองใหม่อีกครั้ง'});
    else referrer.current?.openModal(figures.adviser ?? undefined);
  };
  // FigureCards derives the same condition for itself, so a change here has to be made there as
  // well.
  const isSeller = !isClient && !isTele;
  // The loaded profile takes precedence, and the rank in the session fills in until there is one.
  // A rank "A" is shown as " (ระดับ A)", and without a rank nothing is added.
  const rank = figures.profile?.rank_type ?? sessionStore.rank_type;
  // Placed differently by device. Tablets get it within ProfilePage as `bubble`. On other devices
  // it is a sibling after the page, and a spacer of RANKING_BUBBLE_SPACE then ends the page's
  // content to leave room for it.
  const ranking = isSet(figures.rank_btn) && <RankingBubble />;

  return (
    <View style={styles.screen}>
      <ProfilePage
        navigation={navigation}
        onLogout={onLogout}
        rank={rank ? ` (ระดับ ${rank})` : ''}
        badge={isSet(isAcademy) && isSeller && <AcademyBadge />}
        bubble={isTablet && ranking}
      >
        {isLoading ? (
          <LoadingPlaceholder />
        ) : (
          <>
            {isSeller && (
              <CardProfile
                item={{...figures, ...user}}
                onPress={openReferrer}
                onSharedLink={(shared) => links.current?.openModal({...user, shared})}
                onSharedWeb={() => invite.shareShopLink(user)}
                onSharedB2C={() => invite.shareAppLink(user)}
              />
            )}
            {/* Below the share buttons, as they would move if a request failed after they had appeared. */}
            {hasFailed && <LoadNotice onRetry={load} />}
            <FigureCards figures={figures} isWaiting={isWaiting} />
          </>
        )}
        {!isTablet && ranking && <View style={styles.underBubble} />}
      </ProfilePage>
      {!isTablet && ranking}
      <ModalCommission ref={commission} />
      <ModalInvite ref={referrer} />
      <ModalSharedLink ref={links} onShared={invite.shareSignUpLink} />
    </View>
  );
});

/**
 * `alignSelf` in its style keeps the badge as wide as its content where a column would stretch it.
 */
const AcademyBadge = () => (
  <Row justifyContent="flex-start" style={styles.academy}>
    <Glyph set="Ionicons" name="school" size={normalize(14)} color={color.red_main} />
    <Text style={styles.academyText}>Academy มือใหม่</Text>
  </Row>
);

/**
 * Roughly follows the layout of the real cards, with two tiles side by side between two wide
 * boxes. The role and the label tell screen readers about the wait, which the grey boxes alone
 * can't.
 */
const LoadingPlaceholder = () => (
  <View role="progressbar" aria-label="กำลังโหลด" style={styles.gap}>
    <SkeletonBox style={{height: normalize(150)}} />
    <Row style={styles.gap}>
      <SkeletonBox style={styles.waitingTile} />
      <SkeletonBox style={styles.waitingTile} />
    </Row>
    <SkeletonBox style={{height: normalize(170)}} />
  </View>
);

/** The cards with links, contact data and figures. Which ones are shown depends on the kind of user. */
const FigureCards = observer(({figures, isWaiting}: {figures: ProfileFigures; isWaiting: boolean}) => {
  // Read from the store here and not passed as props. The component therefore needs its own
  // `observer` to render again when these values change.
  const {isTele, isClient, isTeam, email, tel, address} = sessionStore;
  // Any of these can be missing, for example after a failed request. They are passed on as they
  // are, and the cards decide what to show instead.
  const {profile, members, kvx_com, lucky, com, comSale, btn_change_mem} = figures;
  const isSeller = !isClient && !isTele;
  // A seller outside a team gets the coupon links, the tiles and both commission sections. A
  // seller in a team gets the tiles, the chat headline and the referral section, but neither the
  // coupon links nor the "ค่าคอม" section. Clients get their contact data and tele users the KVX
  // tiles. GamePlays is rendered for everyone and checks for itself whether the user has games.
  const sells = isSeller && !isTeam;
  return (
    <>
      {sells && (
        <CardForm padding={4} viewStyle={styles.links}>
          <MyCouponBox ic={icon.coupon} title="คูปองสิทธิพิเศษ" titleRight="กดคูปองของฉัน" routeTo="MyCoupon" />
          {isSet(btn_change_mem) && (
            <MyCouponBox ic={icon.change} title="แจ้งเปลี่ยนผู้ดูแล" titleRight="ดูข้อมูล" routeTo="ChangeMem" />
          )}
        </CardForm>
      )}
      {isClient && (
        <CardForm viewStyle={styles.contact}>
          <LabelRows rows={form_profile} item={{email, tel, address}} />
        </CardForm>
      )}
      {isTele &&
        profile_KVX_grid.map((item) => (
          <RenderProfileKvxGrid key={item.id} item={item} member={kvx_com} isLoading={isWaiting} />
        ))}
      {isSeller && (
        <View>
          <Row alignItems="stretch" style={styles.gap}>
            {profile_grid.map((item) => (
              <RenderProfileGrid key={item.id} item={item} member={members} profile={profile} isLoading={isWaiting} />
            ))}
          </Row>
          <Text style={styles.time}>ข้อมูล ณ วันที่ {dateText(currentTime(), 'DD/MM/YYYY HH:mm')}</Text>
        </View>
      )}
      {isTeam && <HeadLineChat_Soon shared />}
      {isSeller && (
        <Section title="ค่าแนะนำ">
          <CardComPosProfile item={com} />
        </Section>
      )}
      {sells && (
        <Section title="ค่าคอม">
          <CardComProfile item={comSale} />
        </Section>
      )}
      <GamePlays lucky={lucky} />
    </>
  );
});

/**
 * `gap` spaces both the placeholder and the real row of tiles, so changing it moves both.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  gap: {gap: normalize(12)},
  underBubble: {height: RANKING_BUBBLE_SPACE},
  academy: {
    alignSelf: 'flex-start',
    gap: normalize(4),
    marginTop: normalize(2),
    paddingHorizontal: normalize(8),
    borderRadius: normalize(10),
    backgroundColor: '#fff',
  },
  academyText: {...fontStyle.Bold12, color: color.red_main},
  waitingTile: {flex: 1, height: normalize(130)},
  links: {paddingHorizontal: normalize(12)},
  contact: {gap: normalize(4)},
  time: {...fontStyle.Regular14, marginTop: normalize(6), color: color.gray, textAlign: 'right'},
});

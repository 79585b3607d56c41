/*
 * Lays out a tracked job so that its cards stay visible whatever the load state, while the section
 * below them depends on whether the timeline has arrived. The caller owns the loading and passes
 * the result in as `trackedJob`, so a retry goes back through its `load`. The coupon follows a
 * separate path: pressing its button requests the details, and the response opens a modal through
 * a ref.
 */
import {type ReactNode, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonEdit} from '@/components/buttons/ButtonAdd';
import {Blank} from '@/components/display/Blank';
import {ContentFoot, ContentPinkLight, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {GET_COUPON_DETAIL} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorTimeline} from '@/dialogs/cards/jobs/AccorTimeline';
import {ModalPromotion, type ModalPromotionHandle} from '@/dialogs/modals/jobs/ModalPromotion';
import {Text} from '@/platform/Text';
import {withoutTrackingFields} from './jobRecord';
import type {useTrackedJob} from './useTrackedJob';

interface TrackedJobPageProps {
  /**
   * Comes from the caller's own `useTrackedJob` call. As the type is derived from the hook, a
   * change to what the hook returns shows up here as a type error.
   */
  trackedJob: ReturnType<typeof useTrackedJob>;
  screen: ScreenProps;
  /** Cards with the details of the job. Rendered above the timeline. */
  cards: ReactNode;
  /**
   * Label of the coupon button, so it has no effect for a job without a coupon.
   */
  couponTitle: string;
  /** Rendered below the timeline. */
  children?: ReactNode;
  /** Called when the edit button is pressed. Without `onEdit`, the button is hidden. */
  onEdit?: () => void;
}

/** The content of a tracking screen: the cards of a job and the timeline of its progress. */
export function TrackedJobPage({trackedJob, screen, cards, couponTitle, children, onEdit}: TrackedJobPageProps) {
  const {job, isLoading, hasFailed, message, load} = trackedJob;
  const {timeline, coupon, follow} = job;
  const request = useRequest(screen);
  const promotion = useRef<ModalPromotionHandle>(null);
  // Only the coupon button calls this, and it is rendered only if `coupon` is truthy, so the `??`
  // fallback isn't reached. `detail: true` comes after the spread and therefore wins over a
  // `detail` field in the response.
  const openCoupon = () =>
    request(
      () => GET(GET_COUPON_DETAIL(coupon ?? '')),
      (result) => promotion.current?.openModal({...result, detail: true}),
    );

  // An undefined `timeline` puts `LoadState` below the cards. An empty one is still truthy: it
  // drops the accordion but keeps the hint and `children`. If a load fails while a timeline is
  // present, the notice goes above the cards instead, so there is one retry option at a time.
  return (
    <>
      <ContentScrollView>
        {timeline && hasFailed && <LoadNotice onRetry={load} message={message} style={styles.notice} />}
        {cards}
        {timeline ? (
          <>
            {timeline.length > 0 && (
              <AccorTimeline
                item={timeline}
                state={withoutTrackingFields(job)}
                value={follow.open ? [] : [0]}
                openFlashMessage={screen.openFlashMessage}
              />
            )}
            <ContentPinkLight style={styles.hint}>
              <Text style={styles.hintText}>ถ้าหากข้อมูลผิดพลาด กรุณาติดต่อแอดมิน</Text>
            </ContentPinkLight>
            {children}
          </>
        ) : (
          <View style={styles.waiting}>
            <LoadState isLoading={isLoading} hasFailed message={message} onRetry={load} />
          </View>
        )}
        <Blank />
      </ContentScrollView>
      {(!!coupon || onEdit) && (
        <ContentFoot style={styles.buttons}>
          {!!coupon && <ButtonEdit icon="tag" title={couponTitle} colors={color.card_com_pay} onPress={openCoupon} />}
          {onEdit && <ButtonEdit icon="pencil" title="แก้ไขข้อมูล" onPress={onEdit} />}
        </ContentFoot>
      )}
      <ModalPromotion ref={promotion} />
    </>
  );
}

const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', gap: normalize(10)},
  notice: {marginBottom: normalize(12)},
  waiting: {marginTop: normalize(12)},
  hint: {marginTop: normalize(12), paddingVertical: normalize(8)},
  hintText: {...fontStyle.Medium16, color: color.black, textAlign: 'center'},
});

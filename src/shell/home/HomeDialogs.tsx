import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {onReturnOnNextDay} from '@/components/screen/onReturnOnNextDay';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {isSet} from '@/core/forms/given';
import {pushService} from '@/core/push/pushService';
import type {CouponOffer} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import type {ServerFlag} from '@/core/types/records';
import {ModalCoupon, type ModalCouponHandle} from '@/dialogs/modals/account/ModalCoupon';
import {ModalWelcome, type ModalWelcomeHandle} from '@/dialogs/modals/account/ModalWelcome';
import {BuyerCheckOverlay, LicenceCardOverlay, type OverlayHandle} from './DataCheckOverlays';
import {useCollectAndShowCoupons} from './useCollectAndShowCoupons';
import {useIncomingLinks} from './useIncomingLinks';

/** Delay in milliseconds before the home screen runs its checks (`StartChecks`). */
const CHECKS_DELAY = 300;

interface WelcomeProps extends Pick<ScreenProps, 'openLoading' | 'closeLoading'> {
  coupon?: CouponOffer | null;
}

/** The dialogs that welcome new users and offer a coupon. */
function Welcome({coupon, ...screen}: WelcomeProps) {
  const welcomeDialog = useRef<ModalWelcomeHandle>(null);
  const couponDialog = useRef<ModalCouponHandle>(null);
  /** The last coupon offer from the server. An empty object if there is no coupon. */
  const [offer, setOffer] = useState<CouponOffer>({});
  const receiveCoupon = useCollectAndShowCoupons(screen);

  const showCoupon = useCallback((offered: CouponOffer) => {
    if (Object.keys(offered).length) couponDialog.current?.openModal(offered);
  }, []);
  useOnMount(() => {
    if (!sessionStore.user_status) welcomeDialog.current?.openModal();
  });
  useEffect(() => {
    if (!coupon) return;
    setOffer(coupon);
    // New users see the welcome dialog first, and the coupon when they close it.
    if (sessionStore.user_status) showCoupon(coupon);
  }, [coupon, showCoupon]);

  const {fullname} = sessionStore;
  return (
    <>
      <ModalWelcome ref={welcomeDialog} name={fullname} onModalHide={() => showCoupon(offer)} />
      <ModalCoupon ref={couponDialog} name={fullname} onModalHide={() => receiveCoupon(offer)} />
    </>
  );
}

interface HomeDialogsProps extends WelcomeProps {
  /** Called each time the screen comes into view, and when the user returns to the app on another day. */
  runChecks: () => void;
  /**
   * Flags for data that the server still needs from the user: the licence cards (`checkCard`), and whether they buy or
   * sell insurance (`checkMember`).
   */
  missingData?: {checkCard?: ServerFlag; checkMember?: ServerFlag};
}

/**
 * The dialogs of the home screen. Also runs the screen's checks (`StartChecks`), and opens incoming links and tapped
 * notifications. Don't render it before the user sees the home screen, which may be preloaded during the sign-in.
 */
export function HomeDialogs({runChecks, missingData, ...welcome}: HomeDialogsProps) {
  const licence = useRef<OverlayHandle>(null);
  const buyer = useRef<OverlayHandle>(null);

  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(runChecks, CHECKS_DELAY);
      const stop = onReturnOnNextDay(runChecks);
      return () => {
        clearTimeout(timer);
        stop();
      };
    }, [runChecks]),
  );
  useOnMount(() => {
    if (!sessionStore.handle_noti) void pushService.handleNotification();
  });
  useIncomingLinks();
  useEffect(() => {
    if (isSet(missingData?.checkCard)) licence.current?.open();
    if (isSet(missingData?.checkMember)) buyer.current?.open();
  }, [missingData]);

  return (
    <>
      <Welcome {...welcome} />
      <LicenceCardOverlay ref={licence} />
      <BuyerCheckOverlay ref={buyer} />
    </>
  );
}

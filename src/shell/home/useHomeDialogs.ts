import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {onNextDay} from '@/components/screen/onNextDay';
import {isSet} from '@/core/forms/given';
import type {RouteParams} from '@/core/navigation/routes';
import {pushService} from '@/core/push/pushService';
import type {CouponOffer} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import type {ServerFlag} from '@/core/types/records';
import type {OverlayHandle} from './DataCheckOverlays';
import type {StartChecksHandle} from './StartChecks';
import {useBroadcast} from './useBroadcast';
import {useIncomingLinks} from './useIncomingLinks';

/** Milliseconds for which the screen is shown before the checks run. */
const CHECKS_DELAY = 300;

interface HomeDialogsOptions {
  /**
   * Whether a notification has opened this home screen on top of another screen. Only a broadcast then opens by itself.
   */
  isSecond: boolean;
  /** The parameters of the route, which may hold a broadcast. */
  params: RouteParams;
  /** The latest notification of the list. */
  latest?: {title?: string; description?: string};
  coupon?: CouponOffer | null;
  /** Which of the user's data the server lacks. */
  missing?: {checkCard?: ServerFlag; checkMember?: ServerFlag};
}

/**
 * Opens the dialogs of the home screen, and returns their refs. As the screen is rendered in advance while the user
 * signs in, everything that covers it or leads away from it waits until the screen is visible.
 */
export function useHomeDialogs({isSecond, params, latest, coupon, missing}: HomeDialogsOptions) {
  const checks = useRef<StartChecksHandle>(null);
  const licence = useRef<OverlayHandle>(null);
  const buyer = useRef<OverlayHandle>(null);
  const [isSeen, setSeen] = useState(false);
  const runChecks = useCallback(() => checks.current?.run(), []);

  useFocusEffect(
    useCallback(() => {
      if (isSecond) return;
      setSeen(true);
      const timer = setTimeout(runChecks, CHECKS_DELAY);
      const stop = onNextDay(runChecks);
      return () => {
        clearTimeout(timer);
        stop();
      };
    }, [isSecond, runChecks]),
  );
  useEffect(() => {
    if (!isSeen) return;
    if (!sessionStore.handle_noti) void pushService.handleNotification();
    if (!sessionStore.user_status) checks.current?.showWelcome();
  }, [isSeen]);
  useIncomingLinks(isSeen);
  useBroadcast(params, latest, (message) => checks.current?.showBroadcast(message));

  useEffect(() => {
    if (isSeen && coupon) checks.current?.offerCoupon(coupon);
  }, [isSeen, coupon]);
  useEffect(() => {
    if (!isSeen) return;
    if (isSet(missing?.checkCard)) licence.current?.open();
    if (isSet(missing?.checkMember)) buyer.current?.open();
  }, [isSeen, missing]);

  return {checks, licence, buyer, runChecks};
}

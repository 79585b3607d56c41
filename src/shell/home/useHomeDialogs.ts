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
  /** Whether this home screen lies over what the user was doing. It only shows a broadcast then. */
  isSecond: boolean;
  /** The parameters of the route, which may hold a broadcast. */
  params: RouteParams;
  /** The latest notification of the list. */
  latest?: {title?: string; description?: string};
  coupon?: CouponOffer | null;
  /** Which data the server lacks of the user. */
  missing?: {checkCard?: ServerFlag; checkMember?: ServerFlag};
}

/**
 * Opens the dialogs of the home screen, whose handles it returns. The screen is rendered ahead while the user signs in, so
 * whatever covers it or leads away waits until the user sees it.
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

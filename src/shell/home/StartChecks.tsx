import {type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';
import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {checkCurrentIns, checkDiffVersion} from '@/core/lib/account/homeChecks';
import type {CouponOffer} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import {lazyDialog} from '@/dialogs/frame/lazyDialog';
import {ModalBiometrics, type ModalBiometricsHandle} from '@/dialogs/modals/account/ModalBiometrics';
import {ModalBoardcast, type ModalBoardcastHandle} from '@/dialogs/modals/account/ModalBoardcast';
import {ModalCoupon, type ModalCouponHandle} from '@/dialogs/modals/account/ModalCoupon';
import type {ModalFormAgentHandle} from '@/dialogs/modals/account/ModalFormAgent';
import {ModalUpdate, type ModalUpdateHandle} from '@/dialogs/modals/account/ModalUpdate';
import {ModalWelcome, type ModalWelcomeHandle} from '@/dialogs/modals/account/ModalWelcome';
import {ModalwarningIns, type ModalwarningInsHandle} from '@/dialogs/modals/payment/ModalwarningIns';
import {DialogQueue} from '@/kit/base/DialogQueue';
import {checkDeviceAndBiometrics, fetchAgentForm} from './accountChecks';
import type {Broadcast} from './homeRules';
import {useReceiveCoupon} from './useReceiveCoupon';

export interface StartChecksHandle {
  /** Checks the device, the app version, instalments, the profile and the chat groups. */
  run: () => void;
  showWelcome: () => void;
  offerCoupon: (offer: CouponOffer) => void;
  showBroadcast: (message: Broadcast) => void;
}

interface StartChecksProps {
  ref: Ref<StartChecksHandle>;
  openLoading: () => void;
  closeLoading: () => void;
  openFlashMessage: (message: FlashMessage) => void;
  /** Further dialogs of the home screen. They share a queue with the dialogs of the checks. */
  children?: ReactNode;
}

// Loaded on demand, as most agents never see this dialog.
const ModalFormAgent = lazyDialog(async () => (await import('@/dialogs/modals/account/ModalFormAgent')).ModalFormAgent);

/**
 * The checks of the home screen, with their dialogs. The checks run in parallel, and a failed one doesn't affect the
 * others. Their dialogs are shown one after another.
 */
export function StartChecks({ref, children, ...screen}: StartChecksProps) {
  const biometrics = useRef<ModalBiometricsHandle>(null);
  const update = useRef<ModalUpdateHandle>(null);
  const warningIns = useRef<ModalwarningInsHandle>(null);
  const formAgent = useRef<ModalFormAgentHandle>(null);
  const welcome = useRef<ModalWelcomeHandle>(null);
  const coupon = useRef<ModalCouponHandle>(null);
  const broadcast = useRef<ModalBoardcastHandle>(null);
  /** Empty if the server offers no coupon. */
  const [offer, setOffer] = useState<CouponOffer>({});
  const receiveCoupon = useReceiveCoupon(screen);

  const offerBiometrics = async () => {
    if (await checkDeviceAndBiometrics()) biometrics.current?.openModal();
  };
  const checkVersionAndInstalments = async () => {
    const [{isNewVersion, arr_detail}, overdue] = await Promise.all([checkDiffVersion(), checkCurrentIns()]);
    const due = overdue || undefined;
    if (due?.modal) warningIns.current?.openModal(due.max_7, due.min_7, due.over_5);
    if (isNewVersion) update.current?.openModal(arr_detail);
  };
  const checkAgentData = async () => {
    const form = await fetchAgentForm();
    if (form) formAgent.current?.openModal(form);
  };
  const showCoupon = (offered: CouponOffer) => {
    if (Object.keys(offered).length) coupon.current?.openModal(offered);
  };

  useImperativeHandle(ref, () => ({
    run() {
      void offerBiometrics();
      void checkVersionAndInstalments();
      void checkAgentData();
      void sessionStore.loadChatIfUnknown();
    },
    showWelcome: () => welcome.current?.openModal(),
    offerCoupon(offered) {
      setOffer(offered);
      // New users see the welcome dialog first, and the coupon when they close it.
      if (sessionStore.user_status) showCoupon(offered);
    },
    showBroadcast: (message) => broadcast.current?.openModal(message),
  }));

  const {fullname} = sessionStore;
  return (
    // If several dialogs open together, they are shown in this order. On phones, the version dialog can't be closed, so
    // those behind it never appear.
    <DialogQueue>
      <ModalBiometrics ref={biometrics} />
      <ModalwarningIns ref={warningIns} onModalHide={checkVersionAndInstalments} />
      <ModalUpdate ref={update} />
      <ModalFormAgent ref={formAgent} {...screen} />
      <ModalWelcome ref={welcome} name={fullname} onModalHide={() => showCoupon(offer)} />
      <ModalCoupon ref={coupon} name={fullname} onModalHide={() => receiveCoupon(offer)} />
      <ModalBoardcast ref={broadcast} onModalHide={checkVersionAndInstalments} />
      {children}
    </DialogQueue>
  );
}

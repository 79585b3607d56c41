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
import {checkDevice, fetchAgentForm} from './accountChecks';
import type {Broadcast} from './homeRules';
import {useReceiveCoupon} from './useReceiveCoupon';

export interface StartChecksHandle {
  /** Runs the checks of device, version, instalments, profile and chat. */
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
  /** Further dialogs of the home screen, which wait for those of the checks and keep them waiting. */
  children?: ReactNode;
}

// Most agents never see it.
const ModalFormAgent = lazyDialog(async () => (await import('@/dialogs/modals/account/ModalFormAgent')).ModalFormAgent);

/**
 * The checks of the home screen with their dialogs. They run side by side, and if one fails, the others aren't affected.
 * The dialogs that they open show one after the other.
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
    if (await checkDevice()) biometrics.current?.openModal();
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
      // A new member is welcomed first.
      if (sessionStore.user_status) showCoupon(offered);
    },
    showBroadcast: (message) => broadcast.current?.openModal(message),
  }));

  const {fullname} = sessionStore;
  return (
    // Of dialogs opened together the upper one comes first. Nothing follows that of a new version as long as it is open.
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

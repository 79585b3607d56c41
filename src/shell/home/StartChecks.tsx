import {type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import {useRequest} from '@/components/screen/useRequest';
import {useSendOnce} from '@/components/screen/useSendOnce';
import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {biometricRecord} from '@/core/device/biometricRecord';
import {checkBiometrics} from '@/core/device/biometrics';
import {listOf} from '@/core/forms/given';
import {checkCurrentIns, checkDiffVersion} from '@/core/lib/account/homeChecks';
import {uniqueKey} from '@/core/lib/text/text';
import {dispatch} from '@/core/navigation/navigate';
import {CHECK_DEVICE, GET_PROVINCE, MY_COUPONS, RECEIVE_COUPONS} from '@/core/net/endpoints';
import {GET, isAnswerLost, POST} from '@/core/net/request';
import type {CouponOffer} from '@/core/records/home';
import {sessionStore} from '@/core/session/sessionStore';
import {lazyDialog} from '@/dialogs/frame/lazyDialog';
import {isComplete, noAnswers} from '@/dialogs/modals/account/formAgent';
import {ModalBiometrics, type ModalBiometricsHandle} from '@/dialogs/modals/account/ModalBiometrics';
import {ModalBoardcast, type ModalBoardcastHandle} from '@/dialogs/modals/account/ModalBoardcast';
import {ModalCoupon, type ModalCouponHandle} from '@/dialogs/modals/account/ModalCoupon';
import type {ModalFormAgentHandle} from '@/dialogs/modals/account/ModalFormAgent';
import {ModalUpdate, type ModalUpdateHandle} from '@/dialogs/modals/account/ModalUpdate';
import {ModalWelcome, type ModalWelcomeHandle} from '@/dialogs/modals/account/ModalWelcome';
import {ModalwarningIns, type ModalwarningInsHandle} from '@/dialogs/modals/payment/ModalwarningIns';
import {DialogQueue} from '@/kit/base/DialogQueue';
import {type Broadcast, lacksAgentData} from './homeRules';

export interface StartChecksHandle {
  /** Runs the checks of device, version, instalments, profile and chat. */
  run: () => void;
  welcome: () => void;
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

const BANGKOK = 'กรุงเทพมหานคร';

/** The offer has closed by then, and comes back only if the server still makes it. */
const UNANSWERED = 'ยังไม่ทราบผลการรับคูปอง กรุณาตรวจสอบที่ "คูปองของฉัน"';

/**
 * The home screen's checks with their dialogs. They run side by side, and a failed one disturbs nobody. Of the dialogs
 * that they open the user sees one after the other.
 */
export function StartChecks({ref, children, ...screen}: StartChecksProps) {
  const biometrics = useRef<ModalBiometricsHandle>(null);
  const update = useRef<ModalUpdateHandle>(null);
  const warningIns = useRef<ModalwarningInsHandle>(null);
  const formAgent = useRef<ModalFormAgentHandle>(null);
  const welcome = useRef<ModalWelcomeHandle>(null);
  const coupon = useRef<ModalCouponHandle>(null);
  const broadcast = useRef<ModalBoardcastHandle>(null);
  const offer = useRef<CouponOffer>({});

  /** Is this device still registered, and may it offer to sign in by fingerprint or face? */
  const checkDevice = async () => {
    const token = sessionStore.returnToken;
    try {
      const {success, result} = await POST(CHECK_DEVICE, {device_id: sessionStore.device_id});
      if (success && !result.length) return sessionStore.endSession(token, 'unlisted');
      const hasDecided = await biometricRecord.read(sessionStore);
      if (!hasDecided && (await checkBiometrics(result))) biometrics.current?.openModal();
    } catch {
      // Without an answer the device counts as registered.
    }
  };

  /** Is there a newer version, or an overdue instalment? */
  const onCheckVersion = async () => {
    const [{isNewVersion, arr_detail}, overdue] = await Promise.all([checkDiffVersion(), checkCurrentIns()]);
    const due = overdue || undefined;
    if (due?.modal) warningIns.current?.openModal(due.max_7, due.min_7, due.over_5);
    if (isNewVersion) update.current?.openModal(arr_detail);
  };

  /** Does the profile lack signature, province or district? */
  const onCheckFormAgent = async () => {
    await sessionStore.updateProfile();
    if (!lacksAgentData(sessionStore)) return;
    try {
      const {success, result} = await GET(GET_PROVINCE);
      if (!success) return;
      const {province_cur, area_cur, signature, need_form_agent, need_khet} = sessionStore;
      const form = {
        province_data: uniqueKey('province', result.provinces),
        amphoe_data: uniqueKey(
          'amphoe',
          result.provinces.filter(({province}) => province === BANGKOK),
        ),
        province_cur,
        khet_cur: area_cur,
        signature,
        need_form_agent: Boolean(need_form_agent),
        need_khet,
      };
      // Nobody can leave it without an answer.
      if (!isComplete(form, noAnswers)) formAgent.current?.openModal(form);
    } catch {
      // The next load of the home screen asks again.
    }
  };

  const request = useRequest(screen);
  const sendOnce = useSendOnce();
  const receiveCoupon = () => {
    const {code_show} = offer.current;
    const hasArrived = async () => {
      const {result} = await POST(MY_COUPONS, {status: 'receive'});
      return listOf(result).some(({coupons}) => coupons?.some((coupon) => coupon.code_show === code_show));
    };
    const ask = async () => {
      const upload = () => POST(RECEIVE_COUPONS, {code_show});
      const answer = await sendOnce({code_show}, upload, hasArrived).catch((failure) => failure);
      return isAnswerLost(answer) ? {...answer, message: UNANSWERED} : answer;
    };
    return request(ask, () => dispatch('MyCoupon', {}, true));
  };

  const giveCoupon = () => {
    if (Object.keys(offer.current).length) coupon.current?.openModal(offer.current);
  };

  useImperativeHandle(ref, () => ({
    run() {
      void checkDevice();
      void onCheckVersion();
      void onCheckFormAgent();
      void sessionStore.findChat();
    },
    welcome: () => welcome.current?.openModal(),
    offerCoupon(given) {
      offer.current = given;
      // A new member is welcomed first.
      if (sessionStore.user_status) giveCoupon();
    },
    showBroadcast: (message) => broadcast.current?.openModal(message),
  }));

  const {fullname} = sessionStore;
  return (
    // Of dialogs opened together the upper one comes first. Nothing follows that of a new version as long as it is open.
    <DialogQueue>
      <ModalBiometrics ref={biometrics} />
      <ModalwarningIns ref={warningIns} onModalHide={onCheckVersion} />
      <ModalUpdate ref={update} />
      <ModalFormAgent ref={formAgent} {...screen} />
      <ModalWelcome ref={welcome} name={fullname} onModalHide={giveCoupon} />
      <ModalCoupon ref={coupon} name={fullname} onModalHide={receiveCoupon} />
      <ModalBoardcast ref={broadcast} onModalHide={onCheckVersion} />
      {children}
    </DialogQueue>
  );
}

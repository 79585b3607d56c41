import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {isSet} from '@/core/forms/given';
import {coverClassText} from '@/core/lib/motor/coverClass';
import {parseBaht} from '@/core/lib/payment/figures';
import {convertFormatToStr, convertStrToFormat} from '@/core/lib/text/formats';
import {getParams} from '@/core/navigation/navigate';
import {GET_COUPON_PRO, SAVE_TASK_FINAL} from '@/core/net/endpoints';
import {getFailureMessage, POST} from '@/core/net/request';
import type {JobRecord, JobRequirements} from '@/core/records/job';
import type {InstalmentConsent} from '@/core/records/payment';
import type {ValueMap} from '@/core/types/form';
import type {ModalConfirmInsHandle} from '@/dialogs/modals/jobs/ModalConfirmIns';
import type {ModalPromotionHandle} from '@/dialogs/modals/jobs/ModalPromotion';
import type {ModalSuccessHandle, SuccessHandOff} from '@/dialogs/modals/jobs/ModalSuccess';
import {useSubmitJobOnce} from '@/forms/jobs/useSubmitJobOnce';
import {holderNameWithoutTitle} from '../holderName';
import {motorParts} from './motorParts';

/** Minimum number of instalments for which the customer has to accept the consequences of a missed payment. */
const INSTALMENTS_WITH_CONSENT = 3;

const needsConsent = ({type_pay}: JobRecord) => Number(type_pay) >= INSTALMENTS_WITH_CONSENT;

/** Returns the data of the instalment contract that the consent dialog shows. */
const consentRecord = (job: JobRecord): InstalmentConsent => {
  const {brandplan, seriesplan, tel, company = '', type_pay, idcar, carprovince} = job;
  return {
    brandplan,
    seriesplan,
    tel,
    company,
    type_pay,
    fullname: holderNameWithoutTitle(job),
    fulltype: coverClassText(job),
    number_car: [convertStrToFormat(idcar, 'idcar'), carprovince].filter(Boolean).join(' '),
  };
};

/** Whether the customer gets a coupon: there is a coupon promotion, and the premium is high enough. */
function earnsCoupon({amount_inc_prb}: JobRecord, requirements: JobRequirements | undefined): boolean {
  if (!requirements || !isSet(requirements.couponPromotion)) return false;
  return Number(convertFormatToStr(amount_inc_prb)) > parseBaht(requirements.minAmountCoupon);
}

/**
 * Submits a motor job and opens the dialogs around it: the customer's consent to three or more instalments, the coupon
 * and the success message.
 * @param getAnswers returns the answers from the second step of the job
 * @param requirements contains the minimum premium for a coupon. `undefined` until it has loaded
 */
export function useMotorSubmissionWithDialogs(
  props: ScreenProps,
  getAnswers: () => ValueMap,
  requirements: JobRequirements | undefined,
) {
  const {item, flow, state: job} = getParams<'Work2'>(props);
  const {quo_num} = job;
  const {submit, isSent, wasSent} = useSubmitJobOnce(props, job);
  const consentDialog = useRef<ModalConfirmInsHandle>(null);
  const couponDialog = useRef<ModalPromotionHandle>(null);
  const successDialog = useRef<ModalSuccessHandle>(null);

  const showSuccess = ({luckyPoint, route, route_name}: SuccessHandOff) =>
    successDialog.current?.openModal(luckyPoint, flow, route, route_name, quo_num);

  /**
   * Fetches the customer's coupon, if there is one. Doesn't reject if the request fails, as the job has already been
   * submitted.
   */
  const fetchCoupon = async () => {
    try {
      const {success, result} = await POST(GET_COUPON_PRO, {code: 'KUV', quo_num});
      return success ? result : undefined;
    } catch (failure) {
      props.openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
      return undefined;
    }
  };

  const showCouponAndSuccess = async (luckyPoint: boolean) => {
    const handOff: SuccessHandOff = {luckyPoint, flow, route: 'FollowScene', route_name: 'ติดตามงาน', quo_num};
    const coupon = earnsCoupon(job, requirements) ? await fetchCoupon() : undefined;
    // The success message follows when the user has closed the coupon.
    if (coupon) couponDialog.current?.openModal(coupon, handOff);
    else showSuccess(handOff);
  };

  const submitJob = () =>
    submit({
      path: SAVE_TASK_FINAL,
      parts: motorParts(job, getAnswers()),
      earnsPoint: (item.prb || job.prb) !== 'yeson',
      onSent: showCouponAndSuccess,
    });

  const start = () => {
    if (!needsConsent(job)) return submitJob();
    consentDialog.current?.openModal(consentRecord(job));
  };

  return {
    start,
    isSent,
    wasSent,
    /** Props for the dialogs that the screen renders: `<ModalConfirmIns {...submission.consent} />` and so on. */
    consent: {ref: consentDialog, openLoading: props.openLoading, onPress: submitJob},
    coupon: {ref: couponDialog, onSuccess: showSuccess},
    success: {ref: successDialog},
  };
}

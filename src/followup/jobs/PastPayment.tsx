import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {useLoad} from '@/components/screen/useLoad';
import {acc_payment} from '@/constants/payment/paymentCards';
import {withoutNulls} from '@/core/forms/given';
import {flowOfInsuranceType} from '@/core/lib/jobs/flows';
import {isByInstalments} from '@/core/lib/payment/channels';
import {GET_DETAIL_INSTALLMENT, GET_DETAIL_PAYMENT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {InstallmentContract} from '@/core/records/installment';
import type {PaidSale} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {countRecordedInstalments} from '@/core/session/begunJob';
import {AccorInstallment} from '@/dialogs/cards/instalment/AccorInstallment';
import {AccorTransfer} from '@/dialogs/cards/payment/AccorPayment';
import type {FollowJobRecord} from './jobRecord';

interface PastPaymentProps {
  job: FollowJobRecord;
}

/** A card with the payment of a past job. Loaded separately, so that the rest of the screen doesn't wait for it. */
function PaymentCard({job}: PastPaymentProps) {
  const isPaidInFull = !isByInstalments(job.chanel_main);
  const recordedCount = countRecordedInstalments(job.quo_num);
  const [initialRecordedCount] = useState(recordedCount);
  const {result, isLoading, hasFailed, load} = useLoad<PaidSale | InstallmentContract>(
    () => (isPaidInFull ? GET(GET_DETAIL_PAYMENT(job.quo_num)) : GET(GET_DETAIL_INSTALLMENT(job.quo_num))),
    // Reloads an instalment contract when the user returns to the screen, as they may have paid an instalment.
    {reloadOnFocus: !isPaidInFull, subject: recordedCount},
  );
  // Don't add other fields of the job: its amount and status would override those of an instalment that the user pays.
  const {quo_num, chanel_main, name, tel, number_car, idcar} = job;
  const jobFields: Omit<InstallmentContract, 'installments'> = {
    quo_num,
    chanel_main,
    name: name ?? '',
    tel,
    number_car,
    idcar,
    flow: flowOfInsuranceType(job.type_insure),
  };
  const payment = {...jobFields, installments: [], ...withoutNulls({...result})};
  return (
    <>
      {!result && isLoading && <SkeletonBox style={styles.waiting} />}
      {(result ? hasFailed : !isLoading) && <LoadNotice message="โหลดข้อมูลการจ่ายเงินไม่สำเร็จ" onRetry={load} />}
      {result && isPaidInFull && <AccorTransfer item={payment} value={[]} />}
      {/* Starts expanded after an instalment was paid from this card, as the user had the card open. */}
      {result && !isPaidInFull && (
        <AccorInstallment
          item={payment}
          value={recordedCount === initialRecordedCount ? [] : [0]}
          showContract={false}
        />
      )}
    </>
  );
}

/** The card with the payment details of a past job. Some payment methods have no such card. */
export const PastPayment = ({job}: PastPaymentProps) =>
  Object.hasOwn(acc_payment, job.chanel_main ?? '') ? (
    <View style={styles.card}>
      <PaymentCard key={job.chanel_main} job={job} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  card: {gap: normalize(12), marginTop: normalize(12)},
  waiting: {height: normalize(64)},
});

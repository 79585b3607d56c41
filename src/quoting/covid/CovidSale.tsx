import {type RefObject, useRef, useState} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {SubmittedJobCard} from '@/components/cards/SubmittedJobCard';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {CardForm} from '@/components/layout';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {SelectForm} from '@/components/sheets/SelectForm';
import {isSubmittedStatus} from '@/core/lib/jobs/status';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import type {FormField} from '@/core/types/form';
import {ApplicationForm} from './ApplicationForm';
import {CardCompareCovid_New} from './CardCompareCovid';
import {CardRemarkCovid} from './CardRemarkCovid';
import {CoverTypes} from './CoverTypes';
import {canOrder, isApplicationComplete, type LoadedSale, planWithCommission, postponedCoverPatch} from './covidForm';
import {orderBody, paidByQrPatch} from './covidPayment';
import {PaidBanner, PaymentSection} from './PaymentSection';
import {useApplicationForm} from './useApplicationForm';
import {useCoverTypeAndPlanChoice} from './useCoverTypeAndPlanChoice';
import {useOrder} from './useOrder';
import {useSaveApplication} from './useSaveApplication';
import {useThaiQrPayment} from './useThaiQrPayment';

/** Manages a COVID sale from selecting a plan to ordering the policy. */
function useCovidSale(screen: ScreenProps, sale: LoadedSale, onFile: (field: FormField) => void) {
  const form = useApplicationForm(sale, onFile);
  const {isCheck, isPay, quo_num} = form.values;

  const planChoice = useCoverTypeAndPlanChoice(sale, form);
  const {plan} = planChoice;
  const taxRate = Number(sale.defaults.per_tax) || 0;
  const figures = plan && isCheck ? planWithCommission(plan, taxRate) : undefined;
  const save = useSaveApplication(screen, form, figures);

  const [status, setStatus] = useState(sale.saved?.status);
  const checkPayment = useThaiQrPayment(screen, {
    quo_num,
    isPaid: Boolean(isPay),
    onPaymentNotified() {
      form.set(paidByQrPatch('Paid!', form.getLatest()));
      screen.openFlashMessage({type: 'success', header: 'ชำระเงินเรียบร้อยแล้ว'});
    },
    onPaymentFound: () => form.set(paidByQrPatch('Pay!', form.getLatest())),
    onOrderFound: setStatus,
  });

  /**
   * Postpones the cover if it can no longer start on the planned date. Returns a message with the new date, or
   * `undefined` if the date stays.
   */
  const postponeOutdatedCover = () => {
    const dates = postponedCoverPatch(form.getLatest());
    if (!dates) return undefined;
    form.set(dates);
    return `วันที่เริ่มคุ้มครองเปลี่ยนเป็น ${convertStrToFormat(dates.date_warranty, 'date_war')}`;
  };
  const {order, isOrdered} = useOrder(screen, postponeOutdatedCover);

  // The order button stays available after this device has sent the order, as the cover note may still be missing.
  const {isSent, isUncertain} = getOrCreateBegunJob(quo_num).submission;
  const isDone = isSubmittedStatus(status) && !isSent && !isUncertain;

  return {
    ...planChoice,
    form,
    taxRate,
    /** The amounts of the selected plan. `undefined` until the user has selected a plan and accepted its terms. */
    figures,
    save,
    checkPayment,
    order,
    isOrdered,
    /** The status of the sale if nothing is left to do on this page, otherwise `undefined`. */
    submittedStatus: isDone ? status : undefined,
  };
}

interface CovidSaleProps extends ScreenProps {
  sale: LoadedSale;
  /** Ref of the page's scroll view. */
  scrollView: RefObject<ScrollViewInstance | null>;
}

/**
 * The content of the COVID screen: the plans, their terms, the application and the payment. Each part appears when the
 * user has finished the previous one.
 */
export function CovidSale({sale, scrollView, ...screen}: CovidSaleProps) {
  const {saved} = sale;
  const picker = useRef<PicturePickerHandle>(null);
  const covidSale = useCovidSale(screen, sale, (field) => picker.current?.open(field));
  const {form, plan, offered, figures, taxRate, submittedStatus} = covidSale;
  const {typecovid, typeworkcovid, isCheck, isPay, quo_num} = form.values;

  if (submittedStatus) return <SubmittedJobCard status={submittedStatus} flow="COVID" />;
  return (
    <>
      {!saved && <CoverTypes selected={typecovid} onSelect={covidSale.changeType} />}
      {saved && isPay ? <PaidBanner /> : null}
      <CardCompareCovid_New
        items={offered.map((each) => ({...each, select: each === plan}))}
        isWaitRoute={Boolean(saved || isPay)}
        onPress={covidSale.pressPlan}
      />
      {!offered.length && (
        <CardForm>
          <EmptyComponent label="ไม่พบแพ็คเกจ" marginTop={0} />
        </CardForm>
      )}
      {plan && (
        <CardRemarkCovid items={plan} isCheck={isCheck} onChangeText={(ref, value) => form.set({[ref]: value})} />
      )}
      {figures && (
        <ApplicationForm
          screen={form}
          figures={figures}
          taxRate={taxRate}
          isComplete={isApplicationComplete(form.values)}
          onSave={quo_num ? undefined : covidSale.save}
          scrollView={scrollView}
        />
      )}
      {figures && quo_num && typeworkcovid ? (
        <PaymentSection
          screen={form}
          figures={figures}
          canOrder={!covidSale.isOrdered && canOrder(form.values)}
          onCheckPayment={covidSale.checkPayment}
          onOrder={() => covidSale.order(orderBody(form.getLatest(), figures))}
        />
      ) : null}
      <SelectForm {...form.sheet} />
      <PicturePicker ref={picker} onPicked={(picture, {ref = ''}) => form.set({[ref]: picture})} />
    </>
  );
}

import {useRef, useState} from 'react';
import {SubmittedJobCard} from '@/components/cards/SubmittedJobCard';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {CardForm} from '@/components/layout';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {SelectForm} from '@/components/sheets/SelectForm';
import {isSubmittedStatus} from '@/core/lib/jobs/status';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {getBegunJob} from '@/core/session/begunJob';
import {ApplicationForm} from './ApplicationForm';
import {CardCompareCovid_New} from './CardCompareCovid';
import {CardRemarkCovid} from './CardRemarkCovid';
import {CoverTypes} from './CoverTypes';
import {canOrder, canSave, type LoadedSale, planFigures, postponedCoverPatch} from './covidForm';
import {orderBody, paidPatch} from './covidPayment';
import {PaidBanner, PaymentSection} from './PaymentSection';
import {useApplicationForm} from './useApplicationForm';
import {useOrder} from './useOrder';
import {usePlanChoice} from './usePlanChoice';
import {useSaveApplication} from './useSaveApplication';
import {useThaiQrPayment} from './useThaiQrPayment';

interface CovidSaleProps extends ScreenProps {
  sale: LoadedSale;
  /** Scrolls to a vertical position on the page. */
  scrollTo: (y: number) => void;
}

/**
 * The content of the COVID screen after loading. The plans, their terms, the application and the payment appear one
 * after the other, each when the user has finished the previous part.
 */
export function CovidSale({sale, scrollTo, ...screen}: CovidSaleProps) {
  const {defaults, saved} = sale;
  const {openFlashMessage} = screen;
  const picker = useRef<PicturePickerHandle>(null);
  const form = useApplicationForm(sale, (field) => picker.current?.open(field));
  const {values: answers, getLatest} = form;
  const {typecovid, typeworkcovid, isCheck, isPay, quo_num} = answers;

  const {plan, offered, pressPlan, changeType} = usePlanChoice(sale, form);
  const taxRate = Number(defaults.per_tax) || 0;
  const figures = plan && planFigures(plan, taxRate);
  const save = useSaveApplication(screen, form, figures);

  const [status, setStatus] = useState(saved?.status);
  const checkPayment = useThaiQrPayment(screen, {
    quo_num,
    isPaid: Boolean(isPay),
    onPaymentNotified() {
      form.set(paidPatch('Paid!', getLatest()));
      openFlashMessage({type: 'success', header: 'ชำระเงินเรียบร้อยแล้ว'});
    },
    onPaymentFound: () => form.set(paidPatch('Pay!', getLatest())),
    onOrderFound: setStatus,
  });

  /**
   * Postpones the cover if it can no longer start on the selected date. Returns a message with the new date, or
   * `undefined` if the date stays.
   */
  const postponeOutdatedCover = () => {
    const dates = postponedCoverPatch(getLatest());
    if (!dates) return undefined;
    form.set(dates);
    return `วันที่เริ่มคุ้มครองเปลี่ยนเป็น ${convertStrToFormat(dates.date_warranty, 'date_war')}`;
  };
  const {order, isOrdered} = useOrder(screen, postponeOutdatedCover);

  const {isSent, isUncertain} = getBegunJob(quo_num).submission;
  // An order from this device may still lack its cover note, which the user can request again on this page.
  if (isSubmittedStatus(status) && !isSent && !isUncertain) return <SubmittedJobCard status={status} flow="COVID" />;

  return (
    <>
      {!saved && <CoverTypes selected={typecovid} onSelect={changeType} />}
      {saved && isPay ? <PaidBanner /> : null}
      <CardCompareCovid_New
        items={offered.map((each) => ({...each, select: each === plan}))}
        isWaitRoute={Boolean(saved || isPay)}
        onPress={pressPlan}
      />
      {!offered.length && (
        <CardForm>
          <EmptyComponent label="ไม่พบแพ็คเกจ" marginTop={0} />
        </CardForm>
      )}
      {plan && (
        <CardRemarkCovid items={plan} isCheck={isCheck} onChangeText={(ref, value) => form.set({[ref]: value})} />
      )}
      {figures && isCheck ? (
        <>
          <ApplicationForm
            screen={form}
            figures={figures}
            taxRate={taxRate}
            // A missing Thai QR payment doesn't make the application incomplete.
            isComplete={quo_num ? canOrder({...answers, isPay: true}) : canSave(answers)}
            onSave={quo_num ? undefined : save}
            scrollTo={scrollTo}
          />
          {quo_num && typeworkcovid ? (
            <PaymentSection
              screen={form}
              figures={figures}
              canOrder={!isOrdered && canOrder(answers)}
              onCheckPayment={checkPayment}
              onOrder={() => order(orderBody(getLatest(), figures))}
            />
          ) : null}
        </>
      ) : null}
      <SelectForm {...form.sheet} />
      <PicturePicker ref={picker} onPicked={(picture, {ref = ''}) => form.set({[ref]: picture})} />
    </>
  );
}

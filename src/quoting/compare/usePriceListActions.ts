import type {RefObject} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {useSaveSale} from '@/components/screen/useSaveSale';
import {delay} from '@/core/clock';
import {dispatch, getParams, route} from '@/core/navigation/navigate';
import {GENERATE_QUO_CAMPAIGN, GENERATE_QUO_PRB, SAVE_PLAN_AUTO, UPDATE_CUSTOMER_LOGS} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {MotorPlan} from '@/core/records/plan';
import type {IssuedQuotation, SavedQuotation} from '@/core/records/quotation';
import {sessionStore} from '@/core/session/sessionStore';
import type {ShowDiscountModalHandle} from '@/dialogs/modals/motor/discount/discountNotices';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import type {ComparisonAnswers} from './comparisonAnswers';
import * as requests from './planRequest';
import {useDriverAnswers} from './useDriverAnswers';

/** The settings for issuing a quotation for voluntary and for compulsory cover. */
const motorQuotation = {header: 'งานออโต้', path: GENERATE_QUO_CAMPAIGN, createBody: requests.motorQuotationBody};
const compulsoryQuotation = {header: 'พรบ', path: GENERATE_QUO_PRB, createBody: requests.compulsoryQuotationBody};

const openPayment = ({quo_num}: SavedQuotation) => dispatch('PaymentMem', {item: {quo_num}, flow: 'AUTO'}, true);

/**
 * Returns the actions of the price comparison: requesting a quotation, handling the answers about the driver, and for
 * members, buying a plan or saving it for later.
 */
export function usePriceListActions(
  props: ScreenProps,
  screen: FormScreen<ComparisonAnswers>,
  discountNotice: RefObject<ShowDiscountModalHandle | null>,
) {
  const params = getParams<'CompareAuto'>(props);
  const {item, flow, driverList} = params;
  const {getLatest} = screen;
  const request = useRequest(props);
  const saveSale = useSaveSale(props);
  const handleDriverAnswers = useDriverAnswers(screen, {params, request, discountNotice});

  /** Logs the selected plan or plans on the server. Failures are ignored. */
  const logChoice = (selected: MotorPlan | readonly MotorPlan[]) =>
    void POST(UPDATE_CUSTOMER_LOGS, {selected, uuid: getLatest().uuid}).catch(() => {});

  const quote = () => {
    const values = getLatest();
    const plans = requests.chosenPlans(values.pricelists, driverList);
    if (flow === 'PRB' && sessionStore.isMember)
      return saveSale(() => POST(SAVE_PLAN_AUTO, requests.memberCompulsoryBody(item, values, plans)), openPayment);

    const isMotor = flow === 'AUTO';
    const {header, path, createBody} = isMotor ? motorQuotation : compulsoryQuotation;
    const body = createBody(item, values, plans);
    const issueQuotation = async () => {
      await delay();
      const quotation = await POST(path, body);
      if (isMotor) logChoice(plans);
      return quotation;
    };
    const openQuotation = (quotation: IssuedQuotation) =>
      route('Quotation', {
        header,
        item: requests.comparedQuotationItem(flow, item, body, quotation, values.uuid),
      });
    return request(issueQuotation, openQuotation);
  };

  /**
   * Adds a plan to the member's waiting list. Opens the payment, unless the member saves the plan for later ("cart").
   */
  const buy = (plan: MotorPlan, type?: 'cart') => {
    const showAddedMessage = () =>
      props.openFlashMessage({type: 'success', header: 'เพิ่มรายการสำเร็จ', desc: 'ตรวจสอบที่หน้า รอแจ้งงาน'});
    const body = requests.memberMotorPlanBody(item, getLatest(), plan);
    const savePlan = () => {
      logChoice(plan);
      return POST(SAVE_PLAN_AUTO, body);
    };
    return saveSale(savePlan, type === 'cart' ? showAddedMessage : openPayment);
  };

  return {quote, buy, handleDriverAnswers};
}

import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {useSaveSale} from '@/components/screen/useSaveSale';
import {getServiceURL, getUrlQuo} from '@/core/lib/jobs/servicePickers';
import {dispatch, getParams, route} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import type {NonMotorPlan} from '@/core/records/nonMotor';
import type {SavedQuotation} from '@/core/records/quotation';
import {type Comparison, memberPlanBody, nonMotorQuotationBody, nonMotorQuotationItem} from './planRequest';

/**
 * Returns functions for the plans of a price comparison: `quote` issues a quotation, `buy` saves a plan for a member.
 */
export function useNonMotorQuoting(props: ScreenProps, getAnswers: () => Comparison['values']) {
  const {flow, header, items} = getParams<'CompareNonMotor'>(props);
  const request = useRequest(props);
  const saveSale = useSaveSale(props);
  const getComparison = (): Comparison => ({flow, header, items: items ?? {}, values: getAnswers()});

  const quote = (plans: readonly NonMotorPlan[]) => {
    const comparison = getComparison();
    const body = nonMotorQuotationBody(comparison, plans);
    return request(
      () => POST(getServiceURL('quo', flow) ?? '', body),
      (quotation) => route('Quotation', {header, item: nonMotorQuotationItem(comparison, body, quotation)}),
    );
  };

  /** Saves a plan for a member, then opens its payment. With `cart`, the plan only goes to the waiting list. */
  const buy = (plan: NonMotorPlan, type?: 'cart') => {
    const body = memberPlanBody(getComparison(), plan);
    const showSaved = () =>
      props.openFlashMessage({type: 'success', header: 'เพิ่มรายการสำเร็จ', desc: 'ตรวจสอบที่หน้า รอแจ้งงาน'});
    const openPayment = ({quo_num}: SavedQuotation) =>
      dispatch('PaymentMemNon', {item: {quo_num, type_insure: body.type_insure}, flow}, true);
    return saveSale(() => POST(getUrlQuo(flow), body), type === 'cart' ? showSaved : openPayment);
  };

  return {quote, buy};
}

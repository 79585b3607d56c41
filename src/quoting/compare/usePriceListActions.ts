import {type RefObject, useEffect} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {useSaveSale} from '@/components/screen/useSaveSale';
import {delay} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {dispatch, getParams, route} from '@/core/navigation/navigate';
import {
  CUSTOMIZE_THANACHART,
  GENERATE_QUO_CAMPAIGN,
  GENERATE_QUO_PRB,
  SAVE_PLAN_AUTO,
  UPDATE_CUSTOMER_LOGS,
} from '@/core/net/endpoints';
import {joinResponses} from '@/core/net/joinResponses';
import {POST} from '@/core/net/request';
import type {AnsweredPrice, MotorPlan} from '@/core/records/plan';
import type {IssuedQuotation, SavedQuotation} from '@/core/records/quotation';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import type {ShowDiscountModalHandle} from '@/dialogs/modals/motor/discount/discountNotices';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import type {KpiQuestion} from '@/forms/motor/driverQuestions';
import {driverDiscount, THANACHART, toDriverAnswers, withCustomizedPlan, withDriverDiscount} from './driverDiscount';
import * as requests from './planRequest';

/** Fetches the plans' premiums after the discount for the answers about the driver. */
async function fetchAnsweredPrices(plans: readonly MotorPlan[], answers: OpenRecord) {
  const responses = await Promise.all(
    plans.map(({data}) =>
      POST(CUSTOMIZE_THANACHART, {amount_inc: data.amount_inc_before_customize, nonTariffList: answers}),
    ),
  );
  const prices = responses.map(({result}) => result);
  return joinResponses(responses, prices);
}

const openPayment = ({quo_num}: SavedQuotation) => dispatch('PaymentMem', {item: {quo_num}, flow: 'AUTO'}, true);

/**
 * Returns the actions of the price comparison: requesting a quotation, handling the answers about the driver, and for
 * members, buying a plan or saving it for later.
 */
export function usePriceListActions(
  props: ScreenProps,
  {getLatest, set}: FormScreen,
  discountNotice: RefObject<ShowDiscountModalHandle | null>,
) {
  const {item, flow, driverList, answer, tariffList, state} = getParams<'CompareAuto'>(props);
  const request = useRequest(props);
  const saveSale = useSaveSale(props);

  /** Logs the selection on the server. Failures are ignored. */
  const logChoice = (selected: unknown) =>
    void POST(UPDATE_CUSTOMER_LOGS, {selected, uuid: getLatest().uuid}).catch(() => {});

  const quote = () => {
    const values = getLatest();
    const plans = requests.chosenPlans(values.pricelists, driverList);
    if (flow === 'PRB' && sessionStore.isMember)
      return saveSale(() => POST(SAVE_PLAN_AUTO, requests.memberCompulsoryRequest(item, values, plans)), openPayment);

    const isMotor = flow === 'AUTO';
    const body = (isMotor ? requests.campaignRequest : requests.compulsoryRequest)(item, values, plans);
    const issueQuotation = async () => {
      await delay();
      const quotation = await POST(isMotor ? GENERATE_QUO_CAMPAIGN : GENERATE_QUO_PRB, body);
      if (isMotor) logChoice(plans);
      return quotation;
    };
    const openQuotation = (quotation: IssuedQuotation) =>
      route('Quotation', {
        header: isMotor ? 'งานออโต้' : 'พรบ',
        item: requests.comparedQuotationItem(flow, item, body, quotation, values.uuid),
      });
    return request(issueQuotation, openQuotation);
  };

  /**
   * Adds a plan to the member's waiting list. Opens the payment, unless the member saves the plan for later ("cart").
   */
  const buy = (plan: OpenRecord, type?: 'cart') => {
    const showAddedMessage = () =>
      props.openFlashMessage({type: 'success', header: 'เพิ่มรายการสำเร็จ', desc: 'ตรวจสอบที่หน้า รอแจ้งงาน'});
    const body = requests.memberPlanRequest(item, getLatest(), plan as MotorPlan);
    const savePlan = () => {
      logChoice(plan);
      return POST(SAVE_PLAN_AUTO, body);
    };
    return saveSale(savePlan, type === 'cart' ? showAddedMessage : openPayment);
  };

  /** Opens the dialog with a plan's discount, after the loading card has had time to close. */
  const showDiscount = async ({company_name}: MotorPlan, discount: number) => {
    await delay();
    discountNotice.current?.openModal({discount, company_name});
  };

  /** Updates the discounts of all plans of the insurer, and shows the discount of the plan whose button was pressed. */
  const applyDriverDiscounts = (pressed: MotorPlan, answers: OpenRecord) => {
    const pricelists: readonly MotorPlan[] = getLatest().pricelists;
    const repriced = pricelists.filter((plan) => plan === pressed || isSet(plan.customize_thanachart));
    const showPrices = (prices: readonly AnsweredPrice[]) => {
      const priceOf = (plan: MotorPlan) => prices[repriced.indexOf(plan)];
      const own = priceOf(pressed);
      const discount = driverDiscount(pressed, own);
      set({
        ThanachartCustomize: {answer: answers, discountPercent: own.percent},
        pricelists: pricelists.map((plan) => {
          const price = priceOf(plan);
          return price ? withDriverDiscount(plan, answers, price) : plan;
        }),
      });
      void showDiscount(pressed, discount);
    };
    return request(() => fetchAnsweredPrices(repriced, answers), showPrices);
  };

  const handleDriverAnswers = (answered: KpiQuestion[], plan: OpenRecord) => {
    const answers = toDriverAnswers(answered);
    if (plan.company_name === THANACHART) return void applyDriverDiscounts(plan as MotorPlan, answers);
    set({answer: answers});
    route('Customize', {
      flow,
      state: {...item, ...plan},
      answer: {...answers, province: item.selectprovince_car},
    });
  };

  // The `Customize` screen returns the plan in the route parameters, which stay set. The plan is only applied once,
  // because other prices may have been loaded later.
  useEffect(() => {
    if (answer && state) set({pricelists: withCustomizedPlan(getLatest().pricelists, state, {answer, tariffList})});
  }, [answer, state, tariffList, getLatest, set]);

  return {quote, buy, handleDriverAnswers};
}

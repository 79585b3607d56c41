import {type RefObject, useEffect} from 'react';
import type {Request} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {route} from '@/core/navigation/navigate';
import type {Routes} from '@/core/navigation/routes';
import {CUSTOMIZE_THANACHART} from '@/core/net/endpoints';
import {joinResponses} from '@/core/net/joinResponses';
import {POST} from '@/core/net/request';
import type {DiscountedPrice, DriverAnswers, MotorPlan} from '@/core/records/plan';
import type {OpenRecord} from '@/core/types/records';
import type {ShowDiscountModalHandle} from '@/dialogs/modals/motor/discount/discountNotices';
import type {Answers} from '@/forms/fields/useFormScreen';
import type {KpiQuestion} from '@/forms/motor/driverQuestions';
import type {ComparisonAnswers} from './comparisonAnswers';
import {
  driverDiscount,
  premiumBeforeCustomizing,
  THANACHART,
  toDriverAnswers,
  withCustomizedPlan,
  withDriverDiscounts,
} from './driverDiscount';

/** Fetches the plans' premiums, including the discount for the answers about the driver. */
async function fetchDiscountedPrices(plans: readonly MotorPlan[], answers: DriverAnswers) {
  const responses = await Promise.all(
    plans.map(({data}) =>
      POST(CUSTOMIZE_THANACHART, {amount_inc: premiumBeforeCustomizing(data), nonTariffList: answers}),
    ),
  );
  const prices = new Map(plans.map((plan, index) => [plan, responses[index].result]));
  return joinResponses(responses, prices);
}

interface DriverAnswersOptions {
  params: Routes['CompareAuto'];
  /** Also used to request the quotation, so that new premiums and a quotation can't be requested at the same time. */
  request: Request;
  discountNotice: RefObject<ShowDiscountModalHandle | null>;
}

/**
 * Returns a function that handles the answers about the driver: depending on the insurer, it updates the premiums or
 * opens the `Customize` screen. The hook also updates the plan that the user customises on that screen.
 */
export function useDriverAnswers(
  {getLatest, set}: Pick<Answers<ComparisonAnswers>, 'getLatest' | 'set'>,
  {params, request, discountNotice}: DriverAnswersOptions,
) {
  const {item, flow, answer, tariffList, state} = params;

  /**
   * Updates the discounts of all plans that the answers affect, and shows the discount of the plan whose discount
   * button was pressed.
   */
  const applyDriverDiscounts = (pressed: MotorPlan, answers: DriverAnswers) => {
    const plans = getLatest().pricelists;
    const repriced = plans.filter((plan) => plan === pressed || isSet(plan.customize_thanachart));
    const showDiscount = async (discount: number) => {
      // The notice can only open after the loading card has closed.
      await delay();
      discountNotice.current?.openModal({discount, company_name: pressed.company_name});
    };
    return request(
      () => fetchDiscountedPrices(repriced, answers),
      (prices) => {
        const price = prices.get(pressed) as DiscountedPrice;
        const discount = driverDiscount(pressed, price);
        set({
          ThanachartCustomize: {answer: answers, discountPercent: price.percent},
          pricelists: withDriverDiscounts(plans, answers, prices),
        });
        void showDiscount(discount);
      },
    );
  };

  // Updates the price list when the user returns from the `Customize` screen with a customised plan. Not repeated when
  // other prices are loaded, as the plan doesn't belong to them.
  useEffect(() => {
    if (answer && state) set({pricelists: withCustomizedPlan(getLatest().pricelists, state, {answer, tariffList})});
  }, [answer, state, tariffList, getLatest, set]);

  return (answered: KpiQuestion[], pressed: OpenRecord) => {
    // `ModalQuestions` returns the plan with which it was opened.
    const plan = pressed as MotorPlan;
    const answers = toDriverAnswers(answered);
    if (plan.company_name === THANACHART) return void applyDriverDiscounts(plan, answers);
    set({answer: answers});
    route('Customize', {
      flow,
      state: {...item, ...plan},
      answer: {...answers, province: item.selectprovince_car},
    });
  };
}

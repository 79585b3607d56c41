/*
 * Calculates prices for motor plans and compulsory insurance, and adjusts them to the customer's
 * wishes. A price search stores its plans in `world.plans`, and a later customisation looks its
 * plan up there, so the search has to come first.
 */
import {randomUUID} from 'node:crypto';
import {CAL_PREMIUM, CUSTOMIZE_THANACHART, GET_PRICE_AUTO, GET_PRICE_PRB} from '@/core/net/endpoints';
import type {MotorPrices} from '@/core/records/plan';
import {notFound} from '../http/refusal';
import {post, type Route} from '../http/routes';
import {amountOf, baht} from '../world/money';
import {answerDiscount, compulsoryPlans, customisedPremium, motorPlans} from '../world/motorPrices';

export const pricelist: Route[] = [
  post(
    GET_PRICE_AUTO,
    ({body, world}): MotorPrices => {
      const items = motorPlans(body);
      // The key is converted to a string because `CAL_PREMIUM` looks plans up by the text in the
      // request.
      for (const plan of items) world.plans.set(String(plan.plan_uuid), plan);
      return {uuid: randomUUID(), items};
    },
    {idcar: 'รหัสรถ', type: 'ประเภทประกัน'},
  ),
  post(GET_PRICE_PRB, ({body}): MotorPrices => ({uuid: randomUUID(), items: compulsoryPlans(body)}), {idcar: 'รหัสรถ'}),
  post(
    CAL_PREMIUM,
    ({body, world}) => {
      const plan = world.plans.get(body.plan_uuid ?? '');
      if (!plan) throw notFound('แผนประกัน');
      const totalPrem = customisedPremium(plan, body);
      return {totalPrem, discountCommision: amountOf(body.commission)};
    },
    {plan_uuid: 'แผนประกัน'},
  ),
  post(
    CUSTOMIZE_THANACHART,
    ({body}) => {
      // `answerDiscount` gives a fraction. For 0.05, `percent` is 5, and a premium of 10000
      // becomes 10000 * 0.95 = 9500, rounded to whole baht.
      const percent = baht(answerDiscount(body.nonTariffList) * 100);
      return {percent, amount_inc: Math.round(amountOf(body.amount_inc) * (1 - percent / 100))};
    },
    {amount_inc: 'เบี้ยประกัน'},
  ),
];

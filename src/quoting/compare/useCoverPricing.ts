import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {roundToSatang} from '@/core/lib/payment/figures';
import {getParams} from '@/core/navigation/navigate';
import {CAL_PREMIUM} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {CoverAmounts} from '@/core/records/plan';
import type {ValueMap} from '@/core/types/form';
import {useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import {findChangedCovers} from './customizedPlanParams';
import {premiumBeforeCustomizing} from './driverDiscount';

interface CoverPrice {
  /** The new amounts of the covers that the user has changed. */
  tariffList: CoverAmounts;
  /** Reduction of the premium in baht; negative if the premium has increased. */
  discount: number;
}

/** Manages the covers that the user selects for a plan, and fetches the premium for them. */
export function useCoverPricing(props: ScreenProps) {
  const {state: plan, answer} = getParams<'Customize'>(props);
  const {data, specific_data = {}, reshaped} = plan;
  const request = useRequest(props, {latestWins: true});
  /** The premiums that the server has returned, keyed by the changed covers. */
  const premiums = useRef(new Map<string, number>()).current;
  const [price, setPrice] = useState<CoverPrice>();
  // If the plan was customised before, the form starts with the covers that were selected then.
  const covers = useAnswers<ValueMap>(() => ({...specific_data, ...reshaped?.tariffList}));

  /**
   * Resolves to the premium with the changed covers, or to `undefined` if it can't be calculated or a newer request has
   * been sent.
   */
  const fetchPremium = async (tariffList: CoverAmounts): Promise<number | undefined> => {
    const combination = JSON.stringify(tariffList);
    if (premiums.has(combination)) return premiums.get(combination);
    const body = {plan_uuid: plan.plan_uuid, nonTariffList: answer, commission: Number(data.com_sp), tariffList};
    const isPriced = await request(
      () => POST(CAL_PREMIUM, body),
      ({totalPrem}) => premiums.set(combination, Number(totalPrem)),
      {failedMessage: 'ไม่สามารถคำนวณเบี้ยได้'},
    );
    return isPriced ? premiums.get(combination) : undefined;
  };

  /** Fetches the premium for the selected covers, then stores both. If this fails, the previous covers are kept. */
  const applyCovers = async (selected: CoverAmounts): Promise<CoverPrice | undefined> => {
    const tariffList = findChangedCovers(selected, specific_data);
    const premium = await fetchPremium(tariffList);
    if (premium === undefined) return undefined;
    const newPrice = {tariffList, discount: roundToSatang(premiumBeforeCustomizing(data) - premium)};
    covers.set(selected);
    setPrice(newPrice);
    return newPrice;
  };

  const screen = useFormFields(covers, {
    onChange({ref, value}, values) {
      void applyCovers({...values, [ref]: value});
      return false;
    },
  });
  return {screen, price, applyCovers};
}

/*
 * Loads the plans of a saved motor quotation and hands them to the shared plan list, together with
 * callbacks for choosing a plan and opening the payment. The quotation's number and `prb` come
 * from the navigation parameters, and `prb` decides which endpoint is asked. The loaded answer is
 * merged over those parameters, and its flow travels on to the payment screen.
 */
import {PlansToBuy} from '@/components/cards/PlansToBuy';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {isSet} from '@/core/forms/given';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_4_PLANAUTO, GET_4_PLANPRB, GET_DETAIL_PLAN, SELECT_PLAN} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {QuotationToPay} from '@/core/records/payment';
import type {SoldPolicy} from '@/core/records/policy';
import type {SavedPlan, SavedPlans} from '@/core/records/quotation';
import {sessionStore} from '@/core/session/sessionStore';
import {AccorHeadList} from '@/dialogs/cards/jobs/AccorHeadList';
import {CardSelect} from './CardSelect';

/**
 * A value of 0 counts as not customized, while '1' counts as customized.
 */
const isCustomized = ({tanachart_customize}: SavedPlan) => isSet(tanachart_customize);

/** The screen on which the user selects a plan of a saved motor quotation. */
const DetailWait = (props: ScreenProps) => {
  const {item} = getParams<'DetailWait'>(props);
  const {quo_num, prb} = item;
  const path = prb === 'yeson' ? GET_4_PLANPRB : GET_4_PLANAUTO;
  const {result, ...load} = useLoad(() => GET(path(quo_num)));
  // The loaded fields win over those of the list item. Until the answer is there, `result` is
  // undefined and spreads to nothing, so the header shows what the item already contains.
  const quotation: SoldPolicy & SavedPlans = {...item, ...result};
  const {flow, type, repair_type} = quotation;

  // Sends the plan's own figures along with its name, which goes out as `cusnop`. The customized
  // value is left undefined unless it is set, so a plain 0 isn't passed on.
  const selectPlan = (plan: SavedPlan) => {
    const {p_name, assured_insurance_capital1, amount_inc, amount_prb, company, deductible, tanachart_customize} = plan;
    return POST(SELECT_PLAN, {
      quo_num,
      cusnop: p_name,
      assured_insurance_capital1,
      amount_inc,
      amount_prb,
      company,
      deductible,
      tanachart_customize: isCustomized(plan) ? tanachart_customize : undefined,
    });
  };
  // Called without a plan when a payment already exists; the customized value is then undefined.
  // With a plan, the raw value goes along, even a 0 that the selection request leaves out.
  const openPayment = (plan?: SavedPlan) => {
    const quotation: QuotationToPay = {quo_num, tanachart_customize: plan?.tanachart_customize};
    return route(sessionStore.isMember ? 'PaymentMem' : 'Payment', {item: quotation, flow});
  };

  return (
    <PlansToBuy
      header={<AccorHeadList item={quotation} address={0} />}
      plans={result?.plans}
      Card={CardSelect}
      sharedValues={{type, repair_type}}
      paymentPath={GET_DETAIL_PLAN(quo_num)}
      load={load}
      choose={selectPlan}
      openPayment={openPayment}
    />
  );
};

export default screenWrapper()(DetailWait);

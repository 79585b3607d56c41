/*
 * Loads the plans of one saved quotation and hands them to a shared list screen, together with the
 * callbacks that choose a plan and open its payment. The quotation comes from the navigation
 * parameters, and its number and line of business are sent with the load. The response is merged
 * into that record, which then feeds the header, the values shared by the cards and the payment
 * path. Choosing a plan posts it to the server, while opening the payment only navigates.
 */
import {PlansToBuy} from '@/components/cards/PlansToBuy';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_NON_PLANAUTO, SELECT_PLAN_NON} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {SavedPlan} from '@/core/records/quotation';
import {sessionStore} from '@/core/session/sessionStore';
import {AccorHeadNon} from '@/dialogs/cards/jobs/AccorHeadList';
import {CardSelectNonmotor} from '../cards/CardSelectNonmotor';

/** Lists the plans of a saved non-motor quotation, each with a button for buying it. */
const DetailWaitNon = (props: ScreenProps) => {
  const {item} = getParams<'DetailWaitNon'>(props);
  const {quo_num} = item;
  const {result, ...load} = useLoad(() => POST(GET_NON_PLANAUTO, {quo_num, flow: item.flow}));
  // Fields of the response replace those of the saved item. The line of business is the exception:
  // the item's own `flow` wins, and the response supplies it only if the item has none.
  const quotation = {...item, ...result, flow: item.flow ?? result?.flow};
  const {flow, type_insure, type, material_type} = quotation;

  const choose = ({p_name, assured_insurance_capital1, amount_inc, company}: SavedPlan) =>
    POST(SELECT_PLAN_NON, {flow, quo_num, cusnop: p_name, assured_insurance_capital1, amount_inc, company});
  // Includes the insurance type, as the payment screen needs it for some lines of business.
  const openPayment = (plan?: SavedPlan) =>
    route(sessionStore.isMember ? 'PaymentMemNon' : 'PaymentNon', {item: {type_insure, ...plan, quo_num, flow}});

  return (
    <PlansToBuy
      header={<AccorHeadNon item={quotation} />}
      plans={result?.plans}
      Card={CardSelectNonmotor}
      sharedValues={{type, material_type, flow}}
      paymentPath={getServiceURL('payment', flow ?? '', quo_num, type_insure) ?? ''}
      load={load}
      choose={choose}
      openPayment={openPayment}
    />
  );
};

export default screenWrapper()(DetailWaitNon);

/*
 * Connects the route of a paid group job to its page and form. `JobPage` loads the job by its
 * quotation number and shows the payment cards meanwhile. Once loaded, the data is joined with the
 * route's `state` as `record` and given to `GroupForm`.
 */
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {AccorCustomerNonMotor} from '@/dialogs/cards/jobs/AccorCustomerNonMotor';
import {AccorPaymentNon} from '@/dialogs/cards/payment/AccorPayment';
import {GroupForm} from './GroupForm';
import {JobPage} from './JobPage';

/** The first step of a paid job for group insurance: the policyholder and the delivery of the policy. */
const Work1Non = (props: ScreenProps) => {
  const {item, state, flow} = getParams<'Work1Non'>(props);
  const cards = (
    <>
      <AccorCustomerNonMotor item={state} flow={flow} value={[]} />
      <AccorPaymentNon item={state} value={[]} />
    </>
  );
  return (
    <JobPage quo_num={item.quo_num} cards={cards}>
      {(loaded, scrollView) => (
        <GroupForm job={{...loaded, record: state}} item={item} flow={flow} scrollView={scrollView} />
      )}
    </JobPage>
  );
};

export default screenWrapper()(Work1Non);

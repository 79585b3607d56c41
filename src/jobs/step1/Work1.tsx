import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {AccorCustomer} from '@/dialogs/cards/jobs/AccorCustomer';
import {AccorPayment} from '@/dialogs/cards/payment/AccorPayment';
import {JobForm} from './JobForm';
import {JobPage} from './JobPage';
import {parseNamedDrivers} from './namedDrivers';

/** The first step of a paid motor job: the policyholder, the delivery of the policy, the drivers and the car. */
const Work1 = (props: ScreenProps) => {
  const {item, state, flow} = getParams<'Work1'>(props);
  const drivers = parseNamedDrivers(state.drivers);
  const cards = (
    <>
      <AccorCustomer item={state} value={[]} />
      <AccorPayment item={state} value={[]} />
    </>
  );
  return (
    <JobPage quo_num={item.quo_num} cards={cards}>
      {(loaded, scrollView) => (
        <JobForm {...props} job={{...loaded, record: state, drivers}} item={item} flow={flow} scrollView={scrollView} />
      )}
    </JobPage>
  );
};

export default screenWrapper()(Work1);

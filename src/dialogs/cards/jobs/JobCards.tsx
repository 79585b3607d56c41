import type {PolicyHolder, SoldPolicy} from '@/core/records/policy';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {AccorCar} from '@/dialogs/cards/motor/AccorCar';
import {AccorHeadList} from './AccorHeadList';
import {AccorInsurance} from './AccorInsurance';

interface JobCardsProps extends AccorCardProps<SoldPolicy> {
  /** What is known better of the customer than by the job. */
  customer?: PolicyHolder & Pick<SoldPolicy, 'number_car'>;
  address?: 0 | 1;
}

/** Whose job it is, the car if it is about one, and the policy. `value` opens the first card. */
export const JobCards = ({item, customer, ...head}: JobCardsProps) => (
  <>
    <AccorHeadList item={{...item, ...customer}} {...head} />
    {item.type_insure === 'ประกันรถ' && <AccorCar item={item} value={[]} />}
    <AccorInsurance item={item} value={[]} />
  </>
);

import type {PolicyHolder, SoldPolicy} from '@/core/records/policy';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {AccorCar} from '@/dialogs/cards/motor/AccorCar';
import {AccorHeadList} from './AccorHeadList';
import {AccorInsurance} from './AccorInsurance';

interface JobCardsProps extends AccorCardProps<SoldPolicy> {
  /** Customer data for the first card. Overrides the data in `item`. */
  customer?: PolicyHolder & Pick<SoldPolicy, 'number_car'>;
  /** 0 hides the customer's addresses. */
  address?: 0 | 1;
}

/** The cards of a job: policyholder, car (for motor jobs) and policy. Only the first card can start expanded. */
export const JobCards = ({item, customer, ...head}: JobCardsProps) => (
  <>
    <AccorHeadList item={{...item, ...customer}} {...head} />
    {item.type_insure === 'ประกันรถ' && <AccorCar item={item} value={[]} />}
    <AccorInsurance item={item} value={[]} />
  </>
);

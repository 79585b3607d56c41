import {LifePlanAndSubDetail} from '@/components/cards/LifePlanAndSubDetail';
import {EmptyHeight} from '@/components/display/Blank';
import {customer_life_detail} from '@/constants/jobs/customerCards';
import type {LifeCustomer} from '@/core/records/life';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DecoratedRows} from '@/dialogs/cards/frame/DetailRows';

/** Card with the customer, plan, riders and premium of a life quotation. */
export const AccorLifeCustomerDetail = ({item, value}: AccorCardProps<LifeCustomer>) => (
  <AccorCard icon="profile" title="ข้อมูลลูกค้า" value={value}>
    <DecoratedRows rows={customer_life_detail} item={item} />
    {item.DetailObj && (
      <>
        <EmptyHeight />
        <LifePlanAndSubDetail Data={item.DetailObj} />
      </>
    )}
  </AccorCard>
);

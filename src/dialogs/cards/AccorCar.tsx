import {acc_car} from '@/constants/rows/carCards';
import {AccorCard, type AccorCardProps} from './frame/AccorCard';
import {cardStyles} from './frame/cardStyles';
import {DetailRows} from './frame/DetailRows';

/** The insured car of a job. */
export const AccorCar = ({item, value}: AccorCardProps) => (
  <AccorCard icon="icon_car" title="ข้อมูลรถยนต์" value={value} index={1}>
    <DetailRows
      rows={acc_car}
      item={item}
      valueStyle={({ref}) => ref === 'number_car' && cardStyles.value_profile_highlight}
    />
  </AccorCard>
);

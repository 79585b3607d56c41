import {acc_car} from '@/constants/motor/carCards';
import type {PolicyFacts} from '@/core/records/policy';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {cardStyles} from '@/dialogs/cards/frame/cardStyles';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';

/** Card with the insured car of a job. */
export const AccorCar = ({item, value}: AccorCardProps<PolicyFacts>) => (
  <AccorCard icon="icon_car" title="ข้อมูลรถยนต์" value={value} index={1}>
    <DetailRows
      rows={acc_car}
      item={item}
      valueStyle={({ref}) => ref === 'number_car' && cardStyles.value_profile_highlight}
    />
  </AccorCard>
);

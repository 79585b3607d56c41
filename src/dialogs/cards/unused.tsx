import {LabelRows} from '@/components/inputs/LabelRow';
import {acc_car_2, acc_life_detail, arr_code} from '@/constants/unused';
import {AccorCard, type AccorCardProps} from './frame/AccorCard';
import {DecoratedRows, DetailRows} from './frame/DetailRows';

// Cards that only the gallery shows. No screen imports them, so that they are part of no build of the app.

export const AccorLifeDetail = ({item, value}: AccorCardProps) => (
  <AccorCard icon="life" title="รายละเอียดเบื้องต้น" value={value}>
    <DecoratedRows rows={acc_life_detail} item={item} />
  </AccorCard>
);

export const AccorCode = ({item, value}: AccorCardProps) => (
  <AccorCard icon="document" title="ข้อมูลใบคำขอ" value={value}>
    <LabelRows rows={arr_code} item={item} />
  </AccorCard>
);

export const AccorCar2 = ({item, value}: AccorCardProps) => (
  <AccorCard icon="icon_car" title="ข้อมูลรถยนต์" value={value} index={1}>
    <DetailRows rows={acc_car_2} item={item} />
  </AccorCard>
);

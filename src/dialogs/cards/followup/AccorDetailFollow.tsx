import {View} from 'react-native';
import {LabelRows} from '@/components/inputs/LabelRow';
import {arr_detail_endorse, arr_detail_follow, detail_follow_ins} from '@/constants/jobs/detailCards';
import type {EndorseReportRow, PolicyChaseRow} from '@/core/records/followup';
import type {SoldPolicy} from '@/core/records/policy';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import type {RowsOf} from '@/core/types/tables';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';

const Rows = <Item extends OpenRecord>({rows, item}: {rows: RowsOf<Item>; item: Item}) => (
  <View style={{gap: normalize(4)}}>
    <LabelRows rows={rows} item={item} />
  </View>
);

/** Rows with the quotation number and the customer, shown above the reminders to the insurer. */
export const PolicyRows = ({item}: {item: Partial<PolicyChaseRow>}) => (
  <Rows<Partial<PolicyChaseRow>> rows={detail_follow_ins} item={item} />
);

/** Card with the details of a sold policy. */
export const AccorDetailFollow = ({item, value}: AccorCardProps<SoldPolicy>) => (
  <AccorCard icon="icons_insurance" title="ข้อมูลประกันภัย" value={value}>
    <Rows rows={arr_detail_follow} item={item} />
  </AccorCard>
);

/** Card with the job to which an endorsement belongs. */
export const AccorDetailEndorse = ({item, value}: AccorCardProps<EndorseReportRow>) => (
  <AccorCard icon="icons_insurance" title="ข้อมูลเพิ่มเติม" value={value}>
    <Rows rows={arr_detail_endorse} item={item} />
  </AccorCard>
);

import {frozen} from '@/core/frozen';
import {normalize} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import type {FieldOption, FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

/** A cover of a motor plan with a selectable amount. */
export interface CoverageChoice {
  label: string;
  /** Code of the cover, such as `TPPD`. The selectable amounts and the selected one are stored under this key. */
  ref: string;
  tooltip: string;
  /** Field for selecting the amount. */
  option: FormField;
}

export interface CoverageGroup {
  title: string;
  data_item: readonly CoverageChoice[];
}

const choice = (ref: string, label: string, tooltip: string): CoverageChoice => ({
  label,
  ref,
  tooltip,
  option: {
    id: 1,
    ref,
    type: 'RADIOSQUARE',
    data: [],
    fontInput: {fontSize: size.s16},
    btnStyle: {paddingHorizontal: normalize(25), paddingVertical: normalize(2)},
    containerStyle: {marginVertical: normalize(8)},
  },
});

export const protection_rate = frozen<readonly CoverageGroup[]>([
  {
    title: 'ความคุ้มครองต่อบุคคลภายนอก',
    data_item: [
      choice('TPBI/person', 'คุ้มครองสูงสุด / คน', 'ความคุ้มครองความเสียหายต่อชีวิต ร่างกาย หรืออนามัย ต่อคน'),
      choice('TPBI/Accident', 'คุ้มครองสูงสุด / ครั้ง', 'ความคุ้มครองความเสียหายต่อชีวิต ร่างกาย หรืออนามัยสูงสุด ต่อครั้ง'),
      choice('TPPD', 'ต่อทรัพย์สินสูงสุด', 'ความคุ้มครองความเสียหายต่อทรัพย์สินบุคคลภายนอก'),
    ],
  },
  {
    title: 'ความคุ้มครองอุบัติเหตุ / ค่ารักษา',
    data_item: [
      choice('MV03', 'ประกันตัวผู้ขับขี่', 'วงเงินในการประกันตัวผู้ขับขี่'),
      choice('MV01', 'อุบัติเหตุส่วนบุคคล', 'จ่ายผู้ขับขี่และผู้โดยสาร'),
      choice('MV02', 'ค่ารักษาพยาบาล', 'ความคุ้มครองค่ารักษาพยาบาลให้บุคคลในรถ'),
    ],
  },
]);

/** Returns the covers of a motor plan, with the amounts to select from if the plan offers several. */
export const coverageChoices = (offered: OpenRecord): CoverageGroup[] =>
  protection_rate.map((group) => ({
    ...group,
    data_item: group.data_item.map((item) => {
      const amounts: readonly FieldOption[] | undefined = offered[item.ref];
      return {...item, option: {...item.option, data: amounts && amounts.length > 1 ? amounts : []}};
    }),
  }));

import type {Ref} from 'react';
import {LabelRows} from '@/components/inputs/LabelRow';
import {InfoSheet} from '@/components/sheets/InfoSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {form_info_auto} from '@/constants/nonmotor/sheets';
import type {OpenRecord} from '@/core/types/records';
import type {SheetHandle} from '@/core/types/sheets';

export type RBInfoHandle = SheetHandle<[plan: OpenRecord]>;

/** A bottom sheet that shows what a motor plan covers. */
export function RBInfo({ref}: {ref?: Ref<RBInfoHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [{company_name, company, data} = {} as OpenRecord] = values;
  return (
    <InfoSheet visible={visible} onClose={close} title={`ข้อมูลความคุ้มครอง ${company_name || company || ''}`}>
      {data && <LabelRows rows={form_info_auto} item={data} />}
    </InfoSheet>
  );
}

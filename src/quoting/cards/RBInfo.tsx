/*
 * Shows a plan's cover in a sheet that the parent opens through a ref, passing the plan as the
 * only argument.
 */
import type {Ref} from 'react';
import {LabelRows} from '@/components/inputs/LabelRow';
import {InfoSheet} from '@/components/sheets/InfoSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {form_info_auto} from '@/constants/nonmotor/sheets';
import type {MotorPlan} from '@/core/records/plan';
import type {SheetHandle} from '@/core/types/sheets';

export type RBInfoHandle = SheetHandle<[plan: MotorPlan]>;

/** A bottom sheet that shows what a motor plan covers. */
export function RBInfo({ref}: {ref?: Ref<RBInfoHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [plan] = values;
  // Until a plan has been passed, `plan` is undefined and the name falls back to an empty text, so
  // that the title doesn't end in "undefined".
  const insurer = plan?.company_name || plan?.company || '';
  return (
    <InfoSheet visible={visible} onClose={close} title={`ข้อมูลความคุ้มครอง ${insurer}`}>
      {plan && <LabelRows rows={form_info_auto} item={plan.data} />}
    </InfoSheet>
  );
}

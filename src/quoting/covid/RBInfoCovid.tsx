/*
 * Opens through its ref with a plan, looks up the rows for that plan's `typecovid`, fills each row
 * with the plan's value and lists them in the sheet.
 */
import type {Ref} from 'react';
import {LabelCols} from '@/components/inputs/LabelCol';
import {InfoSheet} from '@/components/sheets/InfoSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {getNonForm} from '@/core/lib/jobs/nonMotorRows';
import {withValue} from '@/core/lib/text/displayText';
import type {CovidPlan} from '@/core/records/covid';
import type {SheetHandle} from '@/core/types/sheets';

export type RBInfoCovidHandle = SheetHandle<[plan: CovidPlan]>;

/** A bottom sheet that shows what a COVID or vaccine allergy plan covers. */
export function RBInfoCovid({ref}: {ref?: Ref<RBInfoCovidHandle>}) {
  const {visible, values, close} = useSheet(ref);
  // `plan` can be undefined, so the title then leaves out the insurer and the sheet has no rows.
  const [plan] = values;
  const rows = getNonForm('COVID', 'info', plan?.typecovid) ?? [];
  return (
    <InfoSheet visible={visible} onClose={close} title={`ข้อมูลความคุ้มครอง ${plan?.company ?? ''}`}>
      {plan && <LabelCols rows={rows.map((row) => withValue(row, plan))} />}
    </InfoSheet>
  );
}

import type {Ref} from 'react';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {Bullets, LifeSheet} from '@/components/sheets/LifeSheet';
import {useSheet} from '@/components/sheets/useSheet';
import type {LifeSummary} from '@/core/records/life';
import type {SheetHandle} from '@/core/types/sheets';

export type RBLifeMainDetailHandle = SheetHandle<[plan: LifeSummary['main']]>;

const NONE = 'ไม่มี';
const yesNoLabel = (answer?: string) => (answer === 'yes' ? 'มี' : NONE);

/** Sheet with the benefits of a main plan. */
export function RBLifeMainDetail({ref}: {ref?: Ref<RBLifeMainDetailHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [plan] = values;
  const pension = plan?.maturity_benefit;
  const rows = [
    {label: 'เงินบำนาญ', value: Number(pension) === 0 ? NONE : pension},
    {label: 'ลดหย่อนภาษี', value: yesNoLabel(plan?.tax_allowance)},
    {label: 'เงินคืน', value: yesNoLabel(plan?.ishave_payback)},
  ];
  return (
    <LifeSheet visible={visible} onClose={close} title={plan?.name_package}>
      {rows.map((row) => (
        <LabelRow key={row.label} item={row} />
      ))}
      <SeparatorComponent width="100%" />
      {plan?.detail?.length ? <HeadLine title="รายละเอียด" /> : null}
      <Bullets lines={plan?.detail} />
    </LifeSheet>
  );
}

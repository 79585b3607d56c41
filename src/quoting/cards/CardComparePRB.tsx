import {useMemo, useRef, useState} from 'react';
import {DropdownCustomNoFlex} from '@/components/inputs/DropdownCustom';
import {SelectForm} from '@/components/sheets/SelectForm';
import type {MotorPlan} from '@/core/records/plan';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';

interface CardComparePRBProps {
  items: readonly MotorPlan[];
  onPress: (index: number) => void;
}

const LABEL = 'เลือกบริษัทที่ต้องการ';
/** The type "row" makes the option sheet show the price next to the insurer's name. */
const field: FormField = {ref: 'company', type: 'row', label: LABEL, placeholder: LABEL};

/** A field for selecting the insurer of the compulsory cover. */
export function CardComparePRB({items, onPress}: CardComparePRBProps) {
  const sheet = useRef<SheetHandle>(null);
  const [picked, setPicked] = useState<FieldOption>();
  // An insurer can offer several plans, so `index` identifies the selected one.
  const options: FieldOption[] = useMemo(
    () => items.map(({company_name, data}, index) => ({label: company_name, value: `${data.amount_prb} บาท`, index})),
    [items],
  );
  if (!items.length) return null;
  return (
    <>
      <DropdownCustomNoFlex
        item={field}
        value={picked && `${picked.label} ${picked.value}`}
        onPress={() => sheet.current?.open(field, options)}
      />
      <SelectForm
        ref={sheet}
        answers={{company: picked}}
        fnCallback={(_, option) => {
          setPicked(option);
          onPress(option.index);
        }}
      />
    </>
  );
}

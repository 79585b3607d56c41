import type {Ref} from 'react';
import {LabelCols} from '@/components/inputs/LabelCol';
import {LabelRow} from '@/components/inputs/LabelRow';
import {arr_code_detail} from '@/constants/jobs/detailCards';
import {addCoverInquiryNote} from '@/constants/nonmotor/sheets';
import {flowOfInsuranceType} from '@/core/lib/jobs/flows';
import {policyCoverRows} from '@/core/lib/jobs/nonMotorRows';
import {withValue} from '@/core/lib/text/displayText';
import type {PolicyFacts} from '@/core/records/policy';
import type {SheetHandle} from '@/core/types/sheets';
import {InfoSheet} from './InfoSheet';
import {useSheet} from './useSheet';

/** `open` takes a renewal, or an insurer's response to a price check. Both include the details of the cover. */
export type RBInfoCodeDetailHandle = SheetHandle<[order: PolicyFacts]>;

/** Values of `type_insure` that stand for motor insurance. */
const motorNames: unknown[] = [null, '', 'ประกันรถ'];

/** A sheet that shows the cover of a renewal, or the cover in an insurer's response to a price check. */
export function RBInfoCodeDetail({ref}: {ref?: Ref<RBInfoCodeDetailHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const order = addCoverInquiryNote(values[0] ?? {});
  return (
    <InfoSheet visible={visible} onClose={close} title={`ข้อมูลความคุ้มครอง ${order.company ?? ''}`}>
      {motorNames.includes(order.type_insure) ? (
        arr_code_detail.map((row) => <LabelRow key={row.ref} item={withValue(row, order)} />)
      ) : (
        <LabelCols rows={policyCoverRows(flowOfInsuranceType(order.type_insure)).map((row) => withValue(row, order))} />
      )}
    </InfoSheet>
  );
}

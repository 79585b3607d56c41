import type {Ref} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {LabelCol} from '@/components/inputs/LabelCol';
import {LabelRow} from '@/components/inputs/LabelRow';
import {arr_code_detail} from '@/constants/jobs/detailCards';
import {withDefaultLabel} from '@/constants/nonmotor/sheets';
import {flowOfType} from '@/core/lib/jobs/flows';
import {policyCovers} from '@/core/lib/jobs/nonMotorRows';
import {withValue} from '@/core/lib/text/displayText';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import type {SheetHandle} from '@/core/types/sheets';
import {grown} from '@/kit/base/grown';
import {TitledSheet} from './TitledSheet';
import {useSheet} from './useSheet';

/** Opens with the order and the fields of its cover. */
export type RBInfoCodeDetailHandle = SheetHandle<[order: OpenRecord]>;

/** Older motor orders name no line of insurance. */
const motorNames: unknown[] = [null, '', 'ประกันรถ'];

/** Shows what an order covers whose price the insurers have told. */
export function RBInfoCodeDetail({ref}: {ref?: Ref<RBInfoCodeDetailHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const order = withDefaultLabel(values[0] ?? {});
  const isMotor = motorNames.includes(order.type_insure);
  const rows = isMotor ? arr_code_detail : policyCovers(flowOfType(order.type_insure));
  const Cell = isMotor ? LabelRow : LabelCol;

  return (
    <TitledSheet visible={visible} onClose={close} height={grown(450)} title={`ข้อมูลความคุ้มครอง ${order.company ?? ''}`}>
      <ScrollView bounces={false} contentContainerStyle={[styles.rows, !isMotor && styles.cells]}>
        {rows.map((row) => (
          <Cell key={row.ref} item={withValue(row, order)} />
        ))}
      </ScrollView>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  rows: {gap: normalize(8), paddingTop: normalize(12), paddingBottom: 50},
  cells: {flexDirection: 'row', flexWrap: 'wrap', gap: 0},
});

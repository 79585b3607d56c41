import type {Ref} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {LabelRows} from '@/components/inputs/LabelRow';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {form_info_auto} from '@/constants/nonmotor/sheets';
import {normalize} from '@/core/scaling';
import type {OpenRecord} from '@/core/types/records';
import type {SheetHandle} from '@/core/types/sheets';

export type RBInfoHandle = SheetHandle<[plan: OpenRecord]>;

/** Shows what a motor plan covers. */
export function RBInfo({ref}: {ref?: Ref<RBInfoHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [{company_name, company, data} = {} as OpenRecord] = values;
  return (
    <TitledSheet
      visible={visible}
      onClose={close}
      height={450}
      title={`ข้อมูลความคุ้มครอง ${company_name || company || ''}`}
    >
      {data && (
        <ScrollView bounces={false} contentContainerStyle={styles.rows}>
          <LabelRows rows={form_info_auto} item={data} />
        </ScrollView>
      )}
    </TitledSheet>
  );
}

const styles = StyleSheet.create({rows: {gap: normalize(8), paddingTop: normalize(12), paddingBottom: 50}});

import type {Ref} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {LabelCols} from '@/components/inputs/LabelCol';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {getNonForm} from '@/core/lib/jobs/nonMotorRows';
import {withValue} from '@/core/lib/text/displayText';
import type {CovidPlan} from '@/core/records/covid';
import {normalize} from '@/core/scaling';
import type {SheetHandle} from '@/core/types/sheets';

export type RBInfoCovidHandle = SheetHandle<[plan: CovidPlan]>;

/** Shows what a COVID or vaccine-allergy plan covers. */
export function RBInfoCovid({ref}: {ref?: Ref<RBInfoCovidHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [plan] = values;
  const rows = getNonForm('COVID', 'info', plan?.typecovid) ?? [];
  return (
    <TitledSheet visible={visible} onClose={close} height={420} title={`ข้อมูลความคุ้มครอง ${plan?.company ?? ''}`}>
      {plan && (
        <ScrollView bounces={false} contentContainerStyle={styles.cover}>
          <LabelCols rows={rows.map((row) => withValue(row, plan))} />
        </ScrollView>
      )}
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  cover: {paddingTop: normalize(12), paddingBottom: normalize(50)},
});

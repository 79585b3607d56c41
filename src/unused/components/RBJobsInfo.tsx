import type {Ref} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {LabelRow} from '@/components/inputs/LabelRow';
import {TitledSheet} from '@/components/sheets/TitledSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {normalize} from '@/core/scaling';
import type {SheetHandle} from '@/core/types/sheets';
import {normalizeUp} from '@/kit/base/normalizeUp';

export type Occupation = {label: string};
export type RBJobsInfoHandle = SheetHandle<[occupations: readonly Occupation[]]>;

/** Value for the rows, which only have a label. Without a value, `LabelRow` would show a dash. */
const NOTHING = ' ';

/** A sheet that lists occupations. */
export function RBJobsInfo({ref}: {ref?: Ref<RBJobsInfoHandle>}) {
  const {visible, values, close} = useSheet(ref);
  return (
    <TitledSheet visible={visible} onClose={close} height={normalizeUp(450)} title="รายการอาชีพ">
      <FlatList
        data={values[0]}
        keyExtractor={(_, position) => String(position)}
        renderItem={({item: {label}}) => <LabelRow item={{label, value: NOTHING, labelStyle: styles.wide}} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  list: {gap: normalize(8), paddingTop: normalize(12), paddingBottom: 70},
  wide: {maxWidth: '100%'},
});

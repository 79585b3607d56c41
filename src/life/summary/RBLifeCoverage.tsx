import type {Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {LifeSheet} from '@/components/sheets/LifeSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {Text} from '@/platform/Text';
import type {Rider} from './PlanCards';

export type RBLifeCoverageHandle = SheetHandle<[rider: Rider]>;

/** Sheet with the cover of a rider. */
export function RBLifeCoverage({ref}: {ref?: Ref<RBLifeCoverageHandle>}) {
  const {visible, values, close} = useSheet(ref);
  const [rider] = values;
  return (
    <LifeSheet visible={visible} onClose={close} title={rider?.name_package}>
      {rider?.coverage?.map(({coverage, value}) => (
        <View key={coverage}>
          <Text style={styles.coverage}>{coverage}</Text>
          <Text style={styles.value}>{`${value} บาท`}</Text>
        </View>
      ))}
    </LifeSheet>
  );
}

const styles = StyleSheet.create({
  coverage: {fontSize: size.label, color: color.gray},
  value: {fontFamily: fontType.bold, fontSize: size.label, color: color.red_main},
});

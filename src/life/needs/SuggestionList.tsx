/*
 * Renders the packages of a load inside a box of limited height, or the state of that load if
 * there are none. The load itself belongs to the caller; its state and its retry function come in
 * as one prop.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {CardForm} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import type {useLoad} from '@/components/screen/useLoad';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {toList} from '@/core/forms/given';
import type {LifePackageSet} from '@/core/records/life';
import {height, isTablet, normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {SuggestedPackage} from './SuggestedPackage';

interface SuggestionListProps {
  packages: ReturnType<typeof useLoad<readonly LifePackageSet[]>>;
  onSelect: (item: LifePackageSet) => void;
}

/** A box with packages that scrolls independently of the page. */
export function SuggestionList({packages: {result, load, ...loading}, onSelect}: SuggestionListProps) {
  // Without a result this is an empty list, so the branch for zero packages also covers loading
  // and failure, which LoadState handles.
  const packages = toList(result);
  // The key joins company and package name, so two insurers may use the same package name.
  return (
    <View style={styles.box}>
      <ScrollView nestedScrollEnabled contentContainerStyle={styles.rows}>
        {packages.map((item) => (
          <SuggestedPackage
            key={`${item.main.company} ${item.set_package_name}`}
            item={item}
            onPress={() => onSelect(item)}
          />
        ))}
        {packages.length === 0 && (
          <LoadState {...loading} onRetry={load}>
            <CardForm>
              <EmptyComponent label="ไม่พบแพ็คเกจ" marginTop={0} />
            </CardForm>
          </LoadState>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * For a height of 1000, the box ends at 550 on a tablet and at 650 otherwise.
 */
const styles = StyleSheet.create({
  box: {maxHeight: height * (isTablet ? 0.55 : 0.65), borderRadius: BORDER_RADIUS, backgroundColor: color.bg},
  rows: {gap: normalize(10), padding: normalize(10)},
});

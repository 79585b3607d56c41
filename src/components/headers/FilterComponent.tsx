import {type ComponentType, type Ref, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {size} from '@/core/theme/fonts';
import type {OpenRecord} from '@/core/types/records';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/** A filter panel that slides in from the right. */
type FilterDrawer = ComponentType<{
  ref?: Ref<{openModal: () => void}>;
  /** The route parameters of the screen with the filter button. */
  item: OpenRecord;
  fnCallback: (result: OpenRecord) => void;
}>;

export interface FilterComponentProps {
  navigation: {setParams: (params: OpenRecord) => void};
  item?: OpenRecord;
  Drawer: FilterDrawer;
  title?: string;
}

/** The filter button in a screen's header. Merges the result of the filter panel into the screen's route parameters. */
export function FilterComponent({navigation, item = {}, Drawer, title}: FilterComponentProps) {
  const drawer = useRef<{openModal: () => void}>(null);
  return (
    <>
      <Drawer ref={drawer} item={item} fnCallback={(result) => navigation.setParams(result)} />
      <Touchable aria-label="ตัวกรอง" onPress={() => drawer.current?.openModal()} style={styles.button}>
        <Glyph set="Feather" name="filter" size={normalize(25)} color="#fff" />
        {title && <Text style={styles.title}>{title}</Text>}
      </Touchable>
    </>
  );
}

/** A filter button with a label, for the price comparison of non-motor insurance. */
export const FilterNonmotorAuto = (props: FilterComponentProps) => <FilterComponent {...props} title="ตัวกรอง" />;

const styles = StyleSheet.create({
  button: {flexDirection: 'row', alignItems: 'center', gap: normalize(2)},
  title: {fontSize: size.s14, color: '#fff'},
});

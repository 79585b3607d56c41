import {useEffect, useRef, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {WaitingBox} from '@/components/display/WaitingBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import {PADDING} from '@/components/layout';
import {type LogoRecord, RenderBrands} from '@/components/rows/RenderBrands';
import {useNewest} from '@/components/screen/useNewest';
import {SelectForm} from '@/components/sheets/SelectForm';
import {GET_BRAND_ALL, GET_SERIES_BY_YEAR, GET_SUBSERIES_BY_SERIES, GET_YEAR_BY_BRAND} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {ModalCheckPrice, type ModalCheckPriceHandle} from '@/dialogs/modals/motor/ModalCheckPrice';
import {form_auto} from '@/forms/motor/car';
import {Text} from '@/platform/Text';
import type {CarPart} from './carChoice';

interface PickerProps {
  /** "EV" for electric cars. */
  power: string;
  /** What is picked here. */
  chosen?: CarPart;
  onChoose: (part: CarPart, step: number) => void;
}

interface BrandRecord extends LogoRecord {
  no: number;
  brand: string;
  /** Its prices come from the staff only. */
  type_check?: boolean;
}

/** The options after what was picked before them; nothing while they are on their way. */
function useOptions<Option>(
  pathOf: (previous: CarPart | undefined, power: string) => string,
  power: string,
  previous?: CarPart,
) {
  const [options, setOptions] = useState<readonly Option[]>();
  const begin = useNewest();
  useEffect(() => {
    const isNewest = begin();
    setOptions(undefined);
    GET<Option[]>(pathOf(previous, power))
      .then(({success, result}) => (success ? result : []))
      .catch(() => [])
      .then((answer) => isNewest() && setOptions(answer));
  }, [begin, pathOf, previous, power]);
  return options;
}

const brandsPath = (_: unknown, power: string) => GET_BRAND_ALL(power || 'Engine');

/** The logos of the brands, two above each other. */
export function SelectBrands({power, chosen, onChoose}: PickerProps) {
  const brands = useOptions<BrandRecord>(brandsPath, power);
  const staffOnly = useRef<ModalCheckPriceHandle>(null);
  const press = ({no, brand, icon, type_check}: LogoRecord) =>
    type_check ? staffOnly.current?.openModal() : onChoose({label: brand ?? '', value: no ?? '', icon}, 1);

  return (
    <View>
      <HeadLine title="เลือกยี่ห้อรถยนต์" viewStyle={styles.inset} />
      {!brands && (
        <View style={[styles.inset, styles.waiting]}>
          {[0, 1, 2, 3, 4, 5].map((place) => (
            <WaitingBox key={place} style={styles.waitingLogo} />
          ))}
        </View>
      )}
      {!!brands?.length && (
        <>
          <FlatList
            horizontal
            data={pairs(brands)}
            keyExtractor={([{no}]) => String(no)}
            renderItem={({item}) => <RenderBrands item={item} value={chosen?.label} onPress={press} />}
            extraData={chosen}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.brands}
            role="radiogroup"
            aria-label="เลือกยี่ห้อรถยนต์"
          />
          <Text style={[styles.hint, styles.inset]}>สามารถ Slide ไปด้านขวาได้ {'>'}</Text>
        </>
      )}
      <ModalCheckPrice ref={staffOnly} />
    </View>
  );
}

const pairs = <Item,>(items: readonly Item[]): Item[][] =>
  Array.from({length: Math.ceil(items.length / 2)}, (_, column) => items.slice(2 * column, 2 * column + 2));

/** One of the pickers after the brand. */
interface Step {
  /** Its position among all four. */
  number: number;
  title: string;
  field: FormField;
  pathOf: (previous: CarPart | undefined, power: string) => string;
}

interface StepProps extends PickerProps {
  /** What was picked before it. */
  previous: CarPart;
}

/** A picker with a search among its options. */
function SelectStep({step, power, previous, chosen, onChoose}: StepProps & {step: Step}) {
  const {number, title, field, pathOf} = step;
  const {labelKey = '', valueKey = ''} = field;
  const options = useOptions<FieldOption>(pathOf, power, previous);
  const sheet = useRef<SheetHandle>(null);
  return (
    <View style={number > 2 && styles.next}>
      <HeadLine title={title} />
      {!options && <WaitingBox style={styles.waitingField} />}
      {!!options?.length && (
        <DropdownCustom item={field} value={chosen?.label} onPress={() => sheet.current?.open(field, options)} />
      )}
      <SelectForm
        ref={sheet}
        fnCallback={(_, option) => onChoose({label: String(option[labelKey]), value: option[valueKey]}, number)}
      />
    </View>
  );
}

const [yearField, seriesField, subSeriesField] = form_auto;
const after =
  (path: (id: CarPart['value'], power: string) => string): Step['pathOf'] =>
  (previous, power) =>
    path(previous?.value ?? '', power);

const yearStep: Step = {number: 2, title: 'เลือกปี', field: yearField, pathOf: after(GET_YEAR_BY_BRAND)};
const seriesStep: Step = {number: 3, title: 'เลือกรุ่นรถยนต์', field: seriesField, pathOf: after(GET_SERIES_BY_YEAR)};
const subSeriesStep: Step = {
  number: 4,
  title: 'เลือกรุ่นย่อยรถยนต์',
  // This list names its ids without the second underscore, unlike the one of the keyed jobs.
  field: {...subSeriesField, valueKey: 'id_subseries'},
  pathOf: after(GET_SUBSERIES_BY_SERIES),
};

export const SelectYear = (props: StepProps) => <SelectStep {...props} step={yearStep} />;
export const SelectSeries = (props: StepProps) => <SelectStep {...props} step={seriesStep} />;
export const SelectSubSeries = (props: StepProps) => <SelectStep {...props} step={subSeriesStep} />;

const styles = StyleSheet.create({
  inset: {marginHorizontal: PADDING},
  brands: {gap: normalize(8), paddingHorizontal: PADDING - normalize(3)},
  waiting: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: normalize(14),
    rowGap: normalize(18),
    marginTop: normalize(15),
  },
  waitingLogo: {width: normalize(100), height: normalize(80)},
  // As the field that takes its place.
  waitingField: {marginTop: normalize(10)},
  hint: {fontSize: size.s16, color: color.red_main, textAlign: 'right'},
  next: {marginTop: normalize(16)},
});

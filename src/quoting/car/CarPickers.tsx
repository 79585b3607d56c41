import {type ReactNode, useRef} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {WaitingBox} from '@/components/display/WaitingBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import {PADDING} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type LogoRecord, RenderBrands} from '@/components/rows/RenderBrands';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {
  GET_BRAND_ALL,
  GET_SERIES_BY_YEAR,
  GET_SUBSERIES_BY_SERIES,
  GET_YEAR_BY_BRAND,
  type Path,
} from '@/core/net/endpoints';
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

type Options = Pick<ReturnType<typeof useLoad<readonly unknown[]>>, 'result' | 'isLoading' | 'load'>;

/** Stands in the place of options that aren't there, or not yet. There is always one: none at all is a failure, too. */
function Missing({options, waiting}: {options: Options; waiting: ReactNode}) {
  const {result, isLoading, load} = options;
  if (isLoading) return waiting;
  if (result?.length) return null;
  return (
    <View style={styles.notice}>
      <LoadNotice onRetry={load} />
    </View>
  );
}

/** The logos of the brands, two above each other. */
export function SelectBrands({power, chosen, onChoose}: PickerProps) {
  const options = useLoad(() => GET(GET_BRAND_ALL(power || 'Engine')));
  const staffOnly = useRef<ModalCheckPriceHandle>(null);
  const press = ({no, brand, icon, type_check}: LogoRecord) =>
    type_check ? staffOnly.current?.openModal() : onChoose({label: brand ?? '', value: no ?? '', icon}, 1);

  return (
    <View>
      <HeadLine title="เลือกยี่ห้อรถยนต์" viewStyle={styles.inset} />
      <View style={styles.inset}>
        <Missing
          options={options}
          waiting={
            <View style={styles.waiting}>
              {[0, 1, 2, 3, 4, 5].map((place) => (
                <WaitingBox key={place} style={styles.waitingLogo} />
              ))}
            </View>
          }
        />
      </View>
      {!!options.result?.length && (
        <>
          <FlatList
            horizontal
            data={pairs(options.result)}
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
  pathOf: (previous: CarPart['value'], power: string) => Path<readonly FieldOption[]>;
}

interface StepProps extends PickerProps {
  /** What was picked before it. */
  previous: CarPart;
}

/** A picker with a search among its options. */
function SelectStep({step, power, previous, chosen, onChoose}: StepProps & {step: Step}) {
  const {number, title, field, pathOf} = step;
  const {labelKey = '', valueKey = ''} = field;
  const options = useLoad(() => GET(pathOf(previous.value, power)), {about: previous});
  const sheet = useRef<SheetHandle>(null);
  return (
    <View style={number > 2 && styles.next}>
      <HeadLine title={title} />
      <Missing options={options} waiting={<WaitingBox style={styles.waitingField} />} />
      {!!options.result?.length && (
        <DropdownCustom item={field} value={chosen?.label} onPress={() => sheet.current?.open(field, options.result)} />
      )}
      <SelectForm
        ref={sheet}
        answers={{[field.ref ?? '']: chosen?.label}}
        fnCallback={(_, option) => onChoose({label: String(option[labelKey]), value: option[valueKey]}, number)}
      />
    </View>
  );
}

const [yearField, seriesField, subSeriesField] = form_auto;
const yearStep: Step = {number: 2, title: 'เลือกปี', field: yearField, pathOf: GET_YEAR_BY_BRAND};
const seriesStep: Step = {number: 3, title: 'เลือกรุ่นรถยนต์', field: seriesField, pathOf: GET_SERIES_BY_YEAR};
const subSeriesStep: Step = {
  number: 4,
  title: 'เลือกรุ่นย่อยรถยนต์',
  // This list names its ids without the second underscore, unlike the one of the keyed jobs.
  field: {...subSeriesField, valueKey: 'id_subseries'},
  pathOf: GET_SUBSERIES_BY_SERIES,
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
  notice: {marginTop: normalize(10)},
  hint: {fontSize: size.s16, color: color.red_main, textAlign: 'right'},
  next: {marginTop: normalize(16)},
});

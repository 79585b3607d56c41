import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {ScrollIntoView} from '@/components/display/ScrollIntoView';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LogoStrip} from '@/components/lists/LogoStrip';
import {type LogoRecord, RenderBrands} from '@/components/rows/RenderBrands';
import {useLoad} from '@/components/screen/useLoad';
import {SelectForm} from '@/components/sheets/SelectForm';
import {isSet} from '@/core/forms/given';
import {
  GET_BRAND_ALL,
  GET_DEFAULT_WORK1,
  GET_SERIES_BY_YEAR,
  GET_SUBSERIES_BY_SERIES,
  GET_YEAR_BY_BRAND,
  type Path,
} from '@/core/net/endpoints';
import {fetchAhead} from '@/core/net/getShared';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {ModalCheckPrice, type ModalCheckPriceHandle} from '@/dialogs/modals/motor/ModalCheckPrice';
import {form_auto} from '@/forms/motor/car';
import type {CarPart} from './carChoice';

interface PickerProps {
  /** "EV" for electric cars, otherwise empty. */
  power: string;
  chosen?: CarPart;
  onChoose: (part: CarPart, step: number) => void;
}

/**
 * The logos of the car brands. Pressing one selects the brand, or opens a dialog if only the broker's staff can quote
 * its prices.
 */
export function SelectBrands({power, chosen, onChoose}: PickerProps) {
  const brands = useLoad(() => GET(GET_BRAND_ALL(power || 'Engine')));
  const hasBrands = !!brands.result;
  useEffect(() => {
    // Preloads the titles (Mr, Ms …) for the price comparison, as this request takes seconds on a slow connection.
    if (hasBrands) fetchAhead(GET_DEFAULT_WORK1());
  }, [hasBrands]);
  const staffOnlyModal = useRef<ModalCheckPriceHandle>(null);
  const press = ({no, brand, icon, type_check}: LogoRecord) =>
    isSet(type_check) ? staffOnlyModal.current?.openModal() : onChoose({label: brand ?? '', value: no ?? '', icon}, 1);

  return (
    <>
      <LogoStrip title="เลือกยี่ห้อรถยนต์" logos={brands} Column={RenderBrands} value={chosen?.label} onPress={press} />
      <ModalCheckPrice ref={staffOnlyModal} />
    </>
  );
}

/** Configuration of the picker for the year, the series or the sub-series. */
interface PickerStep {
  /** Number of the step, from 2 (year) to 4 (sub-series). */
  number: number;
  title: string;
  field: FormField;
  getPath: (previous: CarPart['value'], power: string) => Path<readonly FieldOption[]>;
}

interface StepProps extends PickerProps {
  /** The brand, year or series that was selected in the previous step. The options depend on it. */
  previous: CarPart;
}

/** A field that opens a searchable list of options. */
function SelectStep({step, power, previous, chosen, onChoose}: StepProps & {step: PickerStep}) {
  const {number, title, field, getPath} = step;
  const {labelKey = '', valueKey = ''} = field;
  const {result: options, isLoading, load} = useLoad(() => GET(getPath(previous.value, power)), {subject: previous});
  const sheet = useRef<SheetHandle>(null);

  const renderField = () => {
    if (options?.length)
      return <DropdownCustom item={field} value={chosen?.label} onPress={() => sheet.current?.open(field, options)} />;
    if (isLoading) return <SkeletonBox style={styles.waitingField} />;
    // Treats an empty list as a failure, because there is always at least one option.
    return <LoadNotice onRetry={load} style={styles.notice} />;
  };

  return (
    <ScrollIntoView style={number > 2 && styles.next}>
      <HeadLine title={title} />
      {renderField()}
      <SelectForm
        ref={sheet}
        answers={{[field.ref ?? '']: chosen?.label}}
        fnCallback={(_, option) => onChoose({label: String(option[labelKey]), value: option[valueKey]}, number)}
      />
    </ScrollIntoView>
  );
}

const [yearField, seriesField, subSeriesField] = form_auto;
const yearStep: PickerStep = {number: 2, title: 'เลือกปี', field: yearField, getPath: GET_YEAR_BY_BRAND};
const seriesStep: PickerStep = {number: 3, title: 'เลือกรุ่นรถยนต์', field: seriesField, getPath: GET_SERIES_BY_YEAR};
const subSeriesStep: PickerStep = {
  number: 4,
  title: 'เลือกรุ่นย่อยรถยนต์',
  // Overrides the `valueKey` of `form_auto`, as the price search identifies sub-series by `id_subseries`.
  field: {...subSeriesField, valueKey: 'id_subseries'},
  getPath: GET_SUBSERIES_BY_SERIES,
};

export const SelectYear = (props: StepProps) => <SelectStep {...props} step={yearStep} />;
export const SelectSeries = (props: StepProps) => <SelectStep {...props} step={seriesStep} />;
export const SelectSubSeries = (props: StepProps) => <SelectStep {...props} step={subSeriesStep} />;

const styles = StyleSheet.create({
  // The skeleton has the same margin as the field that replaces it.
  waitingField: {marginTop: normalize(10)},
  notice: {marginTop: normalize(10)},
  next: {marginTop: normalize(16)},
});

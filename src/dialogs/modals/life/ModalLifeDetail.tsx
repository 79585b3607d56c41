/*
 * Shows the amounts of one policy year in a small box, as either premiums or paybacks. `open`
 * stores the figures and the kind as the dialog's values; the kind then picks the group of rows
 * and the color of the close button. Each row passes its amount through `baht`, so amounts that
 * are missing or can't be calculated end up as a dash.
 */
import {type Ref, useImperativeHandle} from 'react';
import {StyleSheet, View} from 'react-native';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {Row, Touchable} from '@/components/layout';
import {ageUnit} from '@/core/lib/life/ageUnit';
import {bahtText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

/** The premiums and payouts of a policy year, in baht. */
interface LifeYearFigures {
  /** The insured's age in that year. */
  age: number;
  /**
   * The premium to be paid in this year alone.
   */
  premium?: number;
  total_premium?: number;
  /** Total premium of all years. `total_premium` only includes the years up to this one. */
  all_premium?: number;
  /**
   * The payout on death. It is the one amount that falls back to 0 when missing, so its row shows
   * a zero amount instead of a dash.
   */
  death_case?: number;
  /**
   * The payout if the contract is cancelled.
   */
  surrender_case?: number;
  /**
   * The money paid back in this year alone.
   */
  payback?: number;
  /**
   * The paybacks received so far; it is subtracted from `all_payback` to get what is still to
   * come.
   */
  total_payback?: number;
  all_payback?: number;
}

export interface ModalLifeDetailHandle {
  /**
   * `kind` selects which fields of `figures` are shown; the fields of the other kind may be left
   * out.
   */
  open(figures: LifeYearFigures, kind: 'premium' | 'payback'): void;
}

/** Returns the premiums or paybacks that are due after the displayed year; `NaN` if an amount is missing. */
const remainder = (whole?: number, part?: number) => (whole ?? Number.NaN) - (part ?? Number.NaN);
/**
 * `Number.isFinite` is false for both `undefined` and `NaN`, so a missing amount and a `remainder`
 * with a missing part give "-". With 120000 in total and 36000 paid, `remainder` is 84000 and gets
 * formatted; a real 0 is formatted as well.
 */
const baht = (amount?: number) => (Number.isFinite(amount) ? bahtText(amount) : '-');

/** Dialog with the figures of one year of a life plan. */
export function ModalLifeDetail({ref}: {ref?: Ref<ModalLifeDetailHandle>}) {
  // The tuple type is derived from `open`, so a change to its parameters carries over to
  // `dialog.values`.
  const dialog = useDialog<Parameters<ModalLifeDetailHandle['open']>>('ModalLifeDetail');
  // The handle is rebuilt when `dialog.open` changes, and otherwise keeps its identity between
  // renders.
  useImperativeHandle(ref, () => ({open: dialog.open}), [dialog.open]);
  const [figures, kind] = dialog.values;
  const isPremium = kind === 'premium';

  // Without figures, the box contains just the close button. Its color is set inline because it
  // depends on `kind`.
  return (
    <DialogFrame dialog={dialog}>
      <View style={styles.box}>
        {figures && (
          <>
            <HeadLine title={`อายุ ${figures.age} ${ageUnit(figures.age)}`} titleStyle={styles.title} />
            {isPremium ? <Premium {...figures} /> : <Payback {...figures} />}
          </>
        )}
        <Touchable
          aria-label="ปิด"
          hitSlop={8}
          onPress={dialog.close}
          style={[styles.close, {backgroundColor: isPremium ? color.red_main : GREEN}]}
        >
          <Text style={styles.closeLabel}>ปิด</Text>
        </Touchable>
      </View>
    </DialogFrame>
  );
}

/**
 * Three rows about paying, a line, then two rows about what the contract would pay out.
 */
const Premium = ({premium, total_premium, all_premium, death_case = 0, surrender_case}: LifeYearFigures) => (
  <>
    <Amount label="เบี้ยที่ต้องจ่ายปีนี้" value={premium} />
    <Amount label="จ่ายเบี้ยไปแล้วทั้งหมด" value={total_premium} />
    <Amount label="เหลือต้องจ่ายอีก" value={remainder(all_premium, total_premium)} />
    <SeparatorComponent width="auto" lineStyle={styles.line} />
    <Amount label="เงินได้กรณีเสียชีวิต" value={death_case} />
    <Amount label="เงินได้กรณียกเลิกสัญญา" value={surrender_case} />
  </>
);

/**
 * The same pattern as the premiums: this year, so far, and the rest.
 */
const Payback = ({payback, total_payback, all_payback}: LifeYearFigures) => (
  <>
    <Amount label="เงินคืนที่ได้รับ" value={payback} />
    <Amount label="ได้รับแล้วทั้งหมด" value={total_payback} />
    <Amount label="เหลือที่ต้องได้รับอีกทั้งหมด" value={remainder(all_payback, total_payback)} />
  </>
);

/**
 * The label may shrink and wrap, whereas the amount keeps its width, so long labels don't squeeze
 * the number.
 */
const Amount = ({label, value}: {label: string; value?: number}) => (
  <Row justifyContent="space-between" style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.amount}>{baht(value)}</Text>
  </Row>
);

const GREEN = '#27CAAC';
/**
 * Width and height of the close button. Half of it is the corner radius, which makes the button a
 * circle.
 */
const CLOSE = normalize(30);
/**
 * How far the close button sticks out of the top right corner of the box. Hiding the overflow of
 * the box would cut off that part.
 */
const OVERLAP = normalize(10);

const styles = StyleSheet.create({
  box: {minWidth: normalize(250), maxWidth: '94%', padding: normalize(14), borderRadius: 5, backgroundColor: '#F0F0F0'},
  title: {fontSize: size.s18},
  row: {gap: normalize(16)},
  label: {flexShrink: 1, fontSize: size.s18, color: color.gray},
  amount: {fontSize: size.s18, color: color.red_main},
  line: {marginVertical: normalize(8)},
  close: {
    position: 'absolute',
    top: -OVERLAP,
    right: -OVERLAP,
    width: CLOSE,
    height: CLOSE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 0,
    borderRadius: CLOSE / 2,
  },
  closeLabel: {fontSize: size.s14, color: '#fff'},
});

/*
 * Shows logos in columns of two that scroll sideways, below a heading that is rendered in every
 * state. `Logos` chooses what goes under the heading: the logos if there are any, otherwise
 * placeholders during a load, otherwise a notice with a retry button. Selection is controlled by
 * the caller, which passes `value` and receives the pressed logo through `onPress`.
 */
import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {PADDING} from '@/components/layout';
import type {LogoRecord, RenderBrands} from '@/components/rows/RenderBrands';
import type {useLoad} from '@/components/screen/useLoad';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {ChoiceStrip} from './ChoiceStrip';
import {LoadNotice} from './LoadNotice';

export interface LogoStripProps {
  title: string;
  /** The logos, as returned by `useLoad`. An empty list is treated as a failure, as there are always logos. */
  logos: Pick<ReturnType<typeof useLoad<readonly LogoRecord[]>>, 'result' | 'isLoading' | 'message' | 'load'>;
  /**
   * Draws one column, so its `item` is an array of one or two logos.
   */
  Column: typeof RenderBrands;
  /** Name of the selected car brand or insurer. */
  value?: string;
  onPress: (logo: LogoRecord) => void;
}

/**
 * The name that is compared with `value` and that keys a column. `??` falls back to `company_name`
 * only if `brand` is null or undefined, not if it is an empty string.
 */
const nameOf = ({brand, company_name}: LogoRecord) => brand ?? company_name;

/**
 * Neighbours share a column: five items give Math.ceil(5 / 2) = 3 columns, with items 0 and 1, 2
 * and 3, and 4 alone. No column is ever empty, so `column[0]` exists in each.
 */
const splitIntoPairs = <Item,>(items: readonly Item[]): Item[][] =>
  Array.from({length: Math.ceil(items.length / 2)}, (_, column) => items.slice(2 * column, 2 * column + 2));

/**
 * `selectedIndex` counts columns, not logos: if `value` names the fourth logo, it is 1. It is -1
 * if no name matches.
 */
function Logos({title, logos, Column, value, onPress}: LogoStripProps) {
  const {result, isLoading, message, load} = logos;
  const columns = useMemo(() => splitIntoPairs(result ?? []), [result]);
  // Comes before the check of `isLoading`, so that logos already in `result` stay visible during a
  // load or after a failure.
  if (result?.length)
    return (
      <>
        <ChoiceStrip
          label={title}
          selectedIndex={columns.findIndex((column) => column.some((logo) => nameOf(logo) === value))}
          contentStyle={styles.logos}
        >
          {columns.map((column) => (
            <Column key={nameOf(column[0])} item={column} value={value} onPress={onPress} />
          ))}
        </ChoiceStrip>
        <Text style={[styles.hint, styles.inset]}>สามารถ Slide ไปด้านขวาได้ {'>'}</Text>
      </>
    );
  if (isLoading)
    return (
      <View style={[styles.waiting, styles.inset]}>
        {[0, 1, 2, 3, 4, 5].map((index) => (
          <SkeletonBox key={index} style={styles.waitingLogo} />
        ))}
      </View>
    );
  // Also reached if a load succeeds with an empty list. If `message` is undefined, the notice uses
  // its default text.
  return <LoadNotice message={message} onRetry={load} style={[styles.notice, styles.inset]} />;
}

/** Two rows of logos that scroll horizontally, for selecting a car brand or an insurer. */
export const LogoStrip = (props: LogoStripProps) => (
  <View>
    <HeadLine title={props.title} viewStyle={styles.inset} />
    <Logos {...props} />
  </View>
);

const styles = StyleSheet.create({
  inset: {marginHorizontal: PADDING},
  logos: {gap: normalize(8), paddingHorizontal: PADDING - normalize(3)},
  waiting: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: normalize(14),
    rowGap: normalize(18),
    marginTop: normalize(15),
  },
  waitingLogo: {width: normalize(100), height: normalize(80)},
  notice: {marginTop: normalize(10)},
  hint: {fontSize: size.s16, color: color.red_main, textAlign: 'right'},
});

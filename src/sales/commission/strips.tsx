import {StyleSheet, View} from 'react-native';
import {SkeletonBox} from '@/components/display/SkeletonBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {PADDING} from '@/components/layout';
import {ChipStrip} from '@/components/lists/ChipStrip';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {PillStrip} from '@/components/lists/PillStrip';
import {useLoad} from '@/components/screen/useLoad';
import {ALL_TYPES, filter_nonmotor, withActiveChip} from '@/constants/menus/filters';
import {toList} from '@/core/forms/given';
import {GET_FILTER_COM} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {ALL_CHIP, type FeeChoice} from './feeRules';

const WEEK = 'Week';

export interface StripProps {
  /** Index of the selected chip. */
  selectedIndex: number;
  onChoose: (choice: FeeChoice) => void;
}

/** Chips for the insurance types. Selecting a chip searches the list for that insurance type. */
export const TypeStrip = ({selectedIndex, onChoose}: StripProps) => (
  <ChipStrip
    label="ประเภทประกัน"
    chips={withActiveChip(filter_nonmotor, (_, index) => index === selectedIndex)}
    onPress={(chipIndex) => {
      const {value} = filter_nonmotor[chipIndex];
      onChoose({chipIndex, text: value === ALL_TYPES ? '' : value});
    }}
  />
);

/** Chips that filter a list by week. If the server returns no weeks, shows an error with a retry button. */
export function WeekStrip({selectedIndex, onChoose}: StripProps) {
  const {result, isLoading, load} = useLoad(() => GET(GET_FILTER_COM));
  const weeks = toList(result);
  return (
    <View style={styles.block}>
      <HeadLine title={WEEK} viewStyle={styles.inset} />
      {weeks.length > 0 ? (
        <PillStrip
          label={WEEK}
          chips={weeks.map(({label}, id) => ({id, label, active: id === selectedIndex ? 1 : 0}))}
          onPress={(chipIndex) =>
            onChoose({chipIndex, week: chipIndex === ALL_CHIP ? undefined : (weeks[chipIndex].value ?? null)})
          }
        />
      ) : (
        <View style={styles.inset}>
          {isLoading ? <SkeletonBox /> : <LoadNotice message="โหลดรายการสัปดาห์ไม่สำเร็จ" onRetry={load} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({block: {gap: normalize(4)}, inset: {marginHorizontal: PADDING}});

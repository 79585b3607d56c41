/*
 * Shows the offered plans as a list of selectable frames with price, package and commission. The
 * component doesn't hold the selection: a press reports the plan's index, and the caller marks the
 * chosen plan through `select`. Details of the cover open in a single `RBInfoCovid` that the
 * frames share through a ref.
 */
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {moneyText} from '@/core/lib/text/formats';
import type {CovidPlan} from '@/core/records/covid';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {Figure, PlanFrame} from '../cards/PlanFrame';
import {RBInfoCovid, type RBInfoCovidHandle} from './RBInfoCovid';

interface CardCompareCovidProps {
  /**
   * The index given to `onPress` refers to this array, so the caller has to look the plan up in
   * the same order.
   */
  items?: readonly (CovidPlan & {select?: boolean})[];
  /** Called with the index of the pressed plan. */
  onPress?: (index: number) => void;
  /** Hides the hint that one plan can be selected. */
  isWaitRoute?: boolean;
}

/** The insurers' plans, of which the user selects one. */
export function CardCompareCovid_New({items = [], onPress, isWaitRoute = false}: CardCompareCovidProps) {
  // The hook has to run before the early return below, since React requires the same hooks on each
  // render, with or without plans.
  const cover = useRef<RBInfoCovidHandle>(null);
  if (!items.length) return null;
  return (
    <View>
      {!isWaitRoute && <Text style={styles.note}>เลือกได้สูงสุด 1 รายการ</Text>}
      {items.map((plan, index) => {
        // A `per_com` of 15 is shown as "ค่าคอม 15%". Zero, a missing value or text that isn't a
        // number gives an empty commission label.
        const {company, name_package, per_com} = plan;
        const price = moneyText(plan.amount);
        return (
          <PlanFrame
            key={`${company} ${name_package}`}
            company={company}
            packageName={name_package}
            logo={plan.logo_path}
            commission={Number(per_com) ? `ค่าคอม ${per_com}%` : ''}
            commissionTint={color.red_main}
            isChosen={plan.select}
            price={price}
            onPress={() => onPress?.(index)}
            onPressCover={() => cover.current?.open(plan)}
          >
            <Figure label="ราคาเบี้ย" value={`${price} บาท`} isPrice />
            <Figure label="แพ็กเกจ" value={name_package} />
          </PlanFrame>
        );
      })}
      <RBInfoCovid ref={cover} />
    </View>
  );
}

const styles = StyleSheet.create({
  note: {marginBottom: normalize(6), fontSize: size.s16, color: color.red_main, textAlign: 'right'},
});

/*
 * Shows non-motor plans below each other, with one cover sheet that all rows share. A press on a
 * row is reported to the caller by index, and the caller marks chosen plans through `select` in
 * the items. A press on the cover link stays here: it opens the sheet with that row's plan. `flow`
 * determines which figures appear, both in the rows and in the sheet.
 */
import {type Ref, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelCols} from '@/components/inputs/LabelCol';
import {memoRow} from '@/components/rows/memoRow';
import {InfoSheet} from '@/components/sheets/InfoSheet';
import {useSheet} from '@/components/sheets/useSheet';
import {form_info_pa_special} from '@/constants/nonmotor/sheets';
import {planCoverRows} from '@/core/lib/jobs/nonMotorRows';
import {withValue} from '@/core/lib/text/displayText';
import {moneyText} from '@/core/lib/text/formats';
import type {NonMotorPlan} from '@/core/records/nonMotor';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {SheetHandle} from '@/core/types/sheets';
import {Text} from '@/platform/Text';
import {healthCoverText, rowsBelowPremium} from './nonMotorPlanText';
import {Figure, PlanFrame} from './PlanFrame';

interface RowProps {
  item: NonMotorPlan;
  /**
   * 'HEALTH' adds a line about the cover above the price. Other values only affect the rows that
   * the helper functions return.
   */
  flow: string;
  onPress: () => void;
  onPressCover: () => void;
}

const NonMotorRow = memoRow(({item, flow, onPress, onPressCover}: RowProps) => {
  const {company_name, company_logo, select, data} = item;
  // Formatted once, as it's used for both the accessibility label of the frame and the visible
  // price.
  const price = moneyText(data.amount_inc);
  // A commission of 0, "0", an empty string or a missing value gives an empty text, for which
  // `PlanFrame` shows nothing; 12 gives "ค่าคอม 12%". The labels from `rowsBelowPremium` serve as
  // keys, so they have to be unique within a plan. `special_condition` is tested with a ternary,
  // as `&&` would pass an empty string to the frame as a child outside a `Text`.
  return (
    <PlanFrame
      company={company_name}
      logo={company_logo}
      planName={data.plan_name}
      commission={Number(data.com_sp) ? `ค่าคอม ${data.com_sp}%` : ''}
      commissionTint={color.red_main}
      isChosen={select}
      price={price}
      onPress={onPress}
      onPressCover={onPressCover}
    >
      {flow === 'HEALTH' && <Text style={styles.kind}>{healthCoverText(item)}</Text>}
      <Figure label="ราคาเบี้ย/ปี" value={`${price} บาท`} isPrice />
      {rowsBelowPremium(item, flow).map((figure) => (
        <Figure key={figure.label} {...figure} />
      ))}
      {data.special_condition ? <Text style={styles.condition}>{data.special_condition}</Text> : null}
    </PlanFrame>
  );
});

interface CardCompareNonmotorProps {
  items?: readonly NonMotorPlan[];
  flow: string;
  /**
   * Receives the position in `items`. Without this callback, presses on a row have no effect.
   */
  onPress?: (index: number) => void;
}

/** List of the insurers' non-motor plans, of which the user can select several. Has to be inside a scroll view. */
export function CardCompareNonmotor({items = [], flow, onPress}: CardCompareNonmotorProps) {
  const cover = useRef<RBInfoNonmotorHandle>(null);
  // Has to stay below `useRef`, as hooks must run in the same order in every render. An empty list
  // hides the heading, the hint and the sheet as well.
  if (!items.length) return null;
  // All rows are rendered at once, without the windowing of a `FlatList`, so scrolling is left to
  // the parent.
  return (
    <View>
      <Text role="heading" style={styles.heading}>
        แผนประกันที่เหมาะกับคุณที่สุด!
      </Text>
      {items.map((item, index) => (
        <NonMotorRow
          // biome-ignore lint/suspicious/noArrayIndexKey: an insurer can offer several plans; the list keeps its order
          key={`${item.company_name} ${index}`}
          item={item}
          flow={flow}
          onPress={() => onPress?.(index)}
          onPressCover={() => cover.current?.open(item)}
        />
      ))}
      <Text style={styles.limit}>เลือกได้สูงสุด 4 รายการ</Text>
      <RBInfoNonmotor ref={cover} flow={flow} />
    </View>
  );
}

/**
 * The tuple lists the arguments of `open`, which the sheet gets back as `values`.
 */
type RBInfoNonmotorHandle = SheetHandle<[plan: NonMotorPlan]>;

/** A bottom sheet that shows what a non-motor plan covers. */
function RBInfoNonmotor({flow, ref}: {flow: string; ref?: Ref<RBInfoNonmotorHandle>}) {
  const {visible, values, close} = useSheet(ref);
  // Undefined until the sheet is first opened, hence the checks for a missing plan in the title
  // and the content below.
  const [plan] = values;

  // The second block, about children, only appears if the plan has a `special_condition`. Its rows
  // are a fixed list, filled with this plan's values by `withValue`.
  return (
    <InfoSheet visible={visible} onClose={close} title={`ข้อมูลความคุ้มครอง ${plan?.company_name ?? ''}`}>
      {plan && (
        <>
          <LabelCols rows={planCoverRows(flow, plan.data)} />
          {plan.data.special_condition ? (
            <>
              <HeadLine title="ความคุ้มครองเพิ่มเติมบุตรหลาน" viewStyle={styles.children} />
              <LabelCols rows={form_info_pa_special.map((row) => withValue(row, plan.data))} />
            </>
          ) : null}
        </>
      )}
    </InfoSheet>
  );
}

const styles = StyleSheet.create({
  heading: {marginBottom: normalize(10), fontFamily: fontType.bold, fontSize: size.s20, color: color.primary_black},
  kind: {fontFamily: fontType.medium, fontSize: size.s16, color: color.primary_black},
  condition: {fontSize: size.s16, color: color.gray_2, textAlign: 'center'},
  limit: {fontSize: size.s18, color: color.red_main, textAlign: 'right'},
  children: {marginVertical: normalize(10)},
});

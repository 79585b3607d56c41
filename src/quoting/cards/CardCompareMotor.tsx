/*
 * Renders motor plans as a scrolling list, with a hint and an optional checkbox above them and the
 * caller's footer below. The choice of plans and the officer flag belong to the caller: presses
 * are reported through callbacks, and the new state comes back in the props. Only the cover sheet
 * is handled here, opened through a ref. The list's scroll view and the position of its header are
 * handed out, so that the caller can scroll to the plans.
 */
import {type ReactElement, type RefObject, useRef} from 'react';
import {FlatList, type ScrollViewInstance, StyleSheet} from 'react-native';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {Row, usePagePadding} from '@/components/layout';
import type {MotorPlan} from '@/core/records/plan';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {type PartViews, trackPartView} from '@/kit/base/partViews';
import {Text} from '@/platform/Text';
import {PlanRow} from './PlanRow';
import {RBInfo, type RBInfoHandle} from './RBInfo';
import {PLANS_CARD} from './togglePlan';

interface CardCompareMotorProps {
  items?: readonly MotorPlan[];
  /** Whether to show the checkbox for government officers' prices. */
  canCheckGpf?: boolean;
  /**
   * Also passed on to every row. The checkbox callback takes no value, so the caller has to flip
   * this flag itself.
   */
  isGovernmentOfficer?: boolean;
  /** Called when the checkbox is pressed. */
  setGovernmentOfficer?: () => void;
  /**
   * `index` is the position in `items`, so the caller has to look it up in the same array, in the
   * same order.
   */
  onPress: (index: number) => void;
  /** Called when the discount button of a plan is pressed. */
  onPressCustom: (plan: MotorPlan) => void;
  /** Rendered below the plans. Scrolls with them. */
  footer?: ReactElement;
  /** `scrollView` and `partViews` come from `useScrollToMissing`, which scrolls to the first missing answer. */
  scrollView?: RefObject<ScrollViewInstance | null>;
  partViews?: PartViews;
}

/** List of the insurers' motor plans, of which the user can select several. */
export function CardCompareMotor({
  items = [],
  canCheckGpf = false,
  isGovernmentOfficer = false,
  setGovernmentOfficer,
  onPress,
  onPressCustom,
  footer,
  scrollView,
  partViews,
}: CardCompareMotorProps) {
  const cover = useRef<RBInfoHandle>(null);
  // The row is rendered even if it has no content, as `trackPartView` is attached to it. The hint
  // only states the limit of four: chosen plans aren't counted here, and a fifth press reaches
  // `onPress` like any other.
  const header = (
    <Row {...trackPartView(partViews, PLANS_CARD)} justifyContent="space-between" style={styles.hint}>
      {canCheckGpf && (
        <CheckboxCustom
          item={{ref: 'is_government_officer', label: 'ใช้สิทธิข้าราชการ'}}
          value={isGovernmentOfficer}
          onChangeText={setGovernmentOfficer}
          style={styles.officer}
        />
      )}
      {items.length > 0 && <Text style={styles.limit}>เลือกได้สูงสุด 4 รายการ</Text>}
    </Row>
  );
  // The index in the key keeps rows with the same `coverage_id` apart. `usePagePadding` is a hook
  // called among the props, so an early return above this would change the order of hooks. With
  // "handled", a press on a row works at once while the keyboard is open.
  return (
    <>
      <FlatList
        ref={(list) => {
          // The caller needs the scroll view inside the `FlatList`, not the list itself. As this
          // function is new in each render, React calls it again each time, first with null;
          // unmounting also leaves null behind.
          if (scrollView) scrollView.current = (list?.getScrollResponder() ?? null) as ScrollViewInstance | null;
        }}
        data={items}
        keyExtractor={({data}, index) => `${data.coverage_id} ${index}`}
        renderItem={({item, index}) => (
          <PlanRow
            item={item}
            isGovernmentOfficer={isGovernmentOfficer}
            onPress={() => onPress(index)}
            onPressDiscount={onPressCustom}
            onPressCover={(plan) => cover.current?.open(plan)}
          />
        )}
        ListHeaderComponent={header}
        ListFooterComponent={footer}
        contentContainerStyle={usePagePadding()}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        initialNumToRender={6}
      />
      <RBInfo ref={cover} />
    </>
  );
}

/**
 * The automatic margin keeps the hint on the right when there's no checkbox, where `space-between`
 * would put a single child on the left.
 */
const styles = StyleSheet.create({
  hint: {marginBottom: normalize(6)},
  officer: {flex: 1},
  limit: {marginLeft: 'auto', fontSize: size.s18, color: color.red_main},
});

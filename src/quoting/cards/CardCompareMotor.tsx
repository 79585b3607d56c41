import {type ReactElement, type RefObject, useRef} from 'react';
import {FlatList, type ScrollViewInstance, StyleSheet} from 'react-native';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {PADDING, Row} from '@/components/layout';
import type {MotorPlan} from '@/core/records/plan';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {type PartViews, trackPartView} from '@/kit/base/partViews';
import {Text} from '@/platform/Text';
import {PlanRow} from './PlanRow';
import {RBInfo, type RBInfoHandle} from './RBInfo';
import {PLANS} from './selectPlan';

interface CardCompareMotorProps {
  items?: readonly MotorPlan[];
  /** Offers the prices with the right of civil servants. */
  canCheckGpf?: boolean;
  isGovernmentOfficer?: boolean;
  setGovernmentOfficer?: () => void;
  onPress: (index: number) => void;
  /** The discount of a plan was asked for. */
  onPressCustom: (plan: MotorPlan) => void;
  /** What scrolls with the list, below it. */
  footer?: ReactElement;
  /** For the way to what is missing. */
  page?: RefObject<ScrollViewInstance | null>;
  partViews?: PartViews;
}

/** The insurers' motor plans, some of which the user chooses. */
export function CardCompareMotor({
  items = [],
  canCheckGpf = false,
  isGovernmentOfficer = false,
  setGovernmentOfficer,
  onPress,
  onPressCustom,
  footer,
  page,
  partViews,
}: CardCompareMotorProps) {
  const cover = useRef<RBInfoHandle>(null);
  const hint = (
    <Row {...trackPartView(partViews, PLANS)} justifyContent="space-between" style={styles.hint}>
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
  return (
    <>
      <FlatList
        ref={(list) => {
          if (page) page.current = (list?.getScrollResponder() ?? null) as ScrollViewInstance | null;
        }}
        data={items}
        keyExtractor={({data}, index) => `${data.coverage_id} ${index}`}
        renderItem={({item, index}) => (
          <PlanRow
            item={item}
            isGovernmentOfficer={isGovernmentOfficer}
            onPress={() => onPress(index)}
            onPressCustom={onPressCustom}
            onPressCover={(plan) => cover.current?.open(plan)}
          />
        )}
        ListHeaderComponent={hint}
        ListFooterComponent={footer}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        initialNumToRender={6}
      />
      <RBInfo ref={cover} />
    </>
  );
}

const styles = StyleSheet.create({
  list: {padding: PADDING},
  hint: {marginBottom: normalize(6)},
  officer: {flex: 1},
  limit: {marginLeft: 'auto', fontSize: size.s18, color: color.red_main},
});

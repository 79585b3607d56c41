import type {ReactElement} from 'react';
import {FlatList} from 'react-native';
import {CardForm, usePagePadding} from '@/components/layout';
import type {MotorPlan} from '@/core/records/plan';
import {AccorPriceAuto} from '@/dialogs/cards/motor/AccorPriceAuto';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {form_only_prb} from '@/forms/motor/quotation';

interface MemberPlansProps {
  plans: readonly MotorPlan[];
  flow: string;
  /** State of the form that adds compulsory cover to the purchase. If not set, the form is hidden. */
  screen?: FormScreen;
  onBuy: (plan: MotorPlan, type?: 'cart') => void;
  footer?: ReactElement;
}

/** List of motor plans for members, who buy a plan or save it for later. */
export const MemberPlans = ({plans, flow, screen, onBuy, footer}: MemberPlansProps) => (
  <FlatList
    data={plans}
    keyExtractor={({data}, index) => `${data.coverage_id} ${index}`}
    renderItem={({item: plan}) => <AccorPriceAuto item={plan} flow={flow} value={[1]} onPress={onBuy} />}
    ListHeaderComponent={
      screen && (
        <CardForm>
          <FormFields form={form_only_prb} screen={screen} />
        </CardForm>
      )
    }
    ListFooterComponent={footer}
    contentContainerStyle={usePagePadding()}
    showsVerticalScrollIndicator={false}
  />
);

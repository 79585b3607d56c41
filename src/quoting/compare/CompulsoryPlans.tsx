/*
 * Lays out the page for compulsory cover: the card with the insurers, the form about the
 * policyholder, and the button that the caller passes as `children`. It keeps no state of its own,
 * as the answers live in `screen` and the selection goes out through `onSelect`. Clients see no
 * form.
 */
import type {ReactNode, RefObject} from 'react';
import type {ScrollViewInstance} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import type {MotorPlan} from '@/core/records/plan';
import {sessionStore} from '@/core/session/sessionStore';
import {FormFields} from '@/forms/fields/FormFields';
import {holderForm} from '@/forms/fields/holder';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {form_auto_prb} from '@/forms/motor/quotation';
import {type PartViews, trackPartView} from '@/kit/base/partViews';
import {CardComparePRB} from '../cards/CardComparePRB';
import {PLANS_CARD} from '../cards/togglePlan';
import type {ComparisonAnswers} from './comparisonAnswers';

interface CompulsoryPlansProps {
  plans: readonly MotorPlan[];
  /**
   * `values.type_holder` selects the fields through `holderForm`, so a change of policyholder type
   * changes the form on the next render.
   */
  screen: FormScreen<ComparisonAnswers>;
  scrollView: RefObject<ScrollViewInstance | null>;
  /**
   * Holds the plans card under `PLANS_CARD` as well as the form fields, so both must receive the
   * same object for the caller to scroll to either.
   */
  partViews: PartViews;
  onSelect: (index: number) => void;
  /** The button at the bottom of the page. */
  children: ReactNode;
}

/** The page for selecting the insurer of the compulsory cover. */
export const CompulsoryPlans = ({plans, screen, scrollView, partViews, onSelect, children}: CompulsoryPlansProps) => (
  <ContentScrollView ref={scrollView}>
    <CardForm {...trackPartView(partViews, PLANS_CARD)}>
      <CardComparePRB items={plans} onPress={onSelect} />
    </CardForm>
    {!sessionStore.isClient && (
      <CardForm index={1}>
        <HeadLine title="กรอกข้อมูลเพิ่มเติม" />
        <FormFields form={holderForm(form_auto_prb, screen.values.type_holder)} screen={screen} partViews={partViews} />
      </CardForm>
    )}
    {children}
  </ContentScrollView>
);

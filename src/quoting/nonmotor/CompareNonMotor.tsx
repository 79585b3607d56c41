/*
 * Compares the plans that a price search returns and leads to a quotation or a purchase. One hook
 * supplies the search form, the loading state and the plans; the other turns plans and answers
 * into requests. The selection is a flag on the plans themselves, from which this screen derives
 * on each render what is chosen and what is still missing. The search dialog lies over the page
 * for as long as the search needs answers.
 */
import {useEffect, useRef} from 'react';
import {type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {findMissingAnswer} from '@/core/forms/missing';
import {getParams, goBack} from '@/core/navigation/navigate';
import type {NonMotorPlan} from '@/core/records/nonMotor';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {AccorHome, AccorPA} from '@/dialogs/cards/jobs/AccorHome';
import {AccorPriceAuto} from '@/dialogs/cards/motor/AccorPriceAuto';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {form_campaign_nonmotor} from '@/forms/motor/quotation';
import {trackPartView} from '@/kit/base/partViews';
import {Form} from '@/kit/forms/Form';
import {CardCompareNonmotor} from '../cards/CardCompareNonmotor';
import {findMissingPlan, PLANS_CARD} from '../cards/togglePlan';
import {SearchDialog} from './SearchDialog';
import {useNonMotorQuoting} from './useNonMotorQuoting';
import {usePriceSearch} from './usePriceSearch';

/** Returns the React key of a plan. It contains the index, as an insurer may offer the same plan twice. */
const planKey = ({company_name, data}: NonMotorPlan, index: number) => `${company_name} ${data.coverage_id} ${index}`;

/**
 * The screen that compares the insurers' non-motor plans. Members buy a plan or save it for later. Other users issue a
 * quotation.
 */
const CompareNonMotor = screenWrapper()((props: ScreenProps) => {
  const {flow, items} = getParams<'CompareNonMotor'>(props);
  const {isMember} = sessionStore;
  const {loading, form, search, needsSearchAnswers, plans, onSelect} = usePriceSearch(props);
  // Passes the getter instead of the current values, so that the hook can read the answers at the
  // moment of the request and not those of an earlier render.
  const {quote, buy} = useNonMotorQuoting(props, form.getLatest);
  // Before the first result there are no plans, which counts as nothing chosen.
  const chosen = plans?.filter(({select}) => select) ?? [];
  // The plans come first, as their card is above the form: with no plan chosen and no name
  // entered, the user is led to the plans.
  const missing = findMissingPlan(chosen) ?? findMissingAnswer(form_campaign_nonmotor, form.values);
  const scrollView = useRef<ScrollViewInstance>(null);
  // The plans card and the form's fields both register in partViews, which lets showMissing scroll
  // to either.
  const {partViews, showMissing} = useScrollToMissing({missing, scrollView});
  // Shows the results of a new search from the top, even if the user had scrolled down.
  useEffect(() => {
    // The items are absent when the screen opens without criteria, so nothing scrolls then. The
    // effect depends on the object's identity, so new criteria need a new object.
    if (items) scrollView.current?.scrollTo({y: 0, animated: false});
  }, [items]);

  const renderPlans = (offered: readonly NonMotorPlan[]) => {
    // An empty list means that the search found nothing. It differs from undefined, for which the
    // loading state is shown instead of this card.
    if (!offered.length)
      return (
        <CardForm index={1}>
          <EmptyComponent label="ไม่พบแพ็คเกจ" marginTop={0} />
        </CardForm>
      );
    // Members act on one plan at a time with the buttons of its card, so the selection, the extra
    // fields and the check for missing answers don't concern them.
    if (isMember)
      return offered.map((plan, index) => (
        <AccorPriceAuto key={planKey(plan, index)} item={plan} flow={flow} value={[1]} onPress={buy} />
      ));
    return (
      <View {...trackPartView(partViews, PLANS_CARD)} style={styles.below}>
        <CardCompareNonmotor items={offered} flow={flow} onPress={onSelect} />
        <CardForm index={1}>
          <HeadLine title="กรอกข้อมูลเพิ่มเติม" />
          <Form {...form.form} form={form_campaign_nonmotor} partViews={partViews} />
        </CardForm>
        <View style={styles.button}>
          <NextButton
            title="ออกใบเสนอราคา"
            isComplete={!missing}
            onNext={() => quote(chosen)}
            showMissing={showMissing}
          />
        </View>
      </View>
    );
  };

  // The loading state disappears as soon as there is a result, even if no plans exist yet because
  // the user still has to fill in the search. After a failure it also appears above plans that are
  // already shown, so that the user can retry.
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        {items && (flow === 'PA' ? <AccorPA item={items} /> : <AccorHome flow={flow} item={items} />)}
        {!loading.result && (!plans || loading.hasFailed) && (
          <View style={styles.below}>
            <LoadState
              isLoading={loading.isLoading}
              hasFailed={loading.hasFailed}
              message={loading.message}
              onRetry={() => void loading.load()}
            />
          </View>
        )}
        {plans && renderPlans(plans)}
      </ContentScrollView>
      <SearchDialog
        visible={needsSearchAnswers}
        form={form}
        isSearching={search.isBusy}
        onSearch={() => void search.run()}
        onBack={() => goBack()}
      />
    </KeyboardComponent>
  );
});

export default CompareNonMotor;

const styles = StyleSheet.create({
  // The cards have a top margin of their own, so the page needs less padding.
  page: {paddingTop: normalize(2)},
  below: {marginTop: normalize(12)},
  button: {marginVertical: normalize(16)},
});

/*
 * Loads the insurers' prices for one car and lays them out to suit the flow and the kind of user.
 * `usePriceComparison` supplies the form state, the plans and the loading. Its `screen` then feeds
 * `usePriceListActions`, which quotes, buys and handles the answers about the driver, while its
 * `missing` value drives both the scrolling and the completeness of the button. `scrollView` and
 * `partViews` must reach the cards that are shown, as scrolling to an unanswered part works
 * through them.
 */
import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {NextButton} from '@/components/buttons/NextButton';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {SelectForm} from '@/components/sheets/SelectForm';
import {dispatch, getParams, goBack} from '@/core/navigation/navigate';
import type {MotorPlan} from '@/core/records/plan';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {ShowDiscountModal, type ShowDiscountModalHandle} from '@/dialogs/modals/motor/discount/discountNotices';
import {ModalQuestions, type ModalQuestionsHandle} from '@/dialogs/modals/motor/discount/ModalQuestions';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {form_kpi_questions, form_thanachart_questions} from '@/forms/motor/driverQuestions';
import {CardCarCompare} from '../cards/CardCarCompare';
import {CardCompareMotor} from '../cards/CardCompareMotor';
import {CompulsoryPlans} from './CompulsoryPlans';
import {THANACHART} from './driverDiscount';
import {MemberPlans} from './MemberPlans';
import {QuotationForm} from './QuotationForm';
import {usePriceComparison} from './usePriceComparison';
import {usePriceListActions} from './usePriceListActions';

/** Minimum rank of agents who can see the prices for government officers. */
const OFFICER_PRICES_RANK = 3;

/** The screen with the insurers' prices for a car. Sellers can issue a quotation, and members can buy a plan. */
const CompareAuto = screenWrapper()((props: ScreenProps) => {
  const {item, flow, type_car, type_page} = getParams<'CompareAuto'>(props);
  const {isMember, isClient, rank_type} = sessionStore;
  const questions = useRef<ModalQuestionsHandle>(null);
  // Shared by `usePriceListActions`, which receives it, and the `ShowDiscountModal` below, which
  // fills it. That dialog is mounted just for motor quotations, so `current` is null in the other
  // layouts.
  const discountNotice = useRef<ShowDiscountModalHandle>(null);
  const {screen, plans, isLoaded, hasFailed, load, onSelect, missing} = usePriceComparison(props);
  const {scrollView, partViews, showMissing} = useScrollToMissing({missing});
  const {quote, buy, handleDriverAnswers} = usePriceListActions(props, screen, discountNotice);
  const isOfficer = screen.values.is_government_officer;
  // Passes the current officer setting, so a retry after a failure asks for the same set of
  // prices. The switch in the motor card calls `load(!isOfficer)` instead.
  const reload = () => load(isOfficer);
  useOnMount(reload);

  /** Whether the user can select several motor plans. Members buy a single plan instead. */
  const isMotorQuotation = flow === 'AUTO' && !isMember;
  const hasPlans = plans.length > 0;

  // Picks the questions per plan when the dialog opens, because a single `ModalQuestions` serves
  // all insurers. The finished answers go to `handleDriverAnswers`.
  const openDriverQuestions = (plan: MotorPlan) =>
    questions.current?.openModal(
      plan,
      plan.company_name === THANACHART ? form_thanachart_questions : form_kpi_questions,
    );

  // Clients can neither quote nor buy here, so their button leads to the main menu. For the
  // others, `missing` decides whether a press continues with `quote` or `showMissing`.
  const button = isClient ? (
    <ButtonMain title="กลับหน้าหลัก" onPress={() => dispatch('MainDrawer')} touchStyle={styles.button} />
  ) : (
    <NextButton
      title={isMember ? 'ซื้อพรบ' : 'ออกใบเสนอราคา'}
      isComplete={!missing}
      onNext={quote}
      showMissing={showMissing}
      style={styles.button}
    />
  );
  const noPlans = (
    <>
      <CardForm>
        <EmptyComponent label="ไม่พบข้อมูลแคมเปญ" labelColor={color.red_main} marginTop={0} />
      </CardForm>
      {isClient ? button : <ButtonMain title="ย้อนกลับ" onPress={() => goBack()} touchStyle={styles.button} />}
    </>
  );
  const quotation = (
    <>
      {!isClient && <QuotationForm screen={screen} partViews={partViews} />}
      {button}
    </>
  );

  // The order of the checks matters. Motor quotations come before the check for an empty list, so
  // `CardCompareMotor` and its switch for officer prices stay mounted even with zero plans, with
  // `noPlans` as the footer.
  const renderPlans = () => {
    // `rank_type` is converted first: "3" passes the minimum of 3, while an undefined rank becomes
    // NaN and fails it.
    if (isMotorQuotation)
      return (
        <CardCompareMotor
          items={plans}
          canCheckGpf={type_car !== 'EV' && Number(rank_type) >= OFFICER_PRICES_RANK && type_page !== 'customize'}
          isGovernmentOfficer={isOfficer}
          setGovernmentOfficer={() => load(!isOfficer)}
          onPress={onSelect}
          onPressCustom={openDriverQuestions}
          scrollView={scrollView}
          partViews={partViews}
          footer={hasPlans ? quotation : noPlans}
        />
      );
    if (!hasPlans) return <ContentScrollView>{noPlans}</ContentScrollView>;
    // Checked before the member list, so members who need compulsory cover get this page as well,
    // with the buy title on the button.
    if (flow === 'PRB')
      return (
        <CompulsoryPlans
          plans={plans}
          screen={screen}
          scrollView={scrollView}
          partViews={partViews}
          onSelect={onSelect}
        >
          {button}
        </CompulsoryPlans>
      );
    // Reached, for example, by a member in the `AUTO` flow. Clients get no form but the button to
    // the main menu as a footer; for others it is the reverse, since each plan has its own
    // `onBuy`.
    return (
      <MemberPlans
        plans={plans}
        flow={flow}
        screen={isClient ? undefined : screen}
        onBuy={buy}
        footer={isClient ? button : undefined}
      />
    );
  };

  // The failure notice requires `isLoaded` to be false, so it never appears together with the
  // plans.
  return (
    <KeyboardComponent>
      <CardCarCompare item={item} />
      {isLoaded && renderPlans()}
      {hasFailed && !isLoaded && (
        <ContentScrollView>
          <LoadFailed onRetry={reload} />
        </ContentScrollView>
      )}
      <SelectForm {...screen.sheet} />
      {isMotorQuotation && (
        <>
          <ModalQuestions ref={questions} data={form_kpi_questions} onFinish={handleDriverAnswers} />
          <ShowDiscountModal ref={discountNotice} />
        </>
      )}
    </KeyboardComponent>
  );
});

export default CompareAuto;

const styles = StyleSheet.create({button: {marginVertical: normalize(16)}});

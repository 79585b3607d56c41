import {useRef} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {NextButton} from '@/components/buttons/NextButton';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView, PADDING} from '@/components/layout';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {SelectForm} from '@/components/sheets/SelectForm';
import {dispatch, getParams, goBack} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {AccorPriceAuto} from '@/dialogs/cards/motor/AccorPriceAuto';
import {ShowDiscountModal, type ShowDiscountModalHandle} from '@/dialogs/modals/motor/discount/discountNotices';
import {ModalQuestions, type ModalQuestionsHandle} from '@/dialogs/modals/motor/discount/ModalQuestions';
import {FormFields} from '@/forms/fields/FormFields';
import {holderForm} from '@/forms/fields/holder';
import {useWayToMissing} from '@/forms/fields/useWayToMissing';
import {form_kpi_questions, form_thanachart_questions} from '@/forms/motor/driverQuestions';
import {form_auto_prb, form_campaign, form_ins_discount, form_only_prb} from '@/forms/motor/quotation';
import {instalmentFields} from '@/forms/payment/useInstalmentTable';
import {trackPartView} from '@/kit/base/partViews';
import {Text} from '@/platform/Text';
import {CardCarCompare} from '../cards/CardCarCompare';
import {CardCompareMotor} from '../cards/CardCompareMotor';
import {CardComparePRB} from '../cards/CardComparePRB';
import {PLANS} from '../cards/selectPlan';
import {THANACHART} from './kpi';
import {useComparison} from './useComparison';
import {useQuoting} from './useQuoting';

/** From this rank on an agent may offer the prices for civil servants. */
const OFFICER_RANK = 3;

/** Compares what the insurers ask for a car, and leads on to a quotation or, for members, to the purchase. */
const CompareAuto = screenWrapper()((props: ScreenProps) => {
  const {item, flow, type_car, type_page} = getParams<'CompareAuto'>(props);
  const {isMember, isClient, rank_type} = sessionStore;
  const questions = useRef<ModalQuestionsHandle>(null);
  const discountNotice = useRef<ShowDiscountModalHandle>(null);
  const {screen, plans, state, load, onSelect, missing} = useComparison(props);
  const {page, places, showMissing} = useWayToMissing({missing});
  const {quote, buy, takeAnswers} = useQuoting(props, screen, discountNotice);
  const {type_holder, is_government_officer: isOfficer, show_ins} = screen.values;
  const reload = () => load(isOfficer);
  useOnMount(reload);

  const hasPlans = plans.length > 0;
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

  const nothing = (
    <>
      <CardForm>
        <EmptyComponent label="ไม่พบข้อมูลแคมเปญ" marginTop={0} />
      </CardForm>
      {isClient ? button : <ButtonMain title="ย้อนกลับ" onPress={() => goBack()} touchStyle={styles.button} />}
    </>
  );

  const compulsory = () => (
    <ContentScrollView ref={page}>
      <CardForm {...trackPartView(places, PLANS)}>
        <CardComparePRB items={plans} onPress={onSelect} />
      </CardForm>
      {!isClient && (
        <CardForm index={1}>
          <HeadLine title="กรอกข้อมูลเพิ่มเติม" />
          <FormFields form={holderForm(form_auto_prb, type_holder)} screen={screen} places={places} />
        </CardForm>
      )}
      {button}
    </ContentScrollView>
  );

  const forMember = () => (
    <FlatList
      data={plans}
      keyExtractor={({data}, index) => `${data.coverage_id} ${index}`}
      renderItem={({item: plan}) => <AccorPriceAuto item={plan} flow={flow} value={[1]} onPress={buy} />}
      ListHeaderComponent={
        isClient ? undefined : (
          <CardForm>
            <FormFields form={form_only_prb} screen={screen} />
          </CardForm>
        )
      }
      ListFooterComponent={isClient ? button : undefined}
      contentContainerStyle={styles.list}
      showsVerticalScrollIndicator={false}
    />
  );

  const forAgent = () => (
    <CardCompareMotor
      items={plans}
      canCheckGpf={type_car !== 'EV' && Number(rank_type) >= OFFICER_RANK && type_page !== 'customize'}
      isGovernmentOfficer={isOfficer}
      setGovernmentOfficer={() => load(!isOfficer)}
      onPress={onSelect}
      onPressCustom={(plan) =>
        questions.current?.openModal(
          plan,
          plan.company_name === THANACHART ? form_thanachart_questions : form_kpi_questions,
        )
      }
      page={page}
      places={places}
      footer={
        <>
          {!hasPlans && nothing}
          {hasPlans && !isClient && (
            <>
              <CardForm>
                <HeadLine title="กรอกข้อมูลเพิ่มเติม" />
                <FormFields form={holderForm(form_campaign, type_holder)} screen={screen} places={places} />
              </CardForm>
              <CardForm index={1}>
                <HeadLine title="ใบเสนอราคา" />
                {!isOfficer && <FormFields form={form_ins_discount} screen={screen} places={places} />}
                <FormFields form={instalmentFields(screen.values)} screen={screen} places={places} />
                {isOfficer && show_ins === 'yes' && (
                  <Text style={styles.note}>
                    {'หมายเหตุ : ส่วนลดสมาชิก กบข. อาจมีการเปลี่ยนแปลง\nหากเลือกการชำระเงินแบบผ่อน'}
                  </Text>
                )}
              </CardForm>
            </>
          )}
          {hasPlans && button}
        </>
      }
    />
  );

  const onlyNothing = () => <ContentScrollView>{nothing}</ContentScrollView>;
  const isCompared = flow === 'AUTO' && !isMember;
  const body = isCompared ? forAgent : !hasPlans ? onlyNothing : flow === 'PRB' ? compulsory : forMember;
  return (
    <KeyboardComponent>
      <CardCarCompare item={item} />
      {state === 'loaded' && body()}
      {state === 'failed' && (
        <ContentScrollView>
          <LoadFailed onRetry={reload} />
        </ContentScrollView>
      )}
      <SelectForm {...screen.sheet} />
      {isCompared && (
        <>
          <ModalQuestions ref={questions} data={form_kpi_questions} onFinish={takeAnswers} />
          <ShowDiscountModal ref={discountNotice} />
        </>
      )}
    </KeyboardComponent>
  );
});

export default CompareAuto;

const styles = StyleSheet.create({
  list: {padding: PADDING},
  button: {marginVertical: normalize(16)},
  note: {marginTop: normalize(8), fontSize: size.s18, color: color.red_main, textAlign: 'center'},
});

import {useEffect, useRef} from 'react';
import {type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {useSaveSale} from '@/components/screen/useSaveSale';
import {findMissingAnswer} from '@/core/forms/missing';
import {getServiceURL, getUrlQuo} from '@/core/lib/jobs/servicePickers';
import {dispatch, getParams, goBack, route} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import type {NonMotorPlan} from '@/core/records/nonMotor';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {AccorHome, AccorPA} from '@/dialogs/cards/jobs/AccorHome';
import {AccorPriceAuto} from '@/dialogs/cards/motor/AccorPriceAuto';
import {useWayToMissing} from '@/forms/fields/useWayToMissing';
import {form_campaign_nonmotor} from '@/forms/motor/quotation';
import {trackPartView} from '@/kit/base/partViews';
import {Form} from '@/kit/forms/Form';
import {CardCompareNonmotor} from '../cards/CardCompareNonmotor';
import {missingPlan, PLANS} from '../cards/selectPlan';
import {memberRequest, nonMotorQuotationItem, nonMotorQuotationRequest} from './planRequest';
import {SearchDialog} from './SearchDialog';
import {usePriceSearch} from './usePriceSearch';

/** An insurer may offer a plan twice. */
const keyOf = ({company_name, data}: NonMotorPlan, index: number) => `${company_name} ${data.coverage_id} ${index}`;

/** Compares what the insurers ask for a home, a journey and so on, and leads on to a quotation or to the purchase. */
const CompareNonMotor = screenWrapper()((props: ScreenProps) => {
  const {flow, header, items} = getParams<'CompareNonMotor'>(props);
  const {isMember} = sessionStore;
  const {load, form, search, isAsking, plans, onSelect} = usePriceSearch(props);
  const request = useRequest(props);
  const saveSale = useSaveSale(props);
  const chosen = plans?.filter(({select}) => select) ?? [];
  const missing = missingPlan(chosen) ?? findMissingAnswer(form_campaign_nonmotor, form.values);
  const page = useRef<ScrollViewInstance>(null);
  const {places, showMissing} = useWayToMissing({missing, page});
  // Who asks for other prices from below the list sees them from the first one.
  useEffect(() => {
    if (items) page.current?.scrollTo({y: 0, animated: false});
  }, [items]);
  const comparison = () => ({flow, header, items: items ?? {}, values: form.getLatest()});

  const quote = () => {
    const compared = comparison();
    const body = nonMotorQuotationRequest(compared, chosen);
    return request(
      () => POST(getServiceURL('quo', flow) ?? '', body),
      (answer) => route('Quotation', {header, item: nonMotorQuotationItem(compared, body, answer)}),
    );
  };

  /** A member buys a plan, or keeps it in the waiting list. */
  const buy = (plan: OpenRecord, type?: 'cart') => {
    const compared = comparison();
    const body = memberRequest(compared, plan as NonMotorPlan);
    return saveSale(
      () => POST(getUrlQuo(flow), body),
      ({quo_num}) =>
        type === 'cart'
          ? props.openFlashMessage({type: 'success', header: 'เพิ่มรายการสำเร็จ', desc: 'ตรวจสอบที่หน้า รอแจ้งงาน'})
          : dispatch('PaymentMemNon', {item: {quo_num, type_insure: body.type_insure}, flow}, true),
    );
  };

  const nothing = (
    <CardForm index={1}>
      <EmptyComponent label="ไม่พบแพ็คเกจ" marginTop={0} />
    </CardForm>
  );

  const forMember = (offered: readonly NonMotorPlan[]) =>
    offered.map((plan, index) => (
      <AccorPriceAuto key={keyOf(plan, index)} item={plan} flow={flow} value={[1]} onPress={buy} />
    ));

  const forAgent = (offered: readonly NonMotorPlan[]) => (
    <View {...trackPartView(places, PLANS)} style={styles.below}>
      <CardCompareNonmotor items={offered} flow={flow} onPress={onSelect} />
      <CardForm index={1}>
        <HeadLine title="กรอกข้อมูลเพิ่มเติม" />
        <Form {...form.form} form={form_campaign_nonmotor} partViews={places} />
      </CardForm>
      <View style={styles.button}>
        <NextButton title="ออกใบเสนอราคา" isComplete={!missing} onNext={quote} showMissing={showMissing} />
      </View>
    </View>
  );

  return (
    <KeyboardComponent>
      <ContentScrollView ref={page} contentContainerStyle={styles.page}>
        {items && (flow === 'PA' ? <AccorPA item={items} /> : <AccorHome flow={flow} item={items} />)}
        {!load.result && (!plans || load.hasFailed) && (
          <View style={styles.below}>
            <LoadState
              isLoading={load.isLoading}
              hasFailed={load.hasFailed}
              message={load.message}
              onRetry={() => void load.load()}
            />
          </View>
        )}
        {plans && (!plans.length ? nothing : isMember ? forMember(plans) : forAgent(plans))}
      </ContentScrollView>
      <SearchDialog
        visible={isAsking}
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
  // The cards bring their distance from what is above.
  page: {paddingTop: normalize(2)},
  below: {marginTop: normalize(12)},
  button: {marginVertical: normalize(16)},
});

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_NON_PLANAUTO, SELECT_PLAN_NON} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {NonMotorWaitPlan} from '@/core/records/nonMotor';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {AccorHeadNon} from '@/dialogs/cards/jobs/AccorHeadList';
import {CardSelectNonmotor} from '../cards/CardSelectNonmotor';

/** The plans of a saved non-motor quotation, one of which the customer buys. */
const DetailWaitNon = (props: ScreenProps) => {
  const {item} = getParams<'DetailWaitNon'>(props);
  const {quo_num} = item;
  const {result, load, isLoading, message} = useLoad(() => POST(GET_NON_PLANAUTO, {quo_num, flow: item.flow}));
  const quotation: OpenRecord = {...item, ...result, flow: item.flow ?? result?.flow};
  const {flow, type_insure, type, material_type} = quotation;
  const plans: readonly NonMotorWaitPlan[] = result?.plans ?? [];
  const request = useRequest();
  const [bought, setBought] = useState<NonMotorWaitPlan>();

  const onSelect = async (plan: NonMotorWaitPlan) => {
    const {p_name, assured_insurance_capital1, amount_inc, company} = plan;
    const choice = {flow, quo_num, cusnop: p_name, assured_insurance_capital1, amount_inc, company};
    setBought(plan);
    await request(
      () => POST(SELECT_PLAN_NON, choice),
      // The payment of some lines is looked up by the type of insurance, too.
      () =>
        route(sessionStore.isMember ? 'PaymentMemNon' : 'PaymentNon', {item: {type_insure, ...plan, quo_num, flow}}),
    );
    setBought(undefined);
  };

  return (
    <ContentScrollView>
      <AccorHeadNon item={quotation} />
      {plans.map((plan, i) => (
        <CardSelectNonmotor
          // biome-ignore lint/suspicious/noArrayIndexKey: plans have no id of their own, and their order stays
          key={i}
          item={{...plan, type, material_type, flow}}
          isLoading={plan === bought}
          disabled={bought !== undefined}
          onPress={() => onSelect(plan)}
        />
      ))}
      {!plans.length && (
        <View style={styles.waiting}>
          <LoadState isLoading={isLoading} hasFailed message={message ?? 'ไม่พบแผนประกันของใบเสนอราคานี้'} onRetry={load} />
        </View>
      )}
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(DetailWaitNon);

const styles = StyleSheet.create({waiting: {marginTop: normalize(12)}});

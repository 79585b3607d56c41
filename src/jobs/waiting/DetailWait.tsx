import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useNewest} from '@/components/screen/useNewest';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_4_PLANAUTO, GET_4_PLANPRB, SELECT_PLAN} from '@/core/net/endpoints';
import {GET, messageOf, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {AccorHeadList} from '@/dialogs/cards/jobs/AccorHeadList';
import {CardSelect, type MotorPlan} from './CardSelect';

const isCustomized = ({tanachart_customize}: MotorPlan) => Number(tanachart_customize) === 1;

/** The plans of a saved motor quotation, one of which the customer buys. */
const DetailWait = (props: ScreenProps) => {
  const {item = {}} = getParams<{item?: OpenRecord}>(props);
  const path = item.prb === 'yeson' ? GET_4_PLANPRB : GET_4_PLANAUTO;
  const {result, load, isLoading, hasFailed} = useLoad(() => GET(path(item.quo_num)));
  const quotation: OpenRecord = {...item, ...result};
  const plans: MotorPlan[] = result?.plans ?? [];
  const begin = useNewest();
  const [bought, setBought] = useState<MotorPlan | null>(null);

  const onSelect = async (plan: MotorPlan) => {
    const {p_name, assured_insurance_capital1, amount_inc, amount_prb, company, deductible, tanachart_customize} = plan;
    const warn = (header: string) => props.openFlashMessage({type: 'warn', header});
    const {quo_num, flow} = quotation;
    const isNewest = begin();
    setBought(plan);
    try {
      const answer = await POST(SELECT_PLAN, {
        quo_num,
        cusnop: p_name,
        assured_insurance_capital1,
        amount_inc,
        amount_prb,
        company,
        deductible,
        ...(isCustomized(plan) && {tanachart_customize}),
      });
      if (!isNewest()) return;
      if (answer.success)
        route(sessionStore.isMember ? 'PaymentMem' : 'Payment', {item: {quo_num, tanachart_customize}, flow});
      else warn(answer.message);
    } catch (failure) {
      warn(messageOf(failure));
    } finally {
      setBought(null);
    }
  };

  return (
    <ContentScrollView>
      <AccorHeadList item={quotation} address={0} />
      {plans.map((plan, i) => (
        <CardSelect
          // biome-ignore lint/suspicious/noArrayIndexKey: plans have no id of their own, and their order stays
          key={i}
          item={{...plan, type: quotation.type, repair_type: quotation.repair_type}}
          isLoading={plan === bought}
          disabled={bought !== null}
          onPress={() => onSelect(plan)}
        />
      ))}
      {!result && (
        <View style={styles.waiting}>
          <LoadState isLoading={isLoading} hasFailed={hasFailed} onRetry={load} />
        </View>
      )}
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(DetailWait);

const styles = StyleSheet.create({waiting: {marginTop: normalize(12)}});

import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_4_PLANAUTO, GET_4_PLANPRB, SELECT_PLAN} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {SavedPlan} from '@/core/records/quotation';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {AccorHeadList} from '@/dialogs/cards/jobs/AccorHeadList';
import {CardSelect} from './CardSelect';

const isCustomized = ({tanachart_customize}: SavedPlan) => Number(tanachart_customize) === 1;

/** The plans of a saved motor quotation, one of which the customer buys. */
const DetailWait = (props: ScreenProps) => {
  const {item} = getParams<'DetailWait'>(props);
  const path = item.prb === 'yeson' ? GET_4_PLANPRB : GET_4_PLANAUTO;
  const {result, load, isLoading} = useLoad(() => GET(path(item.quo_num)));
  const plans = result?.plans ?? [];
  const quotation: OpenRecord = {...item, ...result};
  const request = useRequest();
  const [bought, setBought] = useState<SavedPlan>();

  const onSelect = async (plan: SavedPlan) => {
    const {p_name, assured_insurance_capital1, amount_inc, amount_prb, company, deductible, tanachart_customize} = plan;
    const {quo_num, flow} = quotation;
    const choice = {
      quo_num,
      cusnop: p_name,
      assured_insurance_capital1,
      amount_inc,
      amount_prb,
      company,
      deductible,
      ...(isCustomized(plan) && {tanachart_customize}),
    };
    setBought(plan);
    await request(
      () => POST(SELECT_PLAN, choice),
      () => route(sessionStore.isMember ? 'PaymentMem' : 'Payment', {item: {quo_num, tanachart_customize}, flow}),
    );
    setBought(undefined);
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
          disabled={bought !== undefined}
          onPress={() => onSelect(plan)}
        />
      ))}
      {!plans.length && (
        <View style={styles.waiting}>
          <LoadState isLoading={isLoading} hasFailed onRetry={load} />
        </View>
      )}
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(DetailWait);

const styles = StyleSheet.create({waiting: {marginTop: normalize(12)}});

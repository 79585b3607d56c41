import {type ComponentType, type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {ContentScrollView} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {useRequest} from '@/components/screen/useRequest';
import {hasChosenPlan} from '@/core/lib/jobs/status';
import {hasSaleStatus} from '@/core/lib/payment/hasSaleStatus';
import type {Path} from '@/core/net/endpoints';
import type {PaymentDetail} from '@/core/records/payment';
import type {SavedPlan} from '@/core/records/quotation';
import {normalize} from '@/core/scaling';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import type {PlanToBuyProps} from './CardPlanToBuy';

interface PlansToBuyProps {
  /** Tells of the quotation, above its plans. */
  header: ReactNode;
  plans?: readonly SavedPlan[] | null;
  load: {isLoading: boolean; message?: string; load: () => void};
  Card: ComponentType<PlanToBuyProps<SavedPlan>>;
  /** What the cards tell of the quotation as a whole. */
  sharedValues: OpenRecord;
  /** Where the server tells how far the payment is. */
  paymentPath: Path<PaymentDetail>;
  /** Tells the server which plan the customer buys. */
  choose: (plan: SavedPlan) => Promise<ResponseEnvelope<unknown>>;
  /** Leads to the payment of the plan, or of the one for which the customer pays already. */
  openPayment: (plan?: SavedPlan) => void;
}

/** The page of a saved quotation with several plans, one of which the customer buys. */
export function PlansToBuy({
  header,
  plans,
  load,
  Card,
  sharedValues,
  paymentPath,
  choose,
  openPayment,
}: PlansToBuyProps) {
  const requestStatus = useRequest();
  const requestChoice = useRequest();
  const [bought, setBought] = useState<SavedPlan>();

  const fetchIsDecided = async () => ({
    success: true,
    message: '',
    result: await hasSaleStatus(paymentPath, hasChosenPlan),
  });
  const choosePlan = (plan: SavedPlan) =>
    requestChoice(
      () => choose(plan),
      () => openPayment(plan),
    );
  const buy = async (plan: SavedPlan) => {
    setBought(plan);
    // The customer may have begun to pay for a plan since this page was opened.
    await requestStatus(fetchIsDecided, (isAlreadyDecided) => (isAlreadyDecided ? openPayment() : choosePlan(plan)));
    setBought(undefined);
  };
  return (
    <ContentScrollView>
      {header}
      {plans?.map((plan, i) => (
        <Card
          // biome-ignore lint/suspicious/noArrayIndexKey: plans have no id of their own, and their order stays
          key={i}
          item={{...plan, ...sharedValues}}
          isLoading={plan === bought}
          disabled={bought !== undefined}
          onPress={() => buy(plan)}
        />
      ))}
      {!plans?.length && (
        <View style={styles.waiting}>
          <LoadState
            isLoading={load.isLoading}
            hasFailed
            message={load.message ?? 'ไม่พบแผนประกันของใบเสนอราคานี้'}
            onRetry={load.load}
          />
        </View>
      )}
      <Blank />
    </ContentScrollView>
  );
}

const styles = StyleSheet.create({waiting: {marginTop: normalize(12)}});

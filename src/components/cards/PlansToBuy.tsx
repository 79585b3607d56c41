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
  /** Information about the quotation, rendered above its plans. */
  header: ReactNode;
  plans?: readonly SavedPlan[] | null;
  load: {isLoading: boolean; message?: string; load: () => void};
  Card: ComponentType<PlanToBuyProps<SavedPlan>>;
  /** Values of the quotation that each card needs in addition to its plan. */
  sharedValues: OpenRecord;
  /** Endpoint that returns the status of the payment. */
  paymentPath: Path<PaymentDetail>;
  /** Tells the server which plan the customer buys. */
  choose: (plan: SavedPlan) => Promise<ResponseEnvelope<unknown>>;
  /** Opens the payment screen for the given plan, by default for the one that was chosen earlier. */
  openPayment: (plan?: SavedPlan) => void;
}

/** The plans of a saved quotation, each with a button for buying it. */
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
  const [planInProgress, setPlanInProgress] = useState<SavedPlan>();

  const fetchHasChosenPlan = async () => ({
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
    setPlanInProgress(plan);
    // If a plan was already chosen, for example on another device, the payment screen opens for that plan.
    await requestStatus(fetchHasChosenPlan, (isPlanChosen) => (isPlanChosen ? openPayment() : choosePlan(plan)));
    setPlanInProgress(undefined);
  };
  return (
    <ContentScrollView>
      {header}
      {plans?.map((plan, i) => (
        <Card
          // biome-ignore lint/suspicious/noArrayIndexKey: plans have no id, and their order never changes
          key={i}
          item={{...plan, ...sharedValues}}
          isLoading={plan === planInProgress}
          disabled={planInProgress !== undefined}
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

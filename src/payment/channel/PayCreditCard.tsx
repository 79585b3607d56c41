import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {CardPaid} from '@/components/cards/CardPaid';
import {CardForm} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {SelectForm} from '@/components/sheets/SelectForm';
import {SOMPO} from '@/constants/insurers';
import {data_months, data_years2} from '@/constants/options';
import {getLabelAndValue} from '@/core/forms/pickedOption';
import {moneyText} from '@/core/lib/text/formats';
import type {PaidState, PaymentRecord} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {CardDetailsForm, missingCardDetailMessage} from './CardDetailsForm';
import {CardPaidCredit} from './CardPaidCredit';
import {ConfirmPayment} from './ConfirmPayment';
import {BY_BROKER, canChargeCardOnline, ONLINE} from './canChargeCardOnline';
import type {ChannelProps} from './channelProps';
import {type CardDetails, finalCardRequest} from './finalRequest';
import {wasCardChargedOffline} from './finalRequestProof';
import {MismatchedPayment} from './MismatchedPayment';
import {PayCardLink} from './PayCardLink';
import {PaySelectCard} from './PaySelectCard';
import {PlanAmount} from './PlanAmount';
import {useChannelPayment} from './useChannelPayment';
import {useInstalmentPlan} from './useInstalmentPlan';

const noCard: CardDetails = {card_number: '', name_card: '', month_exp: '', year_exp: ''};

/** Returns the option lists for the fields of the card form. Each key is the `data` value of a field. */
const cardOptions = (state: PaymentRecord): Readonly<Record<string, readonly FieldOption[]>> => ({
  data_months: data_months(),
  data_years: data_years2(),
  data_bank_sompo: state.data_bank_sompo ?? [],
  data_card_sompo: state.data_card_sompo ?? [],
});

interface CardPayment extends Pick<ChannelProps, 'state' | 'flow' | 'isFinal'> {
  isPay: PaidState;
  /** The user's selection of who charges the card: `BY_BROKER` or `ONLINE`. */
  selected: string;
}

/** Returns who charges the card. The user's selection only matters if the card can be charged online. */
function findCardCharger({state, flow, isFinal, isPay, selected}: CardPayment) {
  if (!canChargeCardOnline(state, flow)) return BY_BROKER;
  // Before the final request, a card payment that has arrived or is pending can only be an online payment.
  return isPay && !isFinal ? ONLINE : selected;
}

/**
 * The part of the payment screen for card payments. The card details stay in this component until the final request
 * sends them.
 */
export const PayCreditCard = screenWrapper()((props: ChannelProps & ScreenProps) => {
  const {state, flow, saveChoices} = props;
  const {date_warranty, type_pay, amount_pay, company} = state;
  const isFinal = props.isFinal || wasCardChargedOffline(state);
  const {isPay, mismatch, confirm, checkPayment} = useChannelPayment(
    {...props, isFinal},
    {selfPayMethod: 'card', amount: amount_pay},
  );
  const [selected, setSelected] = useState<string>(BY_BROKER);
  const charger = findCardCharger({state, flow, isFinal, isPay, selected});
  const {plan, due, pickPlan} = useInstalmentPlan(state, flow, charger);

  const [card, setCard] = useState(noCard);
  const changeCard = (patch: Partial<CardDetails>) => setCard((before) => ({...before, ...patch}));
  // For its accident insurance, this insurer charges the cards of tele-sales customers itself.
  const isInsurerForm = sessionStore.isKVX && company === SOMPO && flow === 'PA';
  const needsDetails = !isPay && charger === BY_BROKER;
  const whyUnpaid = isPay !== 'Paid!' && checkPayment;
  const disabledReason = needsDetails ? missingCardDetailMessage(card, isInsurerForm) : whyUnpaid;

  const sheet = useRef<SheetHandle>(null);
  const openOptions = (field: FormField, data: FormField['data']) =>
    sheet.current?.open(field, typeof data === 'string' ? cardOptions(state)[data] : data);
  const handleOption = (field: FormField, option: FieldOption) => {
    const {ref = ''} = field;
    const {label, value} = getLabelAndValue(field, option);
    if (ref === 'install_plan') pickPlan(option);
    else changeCard({[ref]: label, [`${ref}_value`]: value});
  };

  const handleConfirm = () => {
    // Stores who charges the card, as this determines which instalment plan is shown once the payment is complete.
    setSelected(charger);
    return confirm(finalCardRequest(props, plan, isPay ? undefined : card));
  };

  if (mismatch)
    // Online card payments are always for the full amount.
    return <MismatchedPayment paid={mismatch} state={state} due={mismatch.way === 'card' ? amount_pay : due} />;
  return (
    <>
      <CardForm index={1}>
        {isPay === 'wait-pay' && <CardPaidCredit state={state} />}
        {isPay === 'Paid!' && (
          <CardPaid amount={moneyText(amount_pay)} type_pay={type_pay ?? 0} str_install={plan.str} />
        )}
        {!isPay && (
          <>
            <PaySelectCard state={state} flow={flow} type={charger} onChange={setSelected} />
            <Animated.View key={charger} entering={FadeIn.duration(500)} style={styles.method}>
              {charger === ONLINE ? (
                <PayCardLink state={{...state, isPay, str: plan.str}} saveChoices={saveChoices} />
              ) : (
                <CardDetailsForm
                  card={card}
                  isInsurerForm={isInsurerForm}
                  onChange={changeCard}
                  onOptions={openOptions}
                >
                  <PlanAmount state={state} plan={plan} due={due} onPlan={openOptions} />
                </CardDetailsForm>
              )}
            </Animated.View>
          </>
        )}
      </CardForm>
      <ConfirmPayment
        title="ยืนยันการชำระเงิน"
        flow={flow}
        date_warranty={date_warranty}
        disabledReason={disabledReason}
        onPress={handleConfirm}
      />
      <SelectForm ref={sheet} answers={{...card, install_plan: plan.install_plan}} fnCallback={handleOption} />
    </>
  );
});

const styles = StyleSheet.create({method: {marginTop: normalize(12)}});

import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {CardPaid} from '@/components/cards/CardPaid';
import {AttachmentBox} from '@/components/files/AttachmentBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {Form} from '@/components/inputs/Form';
import {CardForm} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {SelectForm} from '@/components/sheets/SelectForm';
import {SOMPO} from '@/constants/insurers';
import {data_months, data_years2} from '@/constants/options';
import {missingOf} from '@/core/forms/missing';
import {pickedOption} from '@/core/forms/pickedOption';
import {digitsOf} from '@/core/lib/text/digits';
import {moneyText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {PickedFile} from '@/core/types/files';
import type {FieldOption, FormField} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {form_credit, form_credit_sompo} from '@/forms/account/person';
import {CardPaidCredit} from './CardPaidCredit';
import {ConfirmPayment} from './ConfirmPayment';
import {isOnlineOffered} from './cardWays';
import type {ChannelProps} from './channelProps';
import {isChargedByBroker} from './endedBefore';
import {type CardDetails, cardRequest} from './finalRequest';
import {PaidOtherwise} from './PaidOtherwise';
import {PayCardLink} from './PayCardLink';
import {PaySelectCard} from './PaySelectCard';
import {PlanAmount} from './PlanAmount';
import {useChannelPayment} from './useChannelPayment';
import {useInstalmentPlan} from './useInstalmentPlan';

const noCard: CardDetails = {card_number: '', name_card: '', month_exp: '', year_exp: ''};
const CARD_DIGITS = 16;

/**
 * A payment by card: charged by the broker's staff, or online. What is typed of the card stays in this part, and goes
 * nowhere but into the last upload.
 */
export const PayCreditCard = screenWrapper()((props: ChannelProps & ScreenProps) => {
  const {state, flow} = props;
  const {date_warranty, type_pay, amount_pay, company} = state;
  const isFinal = props.isFinal || isChargedByBroker(state);
  const {isPay, paidOtherwise, confirm, check} = useChannelPayment(
    {...props, isFinal},
    {ownWay: 'card', amount: amount_pay},
  );
  const [chosenWay, setPayWay] = useState('kuv');
  const isOnline = isOnlineOffered(state, flow);
  const openWay = isOnline ? chosenWay : 'kuv';
  // What is paid or awaited before the last upload is paid online.
  const payWay = isPay && !isFinal ? '2c2p' : openWay;
  const {plan, due, pick} = useInstalmentPlan(state, flow, isOnline ? payWay : 'kuv');

  const [card, setCard] = useState(noCard);
  const fill = (patch: Partial<CardDetails>) => setCard((before) => ({...before, ...patch}));
  const onType = (ref: string, typed: unknown) => {
    if (ref !== 'card_number') return fill({[ref]: typed});
    const digits = digitsOf(String(typed));
    if (digits.length <= CARD_DIGITS) fill({card_number: digits});
  };

  // For its accident insurance one insurer charges the cards of tele-sales itself, and wants no picture of them.
  const isInsurerForm = sessionStore.isKVX && company === SOMPO && flow === 'PA';
  const {slip} = card;
  const fields = isInsurerForm ? form_credit_sompo : form_credit;
  const needed = [
    'name_card',
    'month_exp',
    'year_exp',
    ...(isInsurerForm ? ['card_type', 'bank_code'] : ['card_number']),
  ];
  const lacking = missingOf(needed, fields, card)?.why ?? (!isInsurerForm && !slip && 'กรุณาแนบเอกสาร');
  const whyNot = isPay || payWay !== 'kuv' ? isPay !== 'Paid!' && check : lacking;

  const sheet = useRef<SheetHandle>(null);
  const lists: Readonly<Record<string, readonly FieldOption[]>> = {
    data_months: data_months(),
    data_years: data_years2(),
    data_bank_sompo: state.data_bank_sompo ?? [],
    data_card_sompo: state.data_card_sompo ?? [],
  };
  const openOptions = (field: FormField, data: FormField['data']) =>
    sheet.current?.open(field, typeof data === 'string' ? lists[data] : data);
  const onSelect = (field: FormField, option: FieldOption) => {
    const {ref = ''} = field;
    const {label, value} = pickedOption(field, option);
    if (ref === 'install_plan') pick(option);
    else fill({[ref]: label, [`${ref}_value`]: value});
  };

  const onConfirm = () => {
    // Afterwards the plan is still that of the way which was used.
    setPayWay(payWay);
    return confirm(cardRequest(props, plan, isPay ? undefined : card));
  };
  const cardForm = (
    <>
      <HeadLine title="ชำระเงิน (บัตรเครดิต)" />
      <PlanAmount {...{state, plan, due}} onPlan={openOptions} />
      {fields.map((field) => (
        <Form key={field.id} item={field} value={card} onChangeText={onType} onPress={openOptions} />
      ))}
      {!isInsurerForm && (
        <AttachmentBox
          caption="กรุณาแนบเอกสาร"
          label="แนบเอกสาร"
          file={slip}
          onPicked={(picture: PickedFile) => fill({slip: picture})}
        />
      )}
    </>
  );
  if (paidOtherwise)
    // Online the card is charged with all of it.
    return <PaidOtherwise paid={paidOtherwise} state={state} due={paidOtherwise.way === 'card' ? amount_pay : due} />;
  return (
    <>
      <CardForm index={1}>
        {isPay === 'wait-pay' && <CardPaidCredit state={state} />}
        {isPay === 'Paid!' && (
          <CardPaid amount={moneyText(amount_pay)} type_pay={type_pay ?? 0} str_install={plan.str} />
        )}
        {!isPay && (
          <>
            <PaySelectCard state={state} flow={flow} type={payWay} onChange={setPayWay} />
            <Animated.View key={payWay} entering={FadeIn.duration(500)} style={styles.way}>
              {payWay === '2c2p' ? (
                <PayCardLink state={{...state, isPay, str: plan.str}} onUpdate={props.onUpdate} />
              ) : (
                cardForm
              )}
            </Animated.View>
          </>
        )}
      </CardForm>
      <ConfirmPayment title="ยืนยันการชำระเงิน" {...{flow, date_warranty, whyNot}} onPress={onConfirm} />
      <SelectForm ref={sheet} answers={{...card, install_plan: plan.install_plan}} fnCallback={onSelect} />
    </>
  );
});

const styles = StyleSheet.create({way: {marginTop: normalize(12)}});

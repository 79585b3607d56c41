import {useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLatestRequest} from '@/components/screen/useLatestRequest';
import {useLoad} from '@/components/screen/useLoad';
import {useOnNotification} from '@/components/screen/useOnNotification';
import {useRequest} from '@/components/screen/useRequest';
import {openWarnings} from '@/core/alert/dropDownHolder';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {getParams, route} from '@/core/navigation/navigate';
import type {PaidState, PaymentDetail, PaymentRecord} from '@/core/records/payment';
import {sessionStore} from '@/core/session/sessionStore';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import type {LoadedFigures} from '../amounts/calPayment';
import {askPlan, isOtherPlan, PAID_ALREADY, paidStateOf} from '../askPlan';
import type {ChannelProps} from '../channel/channelProps';
import {
  handedOn,
  limitAfter,
  NO_COUPON,
  NO_GIFT,
  recomputed,
  withChoice,
  withOffer,
  withPromise,
} from './changePayment';
import {lateCover} from './coverDay';
import {type OpenedPayment, openPayment} from './openPayment';
import type {PaymentSettings} from './paymentSettings';
import {useCoverDay} from './useCoverDay';
import {usePaidMeanwhile} from './usePaidMeanwhile';
import {useReturnedOffer} from './useReturnedOffer';
import {useSavedChoices} from './useSavedChoices';

/** The payment of one quotation, from its load until the money has been taken. */
export function usePayment(settings: PaymentSettings, props: ScreenProps, reopen: () => void) {
  const params = getParams<'Payment'>(props);
  const {item} = params;
  const flow = settings.line.flowOf(params);
  const {isKVX, isTele} = sessionStore;
  const user = {isKVX, isTele};
  const hasTeleLimit = Boolean(isKVX && settings.hasTeleLimit);
  const loaded = useRef<LoadedFigures>(undefined);
  /** Ends when the amounts fit the choices. */
  const working = useRef<Promise<void>>(undefined);
  const [isFinal, setFinal] = useState(false);
  /** The discount as it stands in its box: one that is too high is lowered once the box has been left. */
  const [typed, setTyped] = useState<string>();
  const startRequest = useLatestRequest();
  const [isHere] = useState(startRequest);

  const screen = useFormScreen<PaymentRecord>(
    {quo_num: item.quo_num},
    {
      storedKey: 'value',
      onChange({ref, value}) {
        // Another choice may lower the discount while its box keeps the cursor.
        setTyped(ref === 'discount' ? String(value) : undefined);
        void onChangeText(ref, value);
        return false;
      },
      onLeave() {
        setTyped(undefined);
        return undefined;
      },
    },
  );
  const {getLatest} = screen;
  const {hold, save, onUpdate} = useSavedChoices(props, {
    item,
    flow,
    screen,
    settle: () => working.current,
    body: () => settings.saveBody(getLatest(), loaded.current!),
    reopen,
    day: settings.line.day,
  });

  const load = useLoad(() => openPayment(settings, item, flow, user), {
    onLoaded(opened: OpenedPayment) {
      loaded.current = opened.loaded;
      screen.set(opened.values);
      // A payment that has begun is known to the server.
      if (opened.values.isPay) hold();
      openWarnings(opened.warnings);
    },
  });

  const look = useRequest();
  useOnNotification(() => {
    const {isPay, confirmPayment} = getLatest();
    if (!loaded.current || isPay === 'Paid!') return;
    // The part that takes the money looks by itself whether it has come.
    const isTaken = isPay || confirmPayment;
    const ask = () => askPlan(item.quo_num, flow, item.type_insure);
    const take = (plan: PaymentDetail) => {
      if (isOtherPlan(getLatest(), plan) || (!isTaken && paidStateOf(plan.status) === 'Paid!')) reopen();
    };
    return look(ask, take, {refusedMessage: '', failedMessage: ''});
  });

  usePaidMeanwhile(getLatest, {item, flow, reopen});

  const work = async (key: string, before: PaymentRecord) => {
    const state = {values: before, loaded: loaded.current!};
    let candidate: PaymentRecord;
    let limit: number | undefined;
    do {
      candidate = getLatest();
      limit = hasTeleLimit ? await limitAfter(settings.calPayment, state, {candidate, key}, user) : undefined;
      if (!isHere()) return;
      // Meanwhile more may have been chosen or typed.
    } while (candidate !== getLatest());
    const next = recomputed(settings.calPayment, state, {candidate, key, highestDiscount: limit}, user);
    screen.set(next.values);
    openWarnings(next.warnings);
  };

  /** Shows a choice at once, and then the amounts that follow from it. */
  const take = (key: string, chosen: PaymentRecord) => {
    const before = getLatest();
    screen.set(chosen);
    working.current = work(key, before);
    return working.current;
  };

  /** What has been paid for can't be changed. */
  const tellPaid = () => {
    if (getLatest().isPay === 'Paid!') openWarnings([PAID_ALREADY]);
  };

  const day = useCoverDay(props, {
    settings,
    user,
    newest: getLatest,
    quoted: () => (flow === 'TRAVEL' || flow === 'LIFE' ? load.result?.values.date_warranty : undefined),
    change: (date_warranty) => take('date_warranty', {...getLatest(), date_warranty}),
  });

  async function onChangeText(key: string, value: unknown) {
    if (String(value) === String(getLatest()[key as keyof PaymentRecord])) return;
    const date = key === 'date_warranty' && toDate(value);
    if (date && !(await day.isOpen(dateText(date)))) return;
    // The values may have changed while the server was asked.
    const chosen = withChoice(getLatest(), key, value);
    if (!chosen) return tellPaid();
    if (date) openWarnings(lateCover(chosen));
    await take(key, chosen);
    // The customer can pay at any moment, for what the server holds.
    if (getLatest().isPay || getLatest().confirmPayment) await save();
  }

  useReturnedOffer(params, load.result !== undefined, (offer) => {
    if (getLatest().isPay) return tellPaid();
    const chosen = withOffer(getLatest(), offer);
    if (offer.code_show && !chosen.code_show) openWarnings(['คูปองที่คุณเลือกไว้ ไม่เข้าเงื่อนไข']);
    void take('coupon_addon', chosen);
  });

  /** The money is taken only for what the server holds. */
  const {run: onConfirm} = useBusy(() => {
    setTyped(undefined);
    return save(() => screen.set({confirmPayment: true}), day.check);
  });

  const paid = (isPay: PaidState) => {
    if (getLatest().isPay !== isPay) void take('isPay', {...getLatest(), isPay});
  };

  /** What the part gets that takes the money. */
  const part: ChannelProps = {
    item,
    state: handedOn(screen.values),
    flow,
    paid,
    onHandedIn: reopen,
    // The part may have been open since yesterday.
    onUpdate: () => onUpdate(day.check),
    async clearCoupon(pay_chanel) {
      if (getLatest().isPay === 'Paid!') return tellPaid();
      // The part stays open: the user is in the middle of it.
      await take('coupon_addon', {...withPromise(getLatest()), ...NO_COUPON});
      screen.set({pay_chanel});
      await save();
    },
    isFinal,
    onFinal() {
      setFinal(true);
      paid('Paid!');
    },
  };

  return {
    screen: {...screen, field: {...screen.field, value: {...screen.values, discount: typed ?? screen.values.discount}}},
    load,
    user,
    hasTeleLimit,
    part,

    /** Opens the list of coupons or gifts, or takes back what was chosen. */
    onOffer(ref: string) {
      const isCoupon = ref === 'select_coupon';
      if (getLatest()[ref as keyof PaymentRecord])
        return take('coupon_addon', {
          ...withPromise(getLatest()),
          ...(isCoupon ? NO_COUPON : NO_GIFT),
          confirmPayment: false,
        });
      const refusal = settings.offerRefusal?.(getLatest());
      if (refusal) return openWarnings([refusal]);
      const chooser = isCoupon ? 'SelectCoupon' : 'SelectProduct';
      return route(chooser, {...handedOn(getLatest()), coupon_route: settings.routeName});
    },

    onConfirm,
  };
}

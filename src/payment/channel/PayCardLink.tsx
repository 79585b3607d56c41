/*
 * Offers two ways to pay by card online: opening the payment page on this device, or sending its
 * link to the customer. Both ways save the payment choices first and stop if that returns a
 * message. After that, the first requests a page and opens it outside the app, while the second
 * opens the `RBsendLink` sheet with the same request data and the known phone number. `useRequest`
 * runs both and reports failures through `showPaymentFailure`.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {HeadType} from '@/components/headers/HeadLine';
import {LabelRow} from '@/components/inputs/LabelRow';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {settings} from '@/core/config';
import {unwrapResponse} from '@/core/net/response';
import type {PaymentRecord} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {prepareExternalPage} from '@/platform/externalPage';
import {Text} from '@/platform/Text';
import {CardType} from './CardType';
import {cardLinkRequest, requestCardPaymentPage} from './cardLink';
import type {ChannelProps} from './channelProps';
import {DueAmount} from './DueAmount';
import {RBsendLink, type RBsendLinkHandle} from './RBsendLink';
import {showPaymentFailure} from './showSlipFailure';

const cards = {uri: `${settings.fileStore}/asset/creditcard3.png`};

interface PayCardLinkProps extends Pick<ChannelProps, 'saveChoices'> {
  /** The payment, with the description of its instalment plan as `str`. */
  state: PaymentRecord & {str?: string};
}

/**
 * Lets the user open the online payment page for a card, or send the link to the customer. Doesn't detect the payment:
 * the parent component has to listen for it.
 */
export const PayCardLink = screenWrapper()(({state, saveChoices, ...screen}: PayCardLinkProps & ScreenProps) => {
  const [payer, setPayer] = useState('');
  const sheet = useRef<RBsendLinkHandle>(null);
  // The hooks stay above the early return, because React needs the same hooks on every render,
  // also once `isPay` is set.
  const request = useRequest(screen);
  if (state.isPay) return null;

  /**
   * Saves the payment choices. Returns a failed response if the payment can't continue, for instance because the
   * quotation's plan was changed on another device.
   */
  const savePayment = async () => {
    // No message counts as success. `undefined` becomes an empty string and gives `success: true`,
    // while any other text gives `success: false` with that text as the message.
    const message = (await saveChoices()) ?? '';
    return {success: !message, message, result: undefined};
  };
  // `unwrapResponse` turns a failed save into an error, which ends this method before a payment
  // page is requested.
  const requestPage = async () => {
    await unwrapResponse(savePayment());
    return requestCardPaymentPage(cardLinkRequest(state));
  };
  const payNow = async () => {
    // Prepared before the first request, while the press is still being handled. The handle must
    // then be either opened with the URL or cancelled.
    const page = prepareExternalPage();
    const isOpen = await request(requestPage, ({webPaymentUrl}) => page.open(webPaymentUrl), {
      loadingText: 'กำลังไปสู่การชำระเงิน',
      showFailure: showPaymentFailure,
    });
    if (!isOpen) page.cancel();
  };
  // `self` pays on this device; any other choice leads to the sheet, which opens in the success
  // callback and so not after a failed save.
  const handlePayer = (chosen: string) => {
    setPayer(chosen);
    if (chosen === 'self') void payNow();
    else
      void request(savePayment, () => sheet.current?.open(cardLinkRequest(state), state.tel), {
        showFailure: showPaymentFailure,
      });
  };

  return (
    <View style={styles.card}>
      <HeadType title="ชำระเงิน (บัตรเครดิต 2c2p)" />
      <ImageComponent source={cards} style={styles.picture} />
      <Text style={styles.caption}>บัตรเครดิตที่เข้าร่วม</Text>
      {Number(state.type_pay) > 1 && <LabelRow item={{label: 'แผนการผ่อน', value: `${state.str ?? ''} บาท`}} />}
      <DueAmount caption="ยอดที่ต้องตัดบัตร" amount={state.amount_pay} />
      <View style={styles.payer}>
        <CardType type={payer} onChange={handlePayer} />
      </View>
      <RBsendLink ref={sheet} />
    </View>
  );
});

/**
 * The picture keeps the ratio 750:180, so at a width of 375 it is 90 high.
 */
const styles = StyleSheet.create({
  card: {paddingTop: normalize(8), backgroundColor: '#fff'},
  picture: {width: '100%', aspectRatio: 750 / 180, marginTop: normalize(10)},
  caption: {...fontStyle.Regular16, marginVertical: normalize(4), color: color.gray, textAlign: 'center'},
  payer: {marginTop: normalize(12)},
});

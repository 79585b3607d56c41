/*
 * Shows payments in two ways: a summary of what is to be paid, and the details of a transfer or
 * card payment with its slip. The motor and non-motor summaries share one component and differ in
 * the function that picks their groups of rows. That choice depends on the sale and the session
 * and is kept in state, while the transfer card works everything out anew on each render.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {AmountGroups} from '@/components/cards/AmountGroups';
import {Blank} from '@/components/display/Blank';
import {ImageComponent} from '@/components/display/ImageComponent';
import {LabelRows} from '@/components/inputs/LabelRow';
import {ContentPinkLight} from '@/components/layout';
import {acc_payment} from '@/constants/payment/paymentCards';
import {type ChannelPart, paymentMethodKind} from '@/core/lib/payment/channels';
import type {PaidSale} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {motorSummary, nonMotorSummary, type Sale} from './paymentSummary';

/** Card with the summary of a payment. Selects the rows on the first render. Later, only their values are updated. */
function Summary({item, value, getGroups}: AccorCardProps<Sale> & {getGroups: typeof motorSummary}) {
  // The function form runs once per mount. A sale that needs other rows therefore requires a new
  // mount, for example through a changed `key`; passing a new `item` alone keeps the old
  // selection.
  const [groups] = useState(() => getGroups(item, sessionStore));
  return (
    <AccorCard icon="payment" title="สรุปรายการชำระเงิน" value={value}>
      <ContentPinkLight>
        <AmountGroups groups={groups} item={item} />
      </ContentPinkLight>
    </AccorCard>
  );
}

export const AccorPayment = (props: AccorCardProps<Sale>) => <Summary {...props} getGroups={motorSummary} />;
/**
 * Takes the same props as the motor card, so a caller can swap one for the other.
 */
export const AccorPaymentNon = (props: AccorCardProps<Sale>) => <Summary {...props} getGroups={nonMotorSummary} />;

/** Card with the payment details of a job, and the payment slip if there is one. */
export function AccorTransfer({item, value}: AccorCardProps<PaidSale>) {
  // Typed as a full record, so a new kind of channel won't compile until its slip field is named
  // here.
  const slips: Record<ChannelPart, string | undefined> = {transfer: item.bill_tran, card: item.bill_credit1};
  const channel = item.chanel_main;
  // Used for the slip alone. The rows below are looked up by the channel itself, and without a
  // channel the card keeps its title but has no content.
  const part = paymentMethodKind({chanel_main: channel});
  // Stays empty if the channel has no matching part or the sale has no slip, and then no image is
  // drawn.
  const slip = part && slips[part];
  return (
    <AccorCard icon="payment" title="ข้อมูลการจ่ายเงิน" value={value}>
      {channel ? (
        <>
          <LabelRows rows={acc_payment[channel]} item={item} />
          {slip && <ImageComponent source={{uri: slip}} style={styles.slip} alt="หลักฐานการชำระเงิน" />}
          <Blank height={20} />
        </>
      ) : null}
    </AccorCard>
  );
}

const styles = StyleSheet.create({
  slip: {alignSelf: 'center', width: normalize(200), height: normalize(300), marginTop: normalize(10)},
});

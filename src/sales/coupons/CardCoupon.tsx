import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {couponStyles} from '@/components/cards/couponStyles';
import {Row, Touchable} from '@/components/layout';
import type {CouponItem} from '@/core/records/coupon';
import {normalize} from '@/core/scaling';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {couponLastDay, couponState} from './couponText';
import {RBCoupon, type RBCouponHandle} from './RBCoupon';
import {Ticket, TicketButton, TicketNote, ticketText} from './Ticket';

interface CardCouponProps {
  item: CouponItem;
  /** Called when the button is pressed, to collect or use the coupon. */
  onPress?: () => void;
  /** Whether the coupon is being collected. The button then shows a spinner. */
  isBusy?: boolean;
}

/** A coupon in the shape of a ticket. */
export function CardCoupon({item, onPress, isBusy}: CardCouponProps) {
  const conditions = useRef<RBCouponHandle>(null);
  const {title_box1, title_box2, title_box3} = item;
  const {isLive, button, statusLabel, note} = couponState(item);
  const day = couponLastDay(item);

  return (
    <>
      <Ticket
        isLive={isLive}
        stub={
          <View style={styles.worth}>
            <FitText style={couponStyles.head2left}>{title_box1}</FitText>
            <FitText style={[couponStyles.head2left, title_box2?.length === 1 ? styles.digit : styles.amount]}>
              {title_box2}
            </FitText>
            <FitText style={couponStyles.head2left}>{title_box3}</FitText>
          </View>
        }
        title={item.name_campaign}
        detail={item.detail_campaign}
        action={
          (button || statusLabel) && (
            <>
              {button && <TicketButton title={button} onPress={onPress} isBusy={isBusy} />}
              {statusLabel && (
                <Row style={styles.mark}>
                  <Glyph set="AntDesign" name={statusLabel.icon} size={normalize(16)} color="#fff" />
                  <Text style={ticketText}>{statusLabel.label}</Text>
                </Row>
              )}
              <TicketNote text={note?.(item)} />
            </>
          )
        }
      >
        {!!day && <Text style={ticketText}>ใช้ก่อน {day}</Text>}
        <Touchable
          hitSlop={8}
          onPress={() => conditions.current?.open(item)}
          style={[couponStyles.borderCondition, styles.conditions]}
        >
          <Text style={couponStyles.textCondition}>ดูเงื่อนไข</Text>
        </Touchable>
      </Ticket>
      <RBCoupon ref={conditions} />
    </>
  );
}

const styles = StyleSheet.create({
  worth: {paddingHorizontal: normalize(4)},
  digit: {fontSize: normalize(60), lineHeight: normalize(56)},
  amount: {fontSize: normalize(35), lineHeight: normalize(38)},
  mark: {gap: normalize(4)},
  conditions: {marginTop: normalize(2)},
});

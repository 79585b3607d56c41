import {StyleSheet} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {moneyText} from '@/core/lib/text/formats';
import type {GiftItem} from '@/core/records/coupon';
import {Text} from '@/platform/Text';
import {Ticket, TicketButton, TicketNote, ticketText} from './Ticket';

/** A card for a free gift, in the shape of a ticket. */
export const CardProduct = ({item, onPress}: {item: GiftItem; onPress?: () => void}) => (
  <Ticket
    isLive
    stub={<ImageComponent source={{uri: item.proc_img}} resizeMode="cover" style={styles.picture} />}
    title={item.proc_name}
    detail={item.proc_detail}
    action={
      <>
        <TicketButton title="เลือก" onPress={onPress} />
        <TicketNote text={item.proc_id} />
      </>
    }
  >
    {!!item.price && <Text style={ticketText}>มูลค่า {moneyText(item.price)} บาท</Text>}
  </Ticket>
);

const styles = StyleSheet.create({picture: {width: '100%', height: '100%'}});

import {useState} from 'react';
import {ScrollView} from 'react-native';
import {CardSelectInstall} from '@/components/cards/CardSelectInstall';
import {CardTypeInstall} from '@/components/cards/CardTypeInstall';
import {PaySelect} from '@/components/cards/PaySelect';
import {CardForm, PADDING} from '@/components/layout';
import {CardPaidCredit} from '@/payment/channel/CardPaidCredit';
import {CardType} from '@/payment/channel/CardType';
import {PaySelectCard} from '@/payment/channel/PaySelectCard';

/** The choices of a payment by card, and of an instalment. */
export default function CardPayment() {
  const [way, setWay] = useState('kuv');
  const [road, setRoad] = useState('self');
  const [slips, setSlips] = useState('รวมยอด');
  return (
    <ScrollView contentContainerStyle={{padding: PADDING}}>
      <CardForm>
        <PaySelect type="โอนเงิน" onChange={setWay} />
        <PaySelectCard state={{type_pay: 0}} type={way} onChange={setWay} />
        <PaySelectCard state={{type_pay: 8}} type={way} onChange={setWay} />
      </CardForm>
      <CardForm index={1} viewStyle={{gap: 12}}>
        <CardType type={road} onChange={setRoad} />
        <CardTypeInstall type={slips} onChange={setSlips} />
        <CardSelectInstall sms onChange={setSlips} />
        <CardSelectInstall onChange={setSlips} />
      </CardForm>
      <CardForm index={1}>
        <CardPaidCredit />
      </CardForm>
    </ScrollView>
  );
}

import {ScrollView} from 'react-native';
import {CardPaid, QRLoading} from '@/components/cards/CardPaid';
import {CardForm, PADDING} from '@/components/layout';

/** A completed payment, and a QR code that is still loading. */
export default () => (
  <ScrollView contentContainerStyle={{padding: PADDING}}>
    <CardForm>
      <CardPaid amount="12,345.50" str_install="10 งวด งวดละ 1,234.55 บาท" type_pay="10" />
    </CardForm>
    <CardForm index={1}>
      <QRLoading />
    </CardForm>
  </ScrollView>
);

/*
 * Shows the account name and, side by side, the bank accounts for a transfer. The account numbers
 * come from `settings`, the account name from `BROKER`, and the layout is built from the
 * `accounts` list, so another bank needs just one more entry there.
 */
import {Image, StyleSheet, View} from 'react-native';
import {HeadType} from '@/components/headers/HeadLine';
import {Row} from '@/components/layout';
import {BROKER} from '@/constants/payment/broker';
import {settings} from '@/core/config';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';

/**
 * The list is built once when the module loads, so a later change to `settings` would not show up
 * here. `bank` is also the React key and has to be unique.
 */
const accounts = [
  {picture: icon.kbank, bank: '(ธนาคารกสิกรไทย)', number: settings.accountKasikorn},
  {picture: icon.scb, bank: '(ธนาคารไทยพาณิชย์)', number: settings.accountSiamCommercial},
];

/** The broker's bank accounts, to which the customer can transfer the premium. */
export const ContentPaymentCovid = () => (
  <View style={styles.column}>
    <Image source={icon.bank} resizeMode="contain" style={styles.icon} />
    <Text style={styles.caption}>ชื่อบัญชี</Text>
    <HeadType title={BROKER} titleStyle={styles.name} />
    <Row alignItems="flex-start" style={styles.accounts}>
      {accounts.map(({picture, bank, number}) => (
        <View key={bank} style={styles.account}>
          <Image source={picture} resizeMode="contain" style={styles.icon} />
          <Text style={styles.caption}>{bank}</Text>
          <Text selectable style={styles.number}>
            {number}
          </Text>
        </View>
      ))}
    </Row>
  </View>
);

/**
 * The column centres its children. `accounts` therefore stretches itself to the full width, which
 * the accounts then share equally through `flex: 1`. The number is the one selectable text, so
 * that it can be copied.
 */
const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: normalize(4), marginTop: normalize(8)},
  icon: {width: normalize(45), height: normalize(45)},
  caption: {fontSize: size.s18, color: color.gray, textAlign: 'center'},
  name: {textAlign: 'center'},
  accounts: {alignSelf: 'stretch', gap: normalize(8), marginTop: normalize(12)},
  account: {flex: 1, alignItems: 'center', gap: normalize(2)},
  number: {fontFamily: fontType.bold, fontSize: size.s20, color: color.black},
});

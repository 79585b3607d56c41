import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {AttachmentBox} from '@/components/files/AttachmentBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import {Row} from '@/components/layout';
import {banks} from '@/constants/options';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import type {PickedFile} from '@/core/types/files';
import type {FormField} from '@/core/types/form';
import {Text} from '@/platform/Text';
import {NO_ACCOUNT, type PayeeAccount} from './payee';

/**
 * Returns why the proof of a transfer is incomplete; falsy if it is complete.
 * @param bankName bank of the account that receives the transfer; empty if no account is selected or its bank is
 * unknown
 */
export function missingTransferProofMessage({account}: PayeeAccount, bankName: string, slip?: PickedFile) {
  if (!bankName) return account ? NO_ACCOUNT : 'กรุณาเลือกธนาคารที่โอนเงิน';
  return !slip && 'กรุณาแนบสลิปการโอนเงิน';
}

interface TransferFormProps {
  payee: PayeeAccount;
  /** Label of the broker's account that the user has selected. */
  bank?: string;
  slip?: PickedFile;
  onSlip: (slip: PickedFile) => void;
  /** Called to open the list of the broker's accounts. */
  onBank: (field: FormField, data: FormField['data']) => void;
  /** The amount due and, for instalments, the field for the instalment plan. Rendered above the account. */
  children: ReactNode;
}

const AccountLine = ({label, value}: {label: string; value: string}) => (
  <Text style={styles.caption}>
    {label}
    <Text selectable style={styles.value}>
      {value || '-'}
    </Text>
  </Text>
);

/** The form for a bank transfer: the amount, the payee's account and the slip. */
export const TransferForm = ({payee: {name, account}, bank, slip, onSlip, onBank, children}: TransferFormProps) => (
  <>
    <HeadLine title="ชำระเงิน (โอนเงิน)" />
    {children}
    <Row alignItems="flex-start" style={styles.payee}>
      <Image source={icon.bank} resizeMode="contain" style={styles.icon} />
      <View style={styles.account}>
        <Text style={styles.caption}>ชื่อบัญชี</Text>
        <Text selectable style={styles.value}>
          {name}
        </Text>
        {account && (
          <>
            <AccountLine label="เลขที่บัญชี : " value={account.number} />
            <AccountLine label="ธนาคาร : " value={account.bank || 'ไม่พบ'} />
          </>
        )}
      </View>
    </Row>
    {!account && <DropdownCustom item={banks} value={bank} onPress={onBank} />}
    <AttachmentBox caption="กรุณาแนบสลิปการโอนเงิน" label="สลิปการโอนเงิน" file={slip} isStamped={false} onPicked={onSlip} />
  </>
);

const styles = StyleSheet.create({
  payee: {gap: normalize(12), marginTop: normalize(14)},
  icon: {width: normalize(40), height: normalize(40)},
  account: {flex: 1, gap: normalize(2)},
  caption: {fontSize: size.label, color: color.gray},
  value: {fontFamily: fontType.bold, fontSize: size.s22, color: color.black},
});

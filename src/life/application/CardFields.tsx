import {Fragment, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {Form, type FormProps} from '@/components/inputs/Form';
import {CardForm} from '@/components/layout';
import {entryKey} from '@/core/forms/fields';
import {normalize} from '@/core/scaling';
import {hasSameAnswers, isDeepEqual, memoField} from '@/kit/base/memoField';
import {trackPartView} from '@/kit/base/partViews';
import type {ApplicationAnswers} from './applicationAnswers';
import type {ApplicationCard, PartHead} from './applicationCards';
import {getBeneficiarySlots} from './beneficiaries';
import {BankConsent, BeneficiaryPicker, CopyAddressButton, Line, ShareTotalNotice, TaxConsent} from './PartHeads';

interface CardFieldsProps extends Omit<FormProps, 'item' | 'index'> {
  card: ApplicationCard;
  value: ApplicationAnswers;
  onCopyAddress: () => void;
  /** Called with the index of the beneficiary to select. */
  onShowPerson: (index: number) => void;
  onClearPerson: () => void;
}

/**
 * Whether a card has the same fields, answers and selected beneficiary as before. Selecting another beneficiary
 * replaces the `beneficiary` list.
 */
const looksSame = (before: CardFieldsProps, after: CardFieldsProps) =>
  isDeepEqual(before.card, after.card) &&
  before.value.beneficiary === after.value.beneficiary &&
  after.card.parts.every(({form}) => hasSameAnswers({rowitems: form}, before.value, after.value));

/**
 * A card of the application form. Only re-renders if its own fields or answers change, as the form can have over a
 * hundred fields.
 */
export const CardFields = memoField(({card, onCopyAddress, onShowPerson, onClearPerson, ...field}: CardFieldsProps) => {
  const heads: Record<PartHead, () => ReactNode> = {
    line: () => <Line />,
    copyAddress: () => <CopyAddressButton onPress={onCopyAddress} />,
    bankConsent: () => <BankConsent />,
    taxConsent: () => <TaxConsent />,
    persons: () => (
      <BeneficiaryPicker
        beneficiaries={getBeneficiarySlots(field.value)}
        index={field.value.person_index}
        onShow={onShowPerson}
        onClear={onClearPerson}
      />
    ),
  };
  return (
    <CardForm {...trackPartView(field.partViews, card.title)}>
      <HeadLine title={card.title} lineWidth="30%" />
      {card.parts.map(({title, head, form}) => (
        <Fragment key={entryKey(form[0])}>
          {title && <HeadLine title={title} lineWidth="30%" viewStyle={styles.heading} />}
          {head && heads[head]()}
          {form.map((entry) => (
            <Form key={entryKey(entry)} item={entry} {...field} />
          ))}
          {head === 'persons' && <ShareTotalNotice beneficiaries={getBeneficiarySlots(field.value)} />}
        </Fragment>
      ))}
    </CardForm>
  );
}, looksSame);

const styles = StyleSheet.create({heading: {marginTop: normalize(20)}});

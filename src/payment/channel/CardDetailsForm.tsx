import type {ReactNode} from 'react';
import {AttachmentBox} from '@/components/files/AttachmentBox';
import {HeadLine} from '@/components/headers/HeadLine';
import {Form} from '@/components/inputs/Form';
import {findMissingByKeys} from '@/core/forms/missing';
import {extractDigits} from '@/core/lib/text/digits';
import type {PickedFile} from '@/core/types/files';
import type {FormField} from '@/core/types/form';
import {form_credit, form_credit_sompo} from '@/forms/account/person';
import type {CardDetails} from './finalRequest';

const CARD_DIGITS = 16;

/**
 * Returns why the card details are incomplete; falsy if they are complete. For an insurer that charges the card itself,
 * the card's bank and type are required instead of its number and image.
 */
export function missingCardDetailMessage(card: CardDetails, isInsurerForm: boolean) {
  const expiry = ['name_card', 'month_exp', 'year_exp'];
  if (isInsurerForm) return findMissingByKeys([...expiry, 'card_type', 'bank_code'], form_credit_sompo, card)?.why;
  const missing = findMissingByKeys([...expiry, 'card_number'], form_credit, card);
  return missing?.why ?? (!card.slip && 'กรุณาแนบเอกสาร');
}

interface CardDetailsFormProps {
  card: CardDetails;
  /**
   * Whether the insurer charges the card itself. The form then asks for the card's bank and type instead of an image.
   */
  isInsurerForm: boolean;
  onChange: (patch: Partial<CardDetails>) => void;
  /** Called to open the option sheet of a field. */
  onOptions: (field: FormField, data: FormField['data']) => void;
  /** The amount due and, for instalments, the field for the instalment plan. Rendered above the fields for the card. */
  children: ReactNode;
}

/** The form for the details of a card that the broker's staff or the insurer will charge. */
export function CardDetailsForm({card, isInsurerForm, onChange, onOptions, children}: CardDetailsFormProps) {
  const handleText = (ref: string, typed: unknown) => {
    if (ref !== 'card_number') return onChange({[ref]: typed});
    const digits = extractDigits(String(typed));
    if (digits.length <= CARD_DIGITS) onChange({card_number: digits});
  };
  return (
    <>
      <HeadLine title="ชำระเงิน (บัตรเครดิต)" />
      {children}
      {(isInsurerForm ? form_credit_sompo : form_credit).map((field) => (
        <Form key={field.id} item={field} value={card} onChangeText={handleText} onPress={onOptions} />
      ))}
      {!isInsurerForm && (
        <AttachmentBox
          caption="กรุณาแนบเอกสาร"
          label="แนบเอกสาร"
          file={card.slip}
          onPicked={(picture: PickedFile) => onChange({slip: picture})}
        />
      )}
    </>
  );
}

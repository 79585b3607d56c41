import type {PriceCheckAnswer} from '@/core/records/priceCheck';
import type {FieldOption} from '@/core/types/form';
import type {OfferAnswers} from '@/forms/motor/offerQuotationBody';

/** The answers of the form for issuing quotations from the insurers' offers. They apply to all quotations. */
export interface OfferChoices extends OfferAnswers {
  /** Sales channel. */
  chanel_buy?: string;
  /** The answer for `prb` that the first offer suggests. */
  prefilledPrb?: string;
  /** Class of cover and type of repair. `answeredClass` is the text that was prefilled from the insurers' responses. */
  type_ins?: string;
  answeredClass?: string;
  /** Whether the user has selected `type_ins`. It then replaces the class in the offers. */
  isClassChosen?: boolean;

  /** The offers from which quotations can be issued. */
  offers?: readonly PriceCheckAnswer[];
  /** Usage code of the car. */
  nocar?: string;
  data_type_company?: readonly FieldOption[];
  data_channel?: readonly FieldOption[];
}

import type {InstalmentAnswers, MoneyValue} from '@/core/records/payment';
import type {PriceCheckAnswer} from '@/core/records/priceCheck';
import type {FieldOption} from '@/core/types/form';

/** The answers of the form for issuing quotations from the insurers' offers. They apply to all quotations. */
export interface OfferChoices extends InstalmentAnswers {
  cuscode?: string | null;
  /** Sales channel. */
  chanel_buy?: string;
  discount?: MoneyValue;
  /** "yes" to add compulsory cover, otherwise "no". `prefilledPrb` is the answer that the first offer suggests. */
  prb?: string;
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

import type {CovidApplication} from '@/core/records/covid';
import type {PickedFile} from '@/core/types/files';
import type {FieldOption} from '@/core/types/form';

/** Keys of answers that are sent to the server as they are. The server returns most of them under the same keys. */
export const applicationKeys = [
  'typecovid',
  'title',
  'name',
  'lastname',
  'idcard',
  'email',
  'telplan',
  'sex',
  'career',
  'personal',
  'title_2',
  'personal_name',
  'personal_lastname',
  'address',
  'zipcode',
  'amphoe',
  'district',
  'province',
  'choice1',
  'choice2',
  'choice3',
  'detailchoice',
  'typeworkcovid',
] as const satisfies readonly (keyof CovidApplication)[];
/** Keys of answers that are sent in another format, only in some requests, or not at all. */
export const otherKeys = ['birth_day', 'birth_month', 'birth_year', 'tel', 'show_price', 'quo_num', 'isPay'] as const;

type Options = readonly FieldOption[];
type TextAnswers = Record<(typeof applicationKeys)[number] | (typeof otherKeys)[number], string>;

/** The answers of the application form. Missing answers are empty strings. */
export interface CovidAnswers extends TextAnswers {
  /** First and last day of the cover. */
  date_warranty: string;
  date_exp: string;
  /** Whether the user has accepted the terms of the plan. */
  isCheck: boolean;
  /** "QRCode" for a payment by Thai QR code, "โอนเงิน" for a transfer. */
  pay_type: string;
  img_covid_idcard: PickedFile | '';
  /** The transfer slip, or the refund receipt for a transferred policy. */
  img_covid_bill: PickedFile | '';

  data_title: Options;
  data_career: Options;
  data_personal: Options;
  data_day: Options;
  data_month: Options;
  data_year: Options;
}

/** Answers that change together. */
export type CovidPatch = Partial<CovidAnswers>;

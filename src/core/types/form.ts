import type {ImageStyle, StyleProp, TextInputProps, TextStyle, ViewStyle} from 'react-native';
import type {OpenRecord} from './records';

/** A bundled picture, or one by address. */
export type PictureSource = number | {uri: string};

/** One entry of a choice list. A field may name other keys through `labelKey` and `valueKey`. */
export interface FieldOption extends OpenRecord {
  label?: string;
  value?: unknown;
  sub_title?: string;
  hidden?: boolean;
  disabled?: boolean;
  icon?: PictureSource;
  count?: number | string;
  fontColor?: unknown;
}

export type FieldType =
  | 'INPUT'
  | 'INPUT_CUSTOM'
  | 'DROPDOWN'
  | 'PRB'
  | 'BRANDS'
  | 'RADIO'
  | 'RADIO_LIST'
  | 'RADIOSQUARE'
  | 'FILE'
  | 'DATE'
  | 'DATE_V2'
  | 'DATE_V3'
  | 'DATEINPUT'
  | 'NUMERIC'
  | 'ROW';

/** Control settings of a field; every other key goes to the text input unchanged. */
export interface FieldInputProp extends Omit<TextInputProps, 'style'> {
  styleType?: 'underline';
  numPlus?: number;
}

/** What the server demands of a field of a sectioned form. */
export interface FieldRule {
  require?: boolean;
  editable?: boolean;
  length?: number;
  numPlus?: number;
  disabled?: boolean;
}

/** One field of a form definition, flat or sectioned. The renderers say which keys they read. */
export interface FormField {
  id?: number | string;
  ref?: string;
  /** One of `FieldType`; the server also sends other letter cases, the empty text and unknown codes. */
  type?: FieldType | (string & {});
  label?: string;
  labelLine?: number;
  isRequire?: boolean;
  placeholder?: string;
  format?: string;
  inputProp?: FieldInputProp;
  inputStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  fontInput?: StyleProp<TextStyle>;
  lastword?: string;
  /** The option list itself, or the key under which the screen's answers hold it. */
  data?: string | readonly FieldOption[];
  dataName?: string;
  labelKey?: string;
  valueKey?: string;
  addon?: boolean;
  attach?: string;
  nextRef?: string;
  typeNext?: 'next' | 'submit' | (string & {});
  /** No answer is longer, and a required one is whole only with this length. */
  maxLength?: number;
  /** An answer of this length will do, too. With 0 there need be none, though the field is marked as required. */
  minLength?: number;
  /** Tells whoever lacks a whole answer what else they can do. */
  hint?: string;
  rowitems?: readonly FormField[];
  photo?: boolean;
  /** The answers of its date: day, month and year. Without them their names tell that they belong together. */
  dateRefs?: readonly string[];
  select?: string;
  ic?: PictureSource;
  ic_size?: number;
  imageStyle?: StyleProp<ImageStyle>;
  /** An attached file stands above the label, not in its place: it may be known to others than its user. */
  keepsLabel?: boolean;
  tintColor?: string;
  firstDate?: Date | string;
  lastDate?: Date | string;
  /** Where the calendar opens that has no answer yet. */
  initialDate?: Date;
  type_calendar?: string;
  non?: boolean;
  holidays?: readonly string[];
  holidayMode?: boolean;
  rule?: FieldRule;
  calIns?: boolean;
  /** Definitions carry further keys that only single screens read. */
  [key: string]: unknown;
}

/** A screen's answers: one flat record, keyed by each field's `ref`. */
export type ValueMap = OpenRecord;

/** A test on the answers that shows or hides a section or a group of fields. */
export interface FormCondition {
  ref: string;
  /** The expected value, or one of the operators "NOT_NULL" and "NOT_EQUAL". */
  value?: string | number | boolean | null;
  /** With "NOT_EQUAL": the value that the answer must differ from. */
  condition?: string | number | boolean | null;
}

export interface FormGroup {
  form_id?: string | number;
  form_condition?: readonly FormCondition[];
  /** Read only when `form_condition` is absent. */
  form_rule?: readonly FormCondition[];
  form_headline?: string;
  form_input: readonly FormField[];
}

export interface FormSection {
  section_id?: string | number;
  section_headline?: string;
  section_form: readonly FormGroup[];
  section_rule?: readonly FormCondition[];
  section_condition?: readonly FormCondition[];
  card_show?: boolean | null | number | string;
  section_container?: ViewStyle;
}

export interface SectionedForm {
  id?: string | number;
  company?: string;
  status?: string;
  section?: readonly FormSection[];
}

/** A sectioned form as the server sends it: the first element is the form. */
export type FormDefinition = readonly SectionedForm[];

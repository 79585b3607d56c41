import type {ImageStyle, StyleProp, TextInputProps, TextStyle, ViewStyle} from 'react-native';
import type {OpenRecord} from './records';

/** A bundled image, or the URL of an image. */
export type PictureSource = number | {uri: string};

/** An option in a list. A field can set other keys for the label and the value (`labelKey` and `valueKey`). */
export interface FieldOption extends OpenRecord {
  label?: string;
  value?: unknown;
  sub_title?: string;
  /** What the option is for, such as persons or companies. */
  type?: string;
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

/** Props for a field's text input. `styleType` sets the look of the field, and `numPlus` the step of a number field. */
export interface FieldInputProp extends Omit<TextInputProps, 'style'> {
  styleType?: 'underline';
  numPlus?: number;
}

/** Settings that the server can send with a field of a sectioned form. */
export interface FieldRule {
  require?: boolean;
  editable?: boolean;
  length?: number;
  numPlus?: number;
  disabled?: boolean;
}

/** A field of a form. Which of its keys have an effect depends on the component that renders the form. */
export interface FormField {
  id?: number | string;
  ref?: string;
  /** Usually one of `FieldType`. The server also sends other letter cases, empty strings and unknown types. */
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
  /** Text after the options, such as their unit. */
  lastword?: string;
  /** The option list itself, or the key of the option list in the screen's form values. */
  data?: string | readonly FieldOption[];
  /** Key of the option list in the screen's form values, if `data` is missing. */
  dataName?: string;
  labelKey?: string;
  valueKey?: string;
  /** Whether the user can add an option by typing it into the search box of the option list. */
  addon?: boolean;
  /** The `ref` of another field, whose answer is shown in brackets after the label of each option. */
  attach?: string;
  nextRef?: string;
  typeNext?: 'next' | 'submit' | (string & {});
  /** Maximum length of an answer. Without `minLength`, a required answer must have exactly this length. */
  maxLength?: number;
  /** Minimum length of an answer. 0 allows an empty answer even if the field is marked as required. */
  minLength?: number;
  /**
   * Advice in the message about a missing or incomplete answer. Only shown if the header of the message contains the
   * field's label. Otherwise, the label takes the place of the advice.
   */
  hint?: string;
  rowitems?: readonly FormField[];
  /** Marks a row of attachments. `remainingParts` skips it, as attachments are added to the request separately. */
  photo?: boolean;
  /** The refs of the day, month and year fields of a date. By default, they are derived from the `ref` of the field. */
  dateRefs?: readonly string[];
  /** "pdf" for a field to which the user attaches a PDF instead of an image. */
  select?: string;
  /** Icon of an empty file field. */
  ic?: PictureSource;
  ic_size?: number;
  imageStyle?: StyleProp<ImageStyle>;
  /** Whether the label stays visible below an attached file, so that users can tell what the file shows. */
  keepsLabel?: boolean;
  tintColor?: string;
  firstDate?: Date | string;
  lastDate?: Date | string;
  /** Date at which the calendar opens if there is no answer yet. */
  initialDate?: Date;
  type_calendar?: string;
  /** Has no effect. */
  non?: boolean;
  holidays?: readonly string[];
  /** Whether the calendar marks holidays. Default: `true`. */
  holidayMode?: boolean;
  rule?: FieldRule;
  /** Whether the answer is a part of the sum insured, such as the sum for the building. */
  calIns?: boolean;
  /** Text of a headline. */
  title?: string;
  /** Name of a car make and the URL of its logo (`icon`), for the type "BRANDS". */
  brand?: string;
  icon?: string;
  /** Price of a checkbox's option, shown after the label. */
  label_price?: number | string;
  /** Whether a picked image has to be large enough to be scanned. */
  take?: boolean;
  /** Name of an instalment contract's document, sent with its image. */
  file_name?: string;
  /** Number of follow-up questions. They come right after this question, and are only shown if its answer is "yes". */
  moreDetail?: number;
  /** Whether the field's options are the ticked items of a health question's checklists. */
  alt_select?: boolean;
}

/** The form values of a screen: answers, keyed by the `ref` of their field, and other values such as option lists. */
export type ValueMap = OpenRecord;

/** A condition on the form values that decides whether a section or a group of fields is visible. */
export interface FormCondition {
  ref: string;
  /** The expected value, or one of the operators "NOT_NULL" and "NOT_EQUAL". */
  value?: string | number | boolean | null;
  /** For "NOT_EQUAL": the value from which the answer must differ. */
  condition?: string | number | boolean | null;
}

export interface FormGroup {
  form_id?: string | number;
  form_condition?: readonly FormCondition[];
  /** Only used if `form_condition` is missing. */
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

/** A sectioned form as sent by the server: an array whose first element is the form. */
export type FormDefinition = readonly SectionedForm[];

/*
 * Declares the health questions as data: which fields each one has, when they apply, and which
 * field numbers hold the details for the server. Small builders create numbered fields, and
 * wrappers such as `onlyIf` and `repeated` copy those fields with extra flags, so a definition is
 * evaluated from the inside out. Conditions and details refer to fields by number, so renumbering
 * a field means updating both. The functions in questionAnswers.ts interpret the flags, and the
 * answers themselves live in the form, apart from this list.
 */
import {frozen} from '@/core/frozen';
import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';
import {type Choice, dropdown, input, numberPad, radio, required, row} from '@/forms/fields/fields';

/**
 * A field of a health question. Its `type` can also be "CHECK" for a checklist, or a name such as "DiseaseNumber" for
 * the buttons that switch between several illnesses.
 */
export interface QuestionField extends FormField {
  /**
   * Fields that share one line. `onlyIf` is checked on the outer field before rows are flattened,
   * so a condition on the row covers its items, while one set on an item alone would have no
   * effect. `isRepeated` works the other way round: it is read from each item when the form key is
   * built.
   */
  rowitems?: readonly QuestionField[];
  /** The answers, keyed by `ref`, that the user must have given for this field to apply. */
  onlyIf?: Readonly<Record<string, string>>;
  /** Whether the field is visible even if it doesn't apply. */
  isAlwaysShown?: boolean;
  /** Whether there is a separate answer for each company, illness or symptom. */
  isRepeated?: boolean;
}

/**
 * One question and how its answers are stored. `desc` is the prefix of the form keys, as in
 * "Q12.0.question4" or "Q12.slot", so two questions with the same code would overwrite each
 * other's answers. Without `slots` the count is 0, and no slot is searched for unfinished details.
 */
export interface HealthQuestion {
  /** Code of the question on the server, such as "Q1". */
  desc: string;
  /**
   * The order matters, because the search for a missing answer returns the first match. A row
   * counts as one entry there: if only the month of a date is missing, the whole row is returned.
   * Several entries may share a `ref`, as the three checklists of Q13 do, and then they share one
   * answer.
   */
  questions: readonly QuestionField[];
  /** Maximum number of companies, illnesses or symptoms that the user can enter. */
  slots?: number;
  /**
   * The details that are sent to the server with the answer: their names, and the numbers of their fields, such as 3
   * for "question3". A date has three fields, starting with this number.
   */
  details?: Readonly<Record<string, number>>;
  /** The answer to `question1` for which the details are sent. Default: any answer. */
  detailsOnlyIf?: string;
}

// Functions that define the fields of a question. Their refs are numbered: "question1", "question2" and so on.

const ref = (number: number) => `question${number}`;
/**
 * Defines a required text field. Whether an answer is formatted as a number depends on the label,
 * not on the builder, so a label used here must not read like that of a number field. Optional
 * fields, such as the doctor in `illnesses`, call `input` directly instead.
 */
const text = (number: number, label: string, placeholder?: string) =>
  required(input(number, ref(number), label, {inputProp: {placeholder}}));
/** Defines a number field. Its label must contain a unit, as the app otherwise treats it as a text field. */
const amount = (number: number, label: string, placeholder?: string) =>
  required(input(number, ref(number), label, {inputProp: {...numberPad, placeholder}}));
/**
 * Defines a required choice. An option is a single text, or a pair such as ['เคย/มี', 'เคย'] in
 * Q13, where the second text is the one that conditions compare with.
 */
const choice = (number: number, label: string, ...choices: Choice[]) =>
  required(radio(number, ref(number), label, choices));
/**
 * Groups fields into one entry, so a condition added later to that entry switches them together.
 * Being required stays a property of the individual fields.
 */
const beside = (...fields: QuestionField[]) => row(undefined, fields);

/** Defines three dropdowns for the day, month and year of an event. */
const date = (number: number, event: string) => {
  // A date takes up three numbers: `date(4, …)` uses question4, question5 and question6, so the
  // next free number is 7. Each dropdown receives all three refs, and binding the field to a slot
  // rewrites them along with its own ref.
  const dateRefs = [number, number + 1, number + 2].map(ref);
  // The three parts appear and disappear as one entry, yet each is required by itself, so a date
  // with a day and a month but no year is incomplete.
  return beside(
    ...['data_day', 'data_month', 'data_year'].map((data, part) => {
      // `part` indexes the label words and the list names alike, so both must stay in the order
      // day, month, year. For 'รักษา', part 0 gives 'วันที่รักษา' and part 2 gives 'ปีที่รักษา'.
      const label = ['วันที่', 'เดือนที่', 'ปีที่'][part] + event;
      // `data` is the name of a list, not the list itself. The lists are loaded under the same
      // names by the questionnaire screen. In `date(4, …)`, part 2 becomes field 6 with the ref
      // "question6" and the name 'data_year'.
      return required(dropdown(number + part, dateRefs[part], label, data, `เลือก${label}`, {dateRefs}));
    }),
  );
};

/** Defines a checklist, row by row. All checklists of a question share one answer: the ticked labels. */
const checkList = (label: string, ...lines: string[][]): QuestionField => ({
  id: label,
  ref: ref(2),
  type: 'CHECK',
  label,
  isRequire: true,
  data: lines.map((labels) => ({type: 'ROW', rowsitems: labels.map((label) => ({label}))})),
});

/**
 * Makes fields depend on earlier answers, which must all match exactly. A condition that a field
 * already has is replaced, not merged, so combined conditions are written out, as in `{...hasEver,
 * question6: 'เลิกแล้ว'}`. Without `hasEver` there, an old answer to question6 would keep the quit
 * date in use after question1 changes to 'ไม่เคย'.
 */
const onlyIf = (answers: ValueMap, ...fields: QuestionField[]) => fields.map((field) => ({...field, onlyIf: answers}));
/**
 * Affects visibility, not whether an answer is needed. Before question1 of Q12 is answered, its
 * checklist is visible, but question1 is the sole required answer.
 */
const alwaysShown = (fields: QuestionField[]) => fields.map((field) => ({...field, isAlwaysShown: true}));
/**
 * Gives fields a separate answer per slot and puts the buttons for switching slots in front. The
 * button entry has no `ref`, so it is left out when answers are collected. The flag is also copied
 * to the items of a row, one level deep: without it, the dates of all illnesses would share
 * "Q12.question4" instead of using "Q12.0.question4" and "Q12.1.question4". Checklists stay
 * outside this call, because their ticks belong to the question as a whole.
 */
const repeated = (type: string, ...fields: QuestionField[]): QuestionField[] =>
  [{id: type, type}, ...fields].map((field: QuestionField) => ({
    ...field,
    isRepeated: true,
    ...(field.rowitems && {rowitems: field.rowitems.map((item) => ({...item, isRepeated: true}))}),
  }));

/**
 * The first text must stay equal to the one in `hasEver` and in the `detailsOnlyIf` of the
 * questions that use it, as answers are compared as text.
 */
const EVER_OR_NEVER = ['เคย', 'ไม่เคย'];
/**
 * Depends on `question1` being the opening choice. Questions that open with other words, such as
 * 'มี' or 'เป็น', spell out their own condition.
 */
const hasEver = {question1: 'เคย'};
/**
 * Defines the dropdown that links a slot to a ticked option. It is fixed to question3, next to the
 * checklist in question2, so it fits once in a question. `alt_select` marks it for clearing: when
 * 'เบาหวาน' is unticked, `tickPatch` empties this dropdown in those slots where it holds
 * 'เบาหวาน'.
 */
const ticked = (label: string) => required(dropdown(3, ref(3), label, undefined, `เลือก${label}`, {alt_select: true}));

/** Defines a question about diagnosed illnesses: a checklist, and fields for details about the ticked illnesses. */
const illnesses = (question: string, diseaseList: QuestionField): QuestionField[] => [
  choice(1, question, ...EVER_OR_NEVER),
  ...alwaysShown(onlyIf(hasEver, diseaseList)),
  ...onlyIf(
    hasEver,
    ...repeated(
      'DiseaseNumber',
      ticked('โรคหรือภาวะที่เป็น'),
      date(4, 'รักษา'),
      text(7, 'วิธีการรักษา', 'เช่น รับประทานยา หรือผ่าตัด'),
      text(8, 'อาการปัจจุบัน', 'เช่น หายดีแล้ว หรือยังพบแพทย์ตามนัด'),
      text(9, 'สถานพยาบาล', 'ชื่อโรงพยาบาลหรือคลินิก'),
      input(10, ref(10), 'แพทย์ผู้รักษา', {inputProp: {placeholder: 'หากจำได้'}}),
    ),
  ),
];

/** Defines a question about a habit: what is used, how much, for how long, and when the person quit. */
const habit = (question: string, amountField: QuestionField, verb: string): QuestionField[] => [
  choice(1, question, ...EVER_OR_NEVER),
  ...onlyIf(
    hasEver,
    beside(text(2, 'ชนิด'), amountField),
    beside(amount(4, 'ความถี่ (ครั้ง/สัปดาห์)'), amount(5, `${verb}มานาน (ปี)`)),
    choice(6, `ปัจจุบันเลิก${verb}แล้วหรือยัง`, 'เลิกแล้ว', 'ยังไม่เลิก'),
  ),
  ...onlyIf({...hasEver, question6: 'เลิกแล้ว'}, date(7, 'เลิก')),
];
/**
 * Follows the numbering in `habit`, so the two must change together, and the amount field passed
 * to `habit` must have number 3. The choice in question6 has no name here, and 7 stands for the
 * three date fields 7 to 9. Q6 numbers its fields differently and has its own names.
 */
const habitNames = {type: 2, quantity: 3, frequency_per_week: 4, how_long: 5, quit_date: 7};

/**
 * The amounts in Q1 are required, so someone without a certain cover needs something to enter: an
 * empty field would keep the question unfinished.
 */
const NONE = 'หากไม่มี ใส่ 0';

/** The health questions that an insurer can ask the insured and the payer. */
export const form_questions_life: readonly HealthQuestion[] = frozen([
  {
    desc: 'Q1',
    slots: 4,
    details: {
      company: 2,
      life_sum_insured: 3,
      accident_sum_insured: 4,
      serious_disease_sum_insured: 5,
      compensation: 6,
      is_effected: 7,
    },
    questions: [
      choice(1, 'ท่านมีหรือกำลังขอเอาประกันชีวิต ประกันสุขภาพ หรือประกันอุบัติเหตุ กับบริษัทนี้หรือบริษัทอื่นหรือไม่', 'มี', 'ไม่มี'),
      ...onlyIf(
        {question1: 'มี'},
        ...repeated(
          'ButtonNumber',
          text(2, 'ชื่อบริษัทประกัน'),
          amount(3, 'ทุนประกันชีวิต (บาท)', NONE),
          amount(4, 'ทุนประกันอุบัติเหตุ (บาท)', NONE),
          amount(5, 'ทุนประกันโรคร้ายแรง (บาท)', NONE),
          amount(6, 'ค่าชดเชยรายวัน (บาทต่อวัน)', NONE),
          choice(7, 'กรมธรรม์นี้มีผลบังคับอยู่หรือไม่', 'มี', 'ไม่มี'),
        ),
      ),
    ],
  },
  {
    desc: 'Q2',
    details: {company: 2, cause: 3, date: 4},
    questions: [
      choice(
        1,
        'ท่านเคยถูกบริษัทประกันปฏิเสธหรือเลื่อนการรับประกัน เพิ่มเบี้ยประกัน หรือเปลี่ยนแปลงเงื่อนไข เมื่อขอเอาประกัน ขอต่ออายุ หรือขอกลับคืนสู่สถานะเดิมของกรมธรรม์หรือไม่',
        ...EVER_OR_NEVER,
      ),
      ...onlyIf(hasEver, text(2, 'ชื่อบริษัทประกัน'), text(3, 'สาเหตุ', 'ตามที่บริษัทแจ้ง'), date(4, 'แจ้งผล')),
    ],
  },
  {
    desc: 'Q3',
    questions: [choice(1, 'ท่านเคยเกี่ยวข้องกับการค้ายาเสพติด หรือเคยต้องโทษในคดียาเสพติดหรือไม่', ...EVER_OR_NEVER)],
  },
  {
    desc: 'Q4',
    details: habitNames,
    questions: habit('ท่านเคยเสพ หรือปัจจุบันยังเสพยาเสพติดหรือสารเสพติดหรือไม่', text(3, 'ปริมาณต่อครั้ง'), 'เสพ'),
  },
  {
    desc: 'Q5',
    details: habitNames,
    questions: habit('ท่านเคยดื่ม หรือปัจจุบันยังดื่มเครื่องดื่มที่มีแอลกอฮอล์เป็นประจำหรือไม่', amount(3, 'ปริมาณ (ขวด/ครั้ง)'), 'ดื่ม'),
  },
  {
    desc: 'Q6',
    details: {quantity: 2, how_long: 3, quit_date: 5},
    questions: [
      choice(1, 'ท่านเคยสูบ หรือปัจจุบันยังสูบบุหรี่หรือยาสูบหรือไม่', ...EVER_OR_NEVER),
      ...onlyIf(
        hasEver,
        beside(amount(2, 'ปริมาณ (มวน/วัน)'), amount(3, 'สูบมานาน (ปี)')),
        choice(4, 'ปัจจุบันเลิกสูบแล้วหรือยัง', 'เลิกแล้ว', 'ยังไม่เลิก'),
      ),
      ...onlyIf({...hasEver, question4: 'เลิกแล้ว'}, date(5, 'เลิก')),
    ],
  },
  {
    desc: 'Q7',
    details: {change: 4, weight_change: 5, cause: 6},
    questions: [
      beside(amount(1, 'ส่วนสูง (ซ.ม.)'), amount(2, 'น้ำหนัก (ก.ก.)')),
      choice(3, 'ในรอบ 6 เดือนที่ผ่านมา น้ำหนักตัวของท่านเปลี่ยนแปลงหรือไม่', 'เปลี่ยน', 'ไม่เปลี่ยน'),
      ...onlyIf(
        {question3: 'เปลี่ยน'},
        choice(4, 'น้ำหนักเพิ่มขึ้นหรือลดลง', 'เพิ่มขึ้น', 'ลดลง'),
        amount(5, 'น้ำหนักที่เปลี่ยนแปลง (ก.ก.)'),
        text(6, 'สาเหตุ', 'เช่น ควบคุมอาหาร หรือเจ็บป่วย'),
      ),
    ],
  },
  {
    desc: 'Q8',
    details: {who: 2, disease: 3, age: 4},
    questions: [
      choice(
        1,
        'มีบิดา มารดา พี่ หรือน้องของท่านเป็นโรคหัวใจ โรคหลอดเลือด โรคมะเร็ง โรคเบาหวาน โรคไต โรคความดันโลหิตสูง โรคเลือด โรคตับอักเสบ หรือโรคทางจิตเวช หรือเคยพยายามฆ่าตัวตาย หรือไม่',
        'เป็น',
        'ไม่เป็น',
      ),
      ...onlyIf(
        {question1: 'เป็น'},
        beside(text(2, 'ผู้ที่เป็น', 'เช่น บิดา'), text(3, 'โรคที่เป็น')),
        amount(4, 'อายุเมื่อเริ่มเป็น (ปี)'),
      ),
    ],
  },
  {
    desc: 'Q9',
    details: {symptom: 2, date: 3, hospital: 6, treatment: 7},
    questions: [
      choice(
        1,
        'นอกจากที่แจ้งไว้ในข้ออื่น ท่านเคยบาดเจ็บ เจ็บป่วย ผ่าตัด ปรึกษาแพทย์ หรือเข้ารับการรักษาด้วยเหตุอื่นอีกหรือไม่',
        ...EVER_OR_NEVER,
      ),
      ...onlyIf(hasEver, text(2, 'อาการหรือโรค'), date(3, 'รักษา'), beside(text(6, 'สถานพยาบาล'), text(7, 'ผลการรักษา'))),
    ],
  },
  {
    desc: 'Q10',
    details: {description: 2},
    questions: [
      choice(1, 'ผู้เยาว์ที่ขอเอาประกันมีสุขภาพสมบูรณ์ ไม่มีความพิการ ไม่มีภาวะภูมิคุ้มกันบกพร่อง และไม่เป็นโรคร้ายแรง ใช่หรือไม่', 'ใช่', 'ไม่ใช่'),
      ...onlyIf({question1: 'ไม่ใช่'}, text(2, 'โปรดระบุรายละเอียด', 'ความพิการ โรค หรืออาการที่เป็น')),
    ],
  },
  {
    desc: 'Q11',
    detailsOnlyIf: 'เป็น',
    questions: [
      choice(1, 'คู่สมรสของท่านเป็นผู้ติดเชื้อเอชไอวี (HIV) หรือเป็นโรคไวรัสตับอักเสบหรือไม่', 'เป็น', 'ไม่เป็น'),
      ...onlyIf({question1: 'เป็น'}, checkList('โรคที่คู่สมรสเป็น', ['ติดเชื้อเอชไอวี (HIV)', 'ไวรัสตับอักเสบ'])),
    ],
  },
  {
    desc: 'Q12',
    slots: 3,
    details: {disease: 3, date: 4, medthod: 7, current_symptom: 8, hospital: 9, doctor: 10},
    detailsOnlyIf: 'เคย',
    questions: illnesses(
      'ท่านเคยได้รับการวินิจฉัย เข้ารับการรักษา หรือมีบันทึกทางการแพทย์ เกี่ยวกับโรคหรือภาวะใดในรายการต่อไปนี้หรือไม่',
      checkList(
        'โรคและภาวะ (เลือกได้หลายข้อ)',
        ['ต้อหิน', 'จอประสาทตาผิดปกติ'],
        ['โรคหลอดเลือดสมอง', 'อัมพฤกษ์หรืออัมพาต'],
        ['โรคลมชัก', 'โรคพาร์กินสัน'],
        ['โรคสมองเสื่อม', 'โรคกล้ามเนื้ออ่อนแรง'],
        ['วัณโรคปอด', 'ถุงลมโป่งพอง'],
        ['หอบหืด', 'หยุดหายใจขณะหลับ'],
        ['ความดันโลหิตสูง', 'หลอดเลือดหัวใจตีบ'],
        ['ลิ้นหัวใจผิดปกติ', 'หัวใจเต้นผิดจังหวะ'],
        ['หลอดเลือดโป่งพอง', 'แผลในกระเพาะอาหาร'],
        ['ไวรัสตับอักเสบ', 'ตับแข็ง'],
        ['โรคท่อน้ำดี', 'พิษสุราเรื้อรัง'],
        ['ดีซ่าน', 'ม้ามโต'],
        ['ตับอ่อนอักเสบ', 'ไตอักเสบ'],
        ['โรคไตเรื้อรังหรือไตวาย', 'ข้ออักเสบรูมาตอยด์'],
        ['โรคเอสแอลอี (SLE)', 'โรคโลหิตจาง'],
        ['เลือดแข็งตัวผิดปกติ', 'เบาหวาน'],
        ['ไทรอยด์ผิดปกติ', 'ต่อมน้ำเหลืองโต'],
        ['เนื้องอกหรือถุงน้ำ', 'มะเร็ง'],
        ['ภูมิคุ้มกันบกพร่องหรือติดเชื้อเอชไอวี', 'กามโรคใน 2 ปีที่ผ่านมา'],
        ['พิการหรือทุพพลภาพ', 'โรคซึมเศร้า'],
        ['โรคทางจิตเวชอื่น', 'กลุ่มอาการดาวน์'],
      ),
    ),
  },
  {
    desc: 'Q13',
    slots: 3,
    details: {symptom: 3, date: 4, current_symptom: 7},
    detailsOnlyIf: 'เคย',
    questions: [
      choice(1, 'ท่านเคยมี หรือปัจจุบันมีอาการใดในรายการต่อไปนี้หรือไม่', ['เคย/มี', 'เคย'], ['ไม่เคย/ไม่มี', 'ไม่เคย']),
      ...alwaysShown(
        onlyIf(
          hasEver,
          checkList(
            'อาการ (เลือกได้หลายข้อ)',
            ['ตามัวหรือการมองเห็นผิดปกติ'],
            ['แขนขาอ่อนแรง', 'มือสั่นหรือเดินเซ'],
            ['ชาหรือสูญเสียความรู้สึกตามร่างกาย'],
            ['พัฒนาการช้ากว่าวัย', 'ปวดศีรษะเรื้อรัง'],
            ['ไอเรื้อรัง', 'ไอเป็นเลือด'],
            ['เหนื่อยหรืออ่อนเพลียง่ายผิดปกติ'],
            ['มีก้อนเนื้อหรือต่อมโตตามร่างกาย'],
            ['เจ็บหรือแน่นหน้าอก', 'ใจสั่น'],
            ['ปวดท้องเรื้อรัง', 'อาเจียนหรือถ่ายเป็นเลือด'],
            ['ท้องมาน', 'ปัสสาวะเป็นเลือด'],
            ['ปวดข้อหรือข้อบวมเรื้อรัง'],
            ['ทำร้ายตนเองหรือพยายามฆ่าตัวตาย'],
          ),
          checkList(
            'อาการในรอบ 6 เดือนที่ผ่านมา',
            ['มีไข้เรื้อรัง', 'ท้องเสียเรื้อรัง'],
            ['เบื่ออาหาร', 'เหงื่อออกมากตอนกลางคืน'],
            ['น้ำหนักลดโดยไม่ทราบสาเหตุ'],
          ),
          checkList(
            'เฉพาะผู้หญิง',
            ['กำลังตั้งครรภ์ (ระบุอายุครรภ์เป็นเดือนในช่องอาการปัจจุบัน)'],
            ['ภาวะแทรกซ้อนจากการตั้งครรภ์หรือการคลอดบุตร'],
            ['เลือดออกผิดปกติทางช่องคลอด'],
          ),
        ),
      ),
      ...onlyIf(
        hasEver,
        ...repeated(
          'NoticeNumber',
          ticked('อาการที่มี'),
          date(4, 'เริ่มเป็น'),
          text(7, 'อาการปัจจุบัน', 'เช่น หายดีแล้ว หรือยังรักษาอยู่'),
        ),
      ),
    ],
  },
  {
    desc: 'Q14',
    details: {check: 2, date: 3, place: 6, result: 7, diagnose: 8},
    detailsOnlyIf: 'เคย',
    questions: [
      choice(
        1,
        'ในรอบ 5 ปีที่ผ่านมา ท่านเคยตรวจสุขภาพ ตรวจชิ้นเนื้อ หรือตรวจเพื่อวินิจฉัยโรค เช่น ตรวจเลือด เอกซเรย์ อัลตราซาวนด์ หรือตรวจคลื่นไฟฟ้าหัวใจหรือไม่',
        ...EVER_OR_NEVER,
      ),
      ...onlyIf(
        hasEver,
        text(2, 'รายการที่ตรวจ', 'เช่น ตรวจสุขภาพประจำปี'),
        date(3, 'ตรวจ'),
        text(6, 'สถานที่ตรวจ'),
        text(7, 'ผลการตรวจ', 'เช่น ปกติ'),
        text(8, 'หมายเหตุหรือคำวินิจฉัยของแพทย์', 'หากไม่มี ให้ระบุว่า ไม่มี'),
      ),
    ],
  },
  {
    desc: 'Q15',
    slots: 3,
    details: {disease: 3, date: 4, medthod: 7, treatment: 8, hospital: 9, doctor: 10},
    detailsOnlyIf: 'เคย',
    questions: illnesses(
      'แพทย์เคยวินิจฉัยว่าท่านเป็นโรคหรือมีภาวะใดในรายการต่อไปนี้หรือไม่',
      checkList(
        'โรคและภาวะ (เลือกได้หลายข้อ)',
        ['หูน้ำหนวกหรือโรคหูเรื้อรัง'],
        ['ทอนซิลอักเสบเรื้อรัง', 'ไซนัสอักเสบ'],
        ['ไมเกรน', 'ภูมิแพ้'],
        ['กรดไหลย้อน'],
        ['นิ่วในไตหรือทางเดินปัสสาวะ'],
        ['นิ่วในถุงน้ำดี', 'ถุงน้ำดีอักเสบ'],
        ['ไส้เลื่อน', 'ริดสีดวงทวาร'],
        ['เยื่อบุโพรงมดลูกเจริญผิดที่'],
        ['หมอนรองกระดูกหรือกระดูกสันหลังผิดปกติ'],
        ['ข้อเสื่อมหรือข้ออักเสบ'],
        ['เอ็นอักเสบหรือเอ็นฉีกขาด'],
        ['หลอดลมอักเสบเรื้อรัง', 'ปลายประสาทอักเสบ'],
        ['สมาธิสั้น', 'ออทิสติก'],
        ['ฝีคัณฑสูตร'],
      ),
    ),
  },
  {
    desc: 'Q16',
    questions: [
      input(1, ref(1), 'รายละเอียดเพิ่มเติมที่ท่านต้องการแจ้งให้บริษัททราบ (หากไม่มี โปรดระบุว่า ไม่มี)', {
        labelLine: 2,
        inputStyle: {height: normalize(130), textAlignVertical: 'top'},
        inputProp: {editable: true, multiline: true, numberOfLines: 4},
      }),
    ],
  },
  {
    desc: 'Q17',
    slots: 2,
    details: {hospital: 2, doctor: 3, disease: 4, result: 5, date: 6},
    detailsOnlyIf: 'เคย',
    questions: [
      choice(
        1,
        'ในรอบ 3 ปีที่ผ่านมา ผู้เยาว์ที่ขอเอาประกันเคยพบแพทย์ เข้ารับการรักษา หรือรับการตรวจเพื่อวินิจฉัยโรคหรือไม่',
        ...EVER_OR_NEVER,
      ),
      ...onlyIf(
        hasEver,
        ...repeated(
          'NoticeKidNumber',
          text(2, 'สถานพยาบาล', 'ชื่อโรงพยาบาลหรือคลินิก'),
          text(3, 'แพทย์ผู้รักษา', 'หากไม่ทราบ ให้ระบุว่า ไม่ทราบ'),
          text(4, 'โรคหรืออาการ'),
          text(5, 'ผลการตรวจหรือวิธีการรักษา'),
          date(6, 'รักษา'),
        ),
      ),
    ],
  },
  {
    desc: 'Q18',
    questions: [
      choice(
        1,
        'ท่านเคยได้รับการวินิจฉัย เข้ารับการรักษา หรืออยู่ระหว่างการตรวจ เกี่ยวกับภาวะก่อนมะเร็ง มะเร็งระยะเริ่มต้น มะเร็ง เนื้องอก หรือก้อนเนื้อหรือไม่',
        ...EVER_OR_NEVER,
      ),
    ],
  },
  {
    desc: 'Q19',
    questions: [
      choice(
        1,
        'ในบรรดาบิดา มารดา พี่ และน้องของท่าน มีผู้ที่เป็นมะเร็งหรือมีภาวะก่อนมะเร็งก่อนอายุครบ 60 ปี ตั้งแต่ 2 คนขึ้นไปหรือไม่',
        'มี',
        'ไม่มี',
      ),
    ],
  },
  {
    desc: 'Q20',
    questions: [
      choice(
        1,
        'ในรอบ 5 ปีที่ผ่านมา ท่านเคยตรวจคัดกรองมะเร็งแล้วพบความผิดปกติ ต้องตรวจเพิ่มเติม หรืออยู่ระหว่างรอผลตรวจหรือไม่',
        ...EVER_OR_NEVER,
      ),
    ],
  },
  {
    desc: 'Q21',
    questions: [
      choice(
        1,
        'ผู้ขอเอาประกันมีสุขภาพสมบูรณ์ ไม่มีความพิการ ไม่มีภาวะภูมิคุ้มกันบกพร่อง และไม่เป็นโรคเรื้อรังหรือโรคร้ายแรง ใช่หรือไม่',
        'ใช่',
        'ไม่ใช่',
      ),
    ],
  },
]);

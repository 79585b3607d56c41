import type {TextStyle} from 'react-native';
import {frozen} from '@/core/frozen';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import type {ImageName} from '@/core/theme/images';
import type {FieldInputProp} from '@/core/types/form';

/** An answer option: an image, the checkbox below the images, a button, or a number field. */
interface KpiChoice {
  label: string | null;
  value?: string;
  image?: ImageName;
  type?: 'checkbox' | 'NUMERIC';
  ref?: 'child' | 'mileage';
  labelStyle?: TextStyle;
  inputProp?: FieldInputProp;
}

/** A question about the driver. The premium of some plans depends on the answers. */
export interface KpiQuestion {
  /** Position in the list of questions, starting at 1. */
  id: number;
  ref: 'kpiQ1' | 'kpiQ2' | 'kpiQ3' | 'kpiQ4' | 'kpiQ5';
  question: string;
  description: string;
  answer: string | null;
  choices: readonly KpiChoice[];
}

const imageChoice = (value: string, image: ImageName): KpiChoice => ({label: value, value, image});
const buttonChoice = (label: string, value = label): KpiChoice => ({label, value});

/**
 * Returns the questions about the driver. The options for driving experience and use of the car depend on the insurer.
 */
const driverQuestions = (experience: readonly KpiChoice[], uses: readonly KpiChoice[]) =>
  frozen<readonly KpiQuestion[]>([
    {
      id: 1,
      ref: 'kpiQ1',
      question: 'เพศ / สถานะการสมรสของลูกค้า',
      description: 'กรุณา เลือกตามด้านล่าง',
      answer: null,
      choices: [
        imageChoice('หญิง / โสด', 'female'),
        imageChoice('ชาย / โสด', 'male'),
        imageChoice('หญิง / สมรส', 'female_married'),
        imageChoice('ชาย / สมรส', 'male_married'),
        {
          type: 'checkbox',
          ref: 'child',
          label: 'ลูกค้ามีบุตรแล้วหรือไม่',
          value: 'มีบุตร',
          labelStyle: {color: color.gray, fontSize: size.s18},
        },
      ],
    },
    {
      id: 2,
      ref: 'kpiQ2',
      question: 'ประสบการณ์ขับรถของลูกค้า',
      description: 'กรุณา นับจากมีใบขับขี่',
      answer: null,
      choices: experience,
    },
    {
      id: 3,
      ref: 'kpiQ3',
      question: 'เลขไมล์ปัจจุบันรถของลูกค้า',
      description: 'หน่วย กิโลเมตร ( กม. )',
      answer: null,
      choices: [{type: 'NUMERIC', ref: 'mileage', label: null, inputProp: {numPlus: 500}}],
    },
    {
      id: 4,
      ref: 'kpiQ4',
      question: 'พฤติกรรมการใช้รถของลูกค้า',
      description: 'กรุณา เลือกการใช้งานตามจริง',
      answer: null,
      choices: uses,
    },
    {
      id: 5,
      ref: 'kpiQ5',
      question: 'ที่อยู่ปัจจุบันของลูกค้า',
      description: 'กรุณา ระบุที่อยู่ของลูกค้า',
      answer: null,
      choices: [buttonChoice('กรุงเทพมหานครและปริมณฑล'), buttonChoice('ต่างจังหวัด')],
    },
  ]);

export const form_kpi_questions = driverQuestions(
  [
    buttonChoice('1-3 ปี', '1-3'),
    buttonChoice('4-7 ปี', '4-7'),
    buttonChoice('8-10 ปี', '8-10'),
    buttonChoice('มากกว่า 10 ปี', '> 10'),
  ],
  [
    buttonChoice('ขับเมื่อใช้เกี่ยวกับงานอาชีพ / ธุรกิจ', 'ขับเมื่อใช้เกี่ยวกับงานอาชีพ หรือธุรกิจ'),
    buttonChoice('ขับไปที่ทำงาน'),
    buttonChoice('ขับเมื่อมีธุระส่วนตัว'),
  ],
);

/** The questions for the plans of "ธนชาตประกันภัย". */
export const form_thanachart_questions = driverQuestions(
  [buttonChoice('น้อยกว่า 1 ปี', '<1'), buttonChoice('1-2 ปี', '1-2'), buttonChoice('มากกว่า 2 ปี', '> 2')],
  [buttonChoice('ขับไปกลับที่ทำงาน'), buttonChoice('ขับประจำใช้ระหว่างวันบ่อย')],
);

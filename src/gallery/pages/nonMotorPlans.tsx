/*
 * Shows comparison cards for one type of plan at a time, and below them a card for buying the
 * first plan listed. The buttons come from the keys of `plans`, and a press stores the key in
 * `flow`, from which the next render builds the `items` for both cards. Choosing a plan changes
 * only `chosen`, which sets `select` on the item at that index.
 */
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {ButtonSelect} from '@/components/buttons/ButtonSelect';
import {Row} from '@/components/layout';
import type {ComparedFlow, NonMotorPlan} from '@/core/records/nonMotor';
import {CardCompareNonmotor} from '@/quoting/cards/CardCompareNonmotor';
import {CardSelectNonmotor} from '@/quoting/cards/CardSelectNonmotor';
import {picture} from '../picture';

/**
 * Values shared by all the plans. Amounts appear both as numbers and as text with a unit, since
 * the cards have to show either.
 */
const data = {
  plan_name: 'อุ่นใจ พลัส คุ้มครองทั้งครอบครัวและผู้สูงอายุ',
  com_sp: 18,
  amount_inc: 2350.5,
  tunprakun: 500000,
  min_age: 15,
  max_age: 65,
  protect_1: 500000,
  protect_2: '1,500,000 ต่อครั้ง',
  protect_9: 20000,
  protect_11: '0',
  protect_19: 5000,
};

/**
 * Each entry holds only what differs from `data`, so `{}` stands for the shared plan as it is.
 * `satisfies` makes the compiler demand a list for every `ComparedFlow`, while the wider
 * `Record<string, …>` lets `flow` be a plain string. Each list needs at least one plan, because
 * the buying card reads `items[0]`.
 */
const plans: Record<string, NonMotorPlan['data'][]> = {
  HOME: [{material_type: 'ตึก', min_age: '', damage1: 1000000, damage2: 20000}],
  PA: [{}, {plan_name: '', com_sp: 0, special_condition: 'เพิ่มความคุ้มครองบุตรหลานอายุไม่เกิน 20 ปี'}],
  HEALTH: [{}, {protect_11: 1500}],
  TRANS: [{min_age: '', groupproduct: 'สินค้าอุปโภคบริโภค วัสดุก่อสร้าง และเครื่องใช้ไฟฟ้า', responsibility: '10% ของค่าเสียหาย'}],
  TRAVEL: [{}],
  MISCELL: [{detail: [{label: 'ชดเชยรายได้ต่อวัน', value: '1,000 บาท'}]}],
} satisfies Record<ComparedFlow, NonMotorPlan['data'][]>;

/** Cards for comparing non-motor plans and for buying one. */
export default function NonMotorPlans() {
  const [flow, setFlow] = useState('PA');
  const [chosen, setChosen] = useState(0);
  // `own` is spread last so that it wins: for HOME, `min_age` becomes an empty text in place of
  // 15, while `max_age` stays 65.
  const items = plans[flow].map((own, index) => ({
    company_name: 'เมืองไทยประกันภัย จำกัด (มหาชน)',
    company_logo: picture('#c36', 80, 80),
    select: index === chosen,
    data: {...data, ...own},
  }));
  const saved = {
    assured_insurance_capital1: 500000,
    type: 'บ้าน',
    material_type: 'ตึก',
    personal: '1',
    med: 'yes',
    hap: 'no',
  };

  return (
    <ScrollView contentContainerStyle={{padding: 12, gap: 12}}>
      <Row style={{flexWrap: 'wrap', gap: 6}}>
        {Object.keys(plans).map((name) => (
          <View key={name} style={{width: 100}}>
            <ButtonSelect title={name} active={name === flow} onPress={() => setFlow(name)} />
          </View>
        ))}
      </Row>
      <CardCompareNonmotor items={items} flow={flow} onPress={setChosen} />
      <CardSelectNonmotor
        item={{...data, ...saved, flow, company: items[0].company_name, company_url: items[0].company_logo}}
      />
    </ScrollView>
  );
}

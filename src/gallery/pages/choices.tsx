/*
 * Shows the option buttons in their plain, active and disabled variants, some wired to state and
 * others fixed. Three state values live in the page, and the wired buttons report presses back to
 * them. Samples without an `onPress` keep the look given by their props. The filter button sits
 * outside the scroll view, so it doesn't scroll with the rest.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {ButtonIns} from '@/components/buttons/ButtonIns';
import {ButtonLifeChangeType} from '@/components/buttons/ButtonLifeChangeType';
import {ButtonList} from '@/components/buttons/ButtonList';
import {ButtonNumber} from '@/components/buttons/ButtonNumber';
import {ButtonSelect} from '@/components/buttons/ButtonSelect';
import {ButtonSquare} from '@/components/buttons/ButtonSquare';
import {CardForm, PADDING, Row} from '@/components/layout';
import {icon} from '@/core/theme/icons';
import {ButtonFilterExp} from '@/unused/components/ButtonFilterExp';

/** Buttons for selecting options. */
export default function Choices() {
  // Starts as a number and is then replaced by whatever the button passes to `onPress`. The second
  // sample of that button has the fixed string "2" instead, and ignores this state.
  const [half, setHalf] = useState(1);
  // Shared by the pair of select buttons and the row of number buttons. Pressing number 1 also
  // activates the second select button, while pressing 2 or 3 leaves both select buttons inactive,
  // because they compare with 0 and 1 only.
  const [chosen, setChosen] = useState(0);
  // Holds the label of the chosen filter, not an index: the handler drops the first argument of
  // `onPress` and stores the second.
  const [filter, setFilter] = useState('ตัวเอง');
  return (
    <>
      <ScrollView contentContainerStyle={{padding: PADDING, gap: 12}}>
        <CardForm viewStyle={{gap: 12}}>
          <Row style={{gap: 8}}>
            <ButtonSelect title="บุคคลธรรมดา" active={chosen === 0} onPress={() => setChosen(0)} />
            <ButtonSelect title="นิติบุคคล" active={chosen === 1} onPress={() => setChosen(1)} />
          </Row>
          <Row alignItems="stretch" style={{gap: 8}}>
            <ButtonSelect title="ผ่อนชำระ" attach="10 งวด" sub_title="เริ่มต้น 1,250 บาท" />
            <ButtonSelect title="ไม่ระบุ" disabled />
            <ButtonSelect title="ไม่ระบุ" disabled active />
          </Row>
        </CardForm>
        <CardForm>
          <Row style={{gap: 8, flexWrap: 'wrap'}} justifyContent="flex-start">
            <ButtonSquare title="1" active />
            <ButtonSquare title="2" />
            <ButtonSquare title="เที่ยวเดียว" attach="วัน" />
            <ButtonSquare title="ไป-กลับ" sub_title="รวมขากลับ" />
            <ButtonSquare title="รายปี" disabled />
          </Row>
        </CardForm>
        <CardForm>
          <ButtonList title="โอนเงิน/Thai QR" icon={icon.trans_ch} active />
          <ButtonList title="บัตรเครดิตเต็มจำนวน" attach="ไม่มีค่าธรรมเนียม" icon={icon.credit} />
          <ButtonList title="ผ่อนบัตรเครดิต" sub_title="ต้องแจ้งงานก่อนเวลา 18:00 น." icon={icon.cre_ins} disabled />
        </CardForm>
        <Row style={{gap: 8}}>
          {[0, 1, 2, 3].map((num) => (
            <ButtonNumber key={num} num={num} checkActive={chosen} onPress={() => setChosen(num)} />
          ))}
        </Row>
        <Row>
          <ButtonIns id="covid" title="ประกันโควิด" icon={icon.covid_ins} active />
          <ButtonIns id="vcc" title="ประกันแพ้วัคซีน" icon={icon.vcc} />
        </Row>
        <ButtonLifeChangeType active={half} onPress={setHalf} />
        <ButtonLifeChangeType active="2" suggestPage />
      </ScrollView>
      <ButtonFilterExp active={filter} onPress={(_, label) => setFilter(label)} />
    </>
  );
}

/*
 * Opens two implementations of an option sheet, one from the shared components and one from the
 * kit, with the same kind of fields and options. A button passes a field and its options to
 * `open`; the choice comes back through `handleSelect`, which both sheets share. That handler
 * updates the line of text at the top and the `answers` handed back to both sheets. The whole page
 * sits inside `KuvProvider`, which is given the app's theme.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {SelectForm} from '@/components/sheets/SelectForm';
import {AppTheme} from '@/core/theme/appTheme';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import type {SheetHandle} from '@/core/types/sheets';
import {ContentScrollView} from '@/kit/pieces/layout';
import {SelectForm as KitSelectForm, type SelectFormHandle} from '@/kit/sheet/SelectForm';
import {KuvProvider} from '@/kit/theme/KuvProvider';
import {Text} from '@/platform/Text';

/**
 * Labels count from 1 but values from 0, so the first option has the value 0, which must count as
 * a real choice although it is falsy.
 */
const many: FieldOption[] = Array.from({length: 1000}, (_, index) => ({label: `รุ่นที่ ${index + 1}`, value: index}));
/**
 * Long labels alternate with short ones, and single options carry a `count` or a `fontColor`.
 */
const banks: FieldOption[] = [
  {label: 'ธนาคารเพื่อการเกษตรและสหกรณ์การเกษตร สาขาปากเกร็ด', value: 'baac'},
  {label: 'ธนาคารกรุงเทพ', value: 'bbl', count: 12},
  {label: 'ธนาคารกสิกรไทย', value: 'kbank', fontColor: 'red'},
  {label: 'ธนาคารไทยพาณิชย์ (ผู้ถือบัญชีที่เป็นนิติบุคคลเท่านั้น)', value: 'scb'},
];
/**
 * The labels are mere letters; the company name and the price are in `company_name` and
 * `data.amount_prb`. These options are opened with the `dataName` `pricelists`.
 */
const prices: FieldOption[] = [
  {label: 'a', value: 1, company_name: 'บริษัท กรุงเทพประกันภัย จำกัด (มหาชน)', data: {amount_prb: 645.21}},
  {label: 'b', value: 2, company_name: 'บริษัท วิริยะประกันภัย จำกัด (มหาชน)', data: {amount_prb: 1182.35}},
];

/** Option sheets with long labels and long lists. */
export default function OptionSheets() {
  const [picked, setPicked] = useState('');
  const [answers, setAnswers] = useState<ValueMap>({});
  const sheet = useRef<SheetHandle>(null);
  const kitSheet = useRef<SelectFormHandle>(null);
  // `ref` has a default because the car series field of the first sheet is opened without one.
  // Setting a new map drops the earlier answer, so `answers` holds one entry at most. Choosing
  // `bbl` for the field `bank` gives `{bank: 'bbl'}`.
  const handleSelect = ({ref = ''}: FormField, option: FieldOption, index?: number) => {
    setPicked(`${option.label} / ${option.value} / ${index}`);
    setAnswers({[ref]: option.value});
  };

  return (
    <KuvProvider theme={AppTheme}>
      <ContentScrollView style={{backgroundColor: color.bg}}>
        <View style={{padding: 20}}>
          <Text style={fontStyle.Regular18}>เลือก: {picked}</Text>
          <ButtonMain
            title="ธนาคาร"
            onPress={() => sheet.current?.open({ref: 'bank', placeholder: 'เลือกธนาคารที่โอนเงิน', addon: true}, banks)}
          />
          <ButtonMain
            title="1,000 รุ่น"
            onPress={() => sheet.current?.open({placeholder: 'เลือกรุ่นรถยนต์', addon: true, format: 'money'}, many)}
          />
          <ButtonMain
            title="เบี้ย พ.ร.บ."
            onPress={() =>
              kitSheet.current?.open({ref: 'prb', placeholder: 'เลือกบริษัท พ.ร.บ.', dataName: 'pricelists'}, prices)
            }
          />
          <ButtonMain
            title="1,000 รุ่น (ฟอร์ม)"
            onPress={() => kitSheet.current?.open({ref: 'series', placeholder: 'เลือกรุ่นรถยนต์', addon: true}, many)}
          />
          <SelectForm ref={sheet} answers={answers} fnCallback={handleSelect} />
          <KitSelectForm ref={kitSheet} answers={answers} fnCallback={handleSelect} />
        </View>
      </ContentScrollView>
    </KuvProvider>
  );
}

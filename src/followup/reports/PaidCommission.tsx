import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonSlip} from '@/components/buttons/ButtonSlip';
import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import {PADDING, Row} from '@/components/layout';
import {WorkList} from '@/components/lists/WorkList';
import {useChosen} from '@/components/screen/useChosen';
import {useLoad} from '@/components/screen/useLoad';
import {RBPreviewSlipCom, type RBPreviewSlipComHandle} from '@/components/sheets/RBPreviewSlipCom';
import {SelectForm} from '@/components/sheets/SelectForm';
import {search_com} from '@/constants/account/inputForms';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {listOf} from '@/core/forms/given';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {GET_COM_PAID, GET_COM_PAID_WEEK, GET_DEFAULT_COM} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {ReportWeek} from '@/core/records/commission';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FieldOption, FormField} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import type {SheetHandle} from '@/core/types/sheets';
import {Text} from '@/platform/Text';
import {keyOfCommission, RenderPaid} from './commissionRows';

/** The options of a picker count whatever their answer says of its success. */
async function askOptions<T>(request: Promise<ResponseEnvelope<T>>) {
  const answer = await request;
  return {...answer, success: !!answer.result};
}

const HINT = 'เลือกปีและสัปดาห์ เพื่อดูค่าคอมที่จ่ายแล้ว';

const tell = (header: string) => openFlashMessage({type: 'warn', header});

/** The jobs whose commission was paid in a chosen week, with the receipt. */
export function PaidCommission() {
  const years = useLoad(() => askOptions(GET(GET_DEFAULT_COM)));
  const weeks = useChosen((year: FieldOption['value']) => askOptions(GET(GET_COM_PAID_WEEK(String(year)))));
  const paid = useChosen((choice: ReportWeek) => POST(GET_COM_PAID, choice));
  // What the user asked for last: only its failure matters.
  const [last, setLast] = useState<'years' | 'weeks' | 'paid'>('years');
  const asked = {years, weeks, paid}[last];
  const hasFailed = asked.hasFailed && !asked.isLoading;
  const sheet = useRef<SheetHandle>(null);
  const receipt = useRef<RBPreviewSlipComHandle>(null);

  const year = weeks.choice;
  // The rows of a week stay while another year is looked through.
  const shown = paid.result || paid.isLoading ? paid.choice : undefined;
  const week = shown?.year === year ? shown?.week : undefined;
  const pickers = {
    select_year: {value: year, options: years.result?.data_years, state: years, none: 'ไม่มีปีให้เลือก'},
    select_week: {
      value: week,
      options: weeks.result?.data_weeks,
      state: weeks,
      none: year === undefined ? 'กรุณาเลือกปีก่อน' : 'ปีนี้ยังไม่มีสัปดาห์ที่จ่ายค่าคอม',
    },
  };
  const pickerOf = ({ref}: FormField) => pickers[ref as keyof typeof pickers];
  const open = (field: FormField) => {
    const {options, state, none} = pickerOf(field);
    if (state.isLoading) tell('กำลังโหลดข้อมูล กรุณารอสักครู่');
    else if (options?.length) sheet.current?.open(field, options);
    else tell(state.message ?? none);
  };
  const choose = ({ref}: FormField, {value}: FieldOption) => {
    setLast(ref === 'select_year' ? 'weeks' : 'paid');
    void (ref === 'select_year' ? weeks.choose(value) : paid.choose({year, week: value}));
  };
  const reload = () => {
    if (hasFailed) return void asked.load();
    if (week === undefined) return tell(HINT);
    setLast('paid');
    void paid.load();
  };

  const rows = paid.isChanging ? [] : listOf(paid.result?.items);
  const {state, options} = pickers[year === undefined ? 'select_year' : 'select_week'];
  const hasNoneToChoose = state.result && !state.isLoading && !options?.length;

  return (
    <View style={styles.page}>
      <Row style={styles.pickers}>
        {search_com.map((field) => {
          const {value, state} = pickerOf(field);
          return (
            <DropdownCustom
              key={field.id}
              item={field}
              value={state.isLoading ? 'กำลังโหลด...' : value}
              onPress={open}
              containerStyle={styles.picker}
            />
          );
        })}
      </Row>
      {rows.length > 0 && (
        <Row justifyContent="space-between" style={styles.week}>
          <View style={styles.sum}>
            <Text style={styles.caption}>
              {`ค่าคอมที่ได้รับใน Week ${shown?.week}${week === undefined ? ` ปี ${shown?.year}` : ''}`}
            </Text>
            <Text style={styles.amount}>{convertStrToFormat(paid.result?.amount_paid, 'money') || '-'}</Text>
          </View>
          <ButtonSlip
            title="ใบเสร็จรับเงิน"
            active
            status="success"
            width={normalize(130)}
            onPress={() => receipt.current?.open(paid.result?.bill_com ?? '')}
          />
        </Row>
      )}
      <WorkList
        rows={rows}
        keyOf={keyOfCommission}
        renderRow={(item) => <RenderPaid item={item} />}
        emptyLabel={week !== undefined || hasNoneToChoose ? 'ไม่มีค่าคอมที่จ่ายแล้ว' : HINT}
        isLoading={paid.isLoading}
        hasFailed={hasFailed}
        onRefresh={reload}
      />
      <SelectForm ref={sheet} answers={{select_year: year, select_week: week}} fnCallback={choose} />
      <RBPreviewSlipCom ref={receipt} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  pickers: {gap: normalize(10), paddingHorizontal: PADDING, paddingVertical: normalize(8), backgroundColor: '#fff'},
  picker: {flex: 1},
  week: {
    gap: normalize(10),
    paddingHorizontal: PADDING,
    paddingBottom: normalize(8),
    backgroundColor: '#fff',
  },
  sum: {flex: 1},
  caption: {...fontStyle.Regular16, color: color.gray},
  amount: {...fontStyle.Black20, color: color.red_main},
});

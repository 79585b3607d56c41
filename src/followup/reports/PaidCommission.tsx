import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonSlip} from '@/components/buttons/ButtonSlip';
import {PADDING, Row} from '@/components/layout';
import {FilteredList} from '@/components/lists/FilteredList';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {useLoadByChoice} from '@/components/screen/useLoadByChoice';
import {RBPreviewSlipCom, type RBPreviewSlipComHandle} from '@/components/sheets/RBPreviewSlipCom';
import {search_com} from '@/constants/account/inputForms';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {toList} from '@/core/forms/given';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {GET_COM_PAID, GET_COM_PAID_WEEK, GET_DEFAULT_COM} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {toFailureIfIncomplete} from '@/core/net/response';
import type {PaidCommissions, ReportWeek} from '@/core/records/commission';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FieldOption} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import {Text} from '@/platform/Text';
import {getCommissionKey, RenderPaid} from './commissionRows';
import {OptionPicker} from './OptionPicker';

const HINT = 'เลือกปีและสัปดาห์ เพื่อดูค่าคอมที่จ่ายแล้ว';
const [yearField, weekField] = search_com;

/** The selected year and week. The week can only be selected after the year. */
type WeekChoice = Partial<ReportWeek>;

interface LoadedWeek {
  years?: readonly FieldOption[];
  /** The weeks of the selected year. */
  weeks?: readonly FieldOption[];
  /** The last loaded week with its commissions. Shown until the user selects another week. */
  paid?: ReportWeek & Partial<PaidCommissions>;
}

/** Returns what to load next: the years, the weeks of the selected year, or the commissions of the selected week. */
function findStep({year, week}: WeekChoice) {
  if (year === undefined) return 'years';
  return week === undefined ? 'weeks' : 'jobs';
}

async function fetchStep(choice: WeekChoice): Promise<ResponseEnvelope<LoadedWeek>> {
  const {year, week} = choice;
  switch (findStep(choice)) {
    // The years and weeks are used even if their response has `success: false`.
    case 'years': {
      const {result, ...response} = toFailureIfIncomplete(await GET(GET_DEFAULT_COM));
      return {...response, success: !!result, result: {years: result?.data_years}};
    }
    case 'weeks': {
      const {result, ...response} = toFailureIfIncomplete(await GET(GET_COM_PAID_WEEK(String(year))));
      return {...response, success: !!result, result: {weeks: result?.data_weeks}};
    }
    case 'jobs': {
      const {result, ...response} = await POST(GET_COM_PAID, {year, week});
      return {...response, result: {paid: {...result, year, week}}};
    }
  }
}

const mergeSteps = (shown: LoadedWeek | undefined, loaded: LoadedWeek) => ({...shown, ...loaded});

interface WeekTotalProps {
  paid: LoadedWeek['paid'];
  /** Whether the label also contains the year. */
  showsYear: boolean;
  onReceipt: () => void;
}

/** The total commission of a week, with a button for its receipt. */
const WeekTotal = ({paid, showsYear, onReceipt}: WeekTotalProps) => (
  <Row justifyContent="space-between" style={styles.week}>
    <View style={styles.sum}>
      <Text style={styles.caption}>{`ค่าคอมที่ได้รับใน Week ${paid?.week}${showsYear ? ` ปี ${paid?.year}` : ''}`}</Text>
      <Text style={styles.amount}>{convertStrToFormat(paid?.amount_paid, 'money') || '-'}</Text>
    </View>
    <ButtonSlip title="ใบเสร็จรับเงิน" active status="success" width={normalize(130)} onPress={onReceipt} />
  </Row>
);

/** The jobs whose commission was paid in a selected week, with the receipt. */
export function PaidCommission() {
  const selection = useLoadByChoice<WeekChoice, LoadedWeek>(fetchStep, {}, mergeSteps);
  const {choice = {}, isLoading, hasFailed, choose, load} = selection;
  const {year, week} = choice;
  const {years, weeks, paid} = selection.result ?? {};
  const receipt = useRef<RBPreviewSlipComHandle>(null);

  const step = findStep(choice);
  const loadingStep = isLoading ? step : undefined;
  const hasLoadFailed = hasFailed && !isLoading;
  const rows = loadingStep === 'jobs' && selection.isChanging ? [] : toList(paid?.items);
  const nextOptions = step === 'years' ? years : weeks;
  const needsSelection = step !== 'jobs' && (isLoading || !!nextOptions?.length);
  const refresh = () => {
    if (needsSelection && !hasLoadFailed) openFlashMessage({type: 'warn', header: HINT});
    else void load();
  };

  return (
    <View style={styles.page}>
      <FilteredList
        filters={
          <>
            <Row style={styles.pickers}>
              <OptionPicker
                field={yearField}
                value={year}
                options={years}
                isLoading={isLoading}
                message={selection.message ?? 'ไม่มีปีให้เลือก'}
                onChoose={(next) => choose({year: next})}
                style={styles.picker}
              />
              <OptionPicker
                field={weekField}
                value={week}
                options={loadingStep === 'weeks' ? undefined : weeks}
                isLoading={loadingStep === 'weeks'}
                message={year === undefined ? 'กรุณาเลือกปีก่อน' : 'ปีนี้ยังไม่มีสัปดาห์ที่จ่ายค่าคอม'}
                onChoose={(next) => choose({year, week: next})}
                style={styles.picker}
              />
            </Row>
            {rows.length > 0 && (
              <WeekTotal
                paid={paid}
                showsYear={week === undefined}
                onReceipt={() => receipt.current?.open(paid?.bill_com ?? '')}
              />
            )}
            {hasFailed && rows.length > 0 && <LoadNotice onRetry={load} style={styles.notice} />}
          </>
        }
        rows={rows}
        getKey={getCommissionKey}
        renderRow={(item) => <RenderPaid item={item} />}
        emptyLabel={needsSelection ? HINT : 'ไม่มีค่าคอมที่จ่ายแล้ว'}
        isLoading={loadingStep === 'jobs'}
        hasFailed={hasLoadFailed && rows.length === 0}
        onRefresh={refresh}
      />
      <RBPreviewSlipCom ref={receipt} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  pickers: {gap: normalize(10), paddingHorizontal: PADDING, paddingVertical: normalize(8), backgroundColor: '#fff'},
  picker: {flex: 1, marginTop: 0},
  week: {gap: normalize(10), paddingHorizontal: PADDING, paddingBottom: normalize(4), backgroundColor: '#fff'},
  notice: {marginHorizontal: PADDING, marginTop: normalize(8)},
  sum: {flex: 1},
  caption: {...fontStyle.Regular16, color: color.gray},
  amount: {...fontStyle.Black20, color: color.red_main},
});

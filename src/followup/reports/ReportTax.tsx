import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Pending} from '@/components/display/Pending';
import {HeadLineSale} from '@/components/headers/headLines';
import {CardForm, Content, PADDING} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {WorkList} from '@/components/lists/WorkList';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoadByChoice} from '@/components/screen/useLoadByChoice';
import {currentTime} from '@/core/clock';
import {toList} from '@/core/forms/given';
import {GET_DEFAULT_COM, GET_REPORT_TAX} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import type {FieldOption} from '@/core/types/form';
import {RenderReportTax} from './RenderReportTax';
import {YearPicker} from './YearPicker';

/** The certificates for the tax that was withheld from the user's commissions in a year. */
const ReportTax = () => {
  const thisYear: FieldOption['value'] = String(currentTime().getFullYear());
  // Stored apart from the certificates, so that a user without any for this year can select another year.
  const [years, setYears] = useState<readonly FieldOption[]>();
  const loadYears = async () => {
    const response = await GET(GET_DEFAULT_COM);
    setYears((known) => response.result?.data_years ?? known);
    return response;
  };
  /** Certificates are shown even if their response has `success: false`. */
  const loadCertificates = async (year: FieldOption['value']) => {
    const [yearsResponse, response] = await Promise.all([loadYears(), POST(GET_REPORT_TAX, {year})]);
    const certificates = toList(response.result);
    if (!yearsResponse.success) return {...yearsResponse, result: certificates};
    return {...response, success: response.success || certificates.length > 0, result: certificates};
  };
  const {choice, result, isLoading, isChanging, hasFailed, message, choose, load} = useLoadByChoice(
    loadCertificates,
    thisYear,
  );
  const rows = result ?? [];
  /** Whether the certificates of the previously selected year are still on screen. */
  const isFaded = isChanging && rows.length > 0;

  return (
    <Content>
      <CardForm viewStyle={styles.card}>
        <HeadLineSale title="ประจำปี" total={String(choice)} />
        <YearPicker year={choice} years={years} isLoading={isLoading} message={message} onChoose={choose} />
        {hasFailed && !!result && <LoadNotice onRetry={load} message={message} style={styles.notice} />}
      </CardForm>
      <Pending isPending={isFaded} style={styles.list}>
        <WorkList
          // Remounts the list for another year, so that it starts at the top.
          key={String(choice)}
          rows={rows}
          getKey={({month_file, path_file}) => `${month_file} ${path_file}`}
          renderRow={(item) => <RenderReportTax item={item} />}
          isLoading={isLoading && !isFaded}
          hasFailed={hasFailed && !result}
          message={message}
          onRefresh={() => choose(choice)}
          emptyLabel="ไม่มีหนังสือรับรองการหักภาษี"
        />
      </Pending>
    </Content>
  );
};

export default screenWrapper()(ReportTax);

const styles = StyleSheet.create({
  card: {marginHorizontal: PADDING, marginVertical: normalize(10)},
  notice: {marginTop: normalize(12)},
  list: {flex: 1},
});

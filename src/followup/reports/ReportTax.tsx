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
import {joinResponses} from '@/core/net/joinResponses';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import type {FieldOption} from '@/core/types/form';
import {RenderReportTax} from './RenderReportTax';
import {YearPicker} from './YearPicker';

type Year = FieldOption['value'];

async function fetchCertificates(year: Year) {
  const response = await POST(GET_REPORT_TAX, {year});
  const certificates = toList(response.result);
  // Certificates are shown even if their response has `success: false`.
  return {...response, success: response.success || certificates.length > 0, result: certificates};
}

/** The certificates for the tax that was withheld from the user's commissions in a year. */
const ReportTax = () => {
  const thisYear: Year = String(currentTime().getFullYear());
  // Stored separately, so that the user can select another year even if the certificates fail to load.
  const [years, setYears] = useState<readonly FieldOption[]>();
  const loadYears = async () => {
    const response = await GET(GET_DEFAULT_COM);
    setYears((current) => response.result?.data_years ?? current);
    return response;
  };
  const {choice, result, isLoading, isChanging, hasFailed, message, choose, load} = useLoadByChoice(
    async (year: Year) => {
      const [yearsResponse, certificates] = await Promise.all([loadYears(), fetchCertificates(year)]);
      return joinResponses([yearsResponse, certificates], certificates.result);
    },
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
      <Pending isPending={isFaded} isFilling>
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
});

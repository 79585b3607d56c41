/*
 * Combines three independent loads on one page: the all-time totals, the years to choose from, and
 * the sales of the chosen year. Nothing is requested for a year until the user picks one. Its own
 * and team figures then arrive together, so switching between them is a matter of local state,
 * while another year or filter starts a new load.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {HeadLineSale} from '@/components/headers/headLines';
import {Form} from '@/components/inputs/Form';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useLoadByChoice} from '@/components/screen/useLoadByChoice';
import {form_sales, form_sales_kvx, sale_month} from '@/constants/sales/salesReport';
import {animationSlide} from '@/core/lib/animationSlide';
import {moneyText} from '@/core/lib/text/formats';
import {GET_DEFAULT_COM, REPORT_GET_SALES, REPORT_GET_SALES_TEAM, REPORT_GET_SALES_YEAR} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {YearSalesRequest} from '@/core/records/salesReport';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {form_sales_year} from '@/forms/jobs/smallForms';
import {AmountCard} from './AmountCard';
import {amountsByMonth, combineYearSalesResponses, pickTotalAmounts} from './salesFigures';
import {YearPicker} from './YearPicker';

/**
 * This and `TEAM` are values of the `type_sale` field, so they must match the options of that
 * field in `form_sales_year`.
 */
const OWN = 'ยอดตัวเอง';
const TEAM = 'ยอดทีม';

async function fetchYearSales(choice: YearSalesRequest) {
  const responses = await Promise.all([POST(REPORT_GET_SALES_YEAR, choice), POST(REPORT_GET_SALES_TEAM, choice)]);
  // Called before the figures are returned, and so before the render that shows them.
  animationSlide();
  return combineYearSalesResponses(...responses);
}

/** The sales of the user and their team: the all-time totals, and the months of a selected year. */
const ReportSale = () => {
  const {isKVX} = sessionStore;
  const totals = useLoad(() => GET(REPORT_GET_SALES));
  const years = useLoad(() => GET(GET_DEFAULT_COM));
  const {choice, result, choose, ...sales} = useLoadByChoice(fetchYearSales);
  // The `choice` for which the team's sales are shown. Another year or filter shows the user's own sales again.
  const [teamChoice, setTeamChoice] = useState<YearSalesRequest>();
  // Compares the objects themselves, not their contents. Each new selection passes a new object to
  // `choose`, so the team's view ends without a separate reset.
  const isTeam = !!choice && teamChoice === choice;
  const figures = isTeam ? result?.team : result?.own;
  // The `result` here belongs to each load and hides the yearly one above. A load counts as failed
  // if it has no result and has either reported a failure or stopped loading. One that still has a
  // result is left out, so retrying repeats just the loads that are needed.
  const failedLoads = [totals, years].filter(({result, isLoading, hasFailed}) => !result && (hasFailed || !isLoading));

  // Switching between own and team sales sends no request. A change of another field is taken as
  // the new filter and keeps the year; before a year is chosen it does nothing.
  const onChangeText = (ref: string, value: unknown) => {
    animationSlide();
    if (ref === 'type_sale') setTeamChoice(value === TEAM ? choice : undefined);
    else if (choice) void choose({...choice, filter: String(value)});
  };

  // When a year is picked, the order of the spread matters: the default filter applies to the
  // first pick, a filter chosen earlier replaces it, and the new year comes last. With `ตรอ`
  // selected, going from 2024 to 2023 keeps `ตรอ`. The card with the months is absent until a year
  // starts loading.
  return (
    <ContentScrollView contentContainerStyle={styles.page}>
      {failedLoads.length > 0 && <LoadNotice onRetry={() => Promise.all(failedLoads.map(({load}) => load()))} />}
      <AmountCard
        rows={isKVX ? form_sales_kvx : form_sales}
        amounts={totals.result && pickTotalAmounts(totals.result)}
        isPending={totals.isLoading}
      />
      <CardForm>
        <HeadLineSale
          title="ยอดรวมรายปี"
          total={figures && !sales.isLoading ? moneyText(figures.totalAll) : 0}
          unit=" บาท"
        />
        <YearPicker
          year={choice?.year}
          years={years.result?.data_years}
          isLoading={years.isLoading}
          message={years.message}
          onChoose={(year) => choose({filter: 'ยอดขาย', ...choice, year})}
        />
        {!!choice &&
          !isKVX &&
          form_sales_year.map((field) => (
            <Form
              key={field.id}
              item={field}
              value={{filter: choice.filter, type_sale: isTeam ? TEAM : OWN}}
              onChangeText={onChangeText}
            />
          ))}
        {sales.hasFailed && <LoadNotice onRetry={sales.load} message={sales.message} style={styles.notice} />}
      </CardForm>
      {(sales.isLoading || !!figures) && (
        <AmountCard rows={sale_month} amounts={figures && amountsByMonth(figures)} isPending={sales.isLoading} />
      )}
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(ReportSale);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  notice: {marginTop: normalize(12)},
});

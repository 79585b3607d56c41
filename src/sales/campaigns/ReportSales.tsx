/*
 * Shows a month's sales figures and bonus below a picker of months and years. Two loads run in
 * sequence: the available periods come first, and their success triggers the request for the
 * selected month. Later picks go straight to `month.choose`. Each load has its own error display,
 * and figures that were already loaded stay visible, under their own month, when a later request
 * fails.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Pending} from '@/components/display/Pending';
import {HeadLine} from '@/components/headers/HeadLine';
import {PADDING} from '@/components/layout';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useLoadByChoice} from '@/components/screen/useLoadByChoice';
import {currentTime} from '@/core/clock';
import {currentMonthAndYear, type MonthPeriod, periodFilter} from '@/core/lib/dates/monthPeriod';
import {GET_REPORT_SALES, GET_YEAR} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {MonthPicker} from '@/forms/jobs/MonthPicker';
import {Text} from '@/platform/Text';
import {useLowerInset} from '@/platform/useLowerInset';
import {asOfText, filterBonusPeriods} from './bonus';
import {MonthFigures} from './MonthFigures';

/**
 * Sends the period as year and month, such as '2024-03' for March 2024.
 */
const fetchMonth = (period: MonthPeriod) => POST(GET_REPORT_SALES, {date_filter: periodFilter(period)});

/** The bonus for selling more motor insurance in a month than in the same month of the previous year. */
const ReportSales = () => {
  // The state keeps the time at which the screen was opened, so the default month and the date in
  // the footer stay the same across renders.
  const [openedAt] = useState(currentTime);
  const lowerInset = useLowerInset();
  const month = useLoadByChoice(fetchMonth);
  const {result} = month;
  // Until a month has been chosen, the one in which the screen was opened is selected. It isn't
  // checked against the bonus periods: in March, the figures of March are requested although the
  // picker offers only August to December.
  const selectedPeriod = month.choice ?? currentMonthAndYear(openedAt);
  // Choosing the period here is what starts the first request for figures. If the periods fail to
  // load, no figures are requested until a retry succeeds.
  const periods = useLoad(() => GET(GET_YEAR), {onLoaded: () => void month.choose(selectedPeriod)});

  const renderReport = () => {
    // This check comes first because no month has been requested without the periods. During a
    // retry it is skipped, so that the pending state is shown instead of the error.
    if (periods.hasFailed && !periods.isLoading)
      return <LoadFailed onRetry={periods.load} hint={`ไม่สามารถโหลดเดือนและปีได้\n${periods.message}`} />;
    // The error replaces the report only when there are no earlier figures to keep. Otherwise a
    // notice appears above them.
    if (month.hasFailed && !month.isLoading && !result) return <LoadFailed onRetry={month.load} hint={month.message} />;
    // `shownChoice` is the month that the figures belong to, which can differ from the selected
    // one. If September fails after March has loaded, the figures are still labelled March.
    return (
      <>
        {month.hasFailed && !!result && (
          <LoadNotice onRetry={month.load} message={month.message} style={styles.notice} />
        )}
        <Pending isPending={periods.isLoading || month.isLoading}>
          <MonthFigures period={month.shownChoice ?? selectedPeriod} figures={result} />
        </Pending>
        {!!result && <Text style={styles.foot}>{asOfText(openedAt)}</Text>}
      </>
    );
  };

  // The band precedes the scroll view so that it lies behind it. The lower inset is added to the
  // padding to keep the last line clear of the bottom edge of the screen.
  return (
    <View style={styles.screen}>
      <View style={styles.band} />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.sheet}
        contentContainerStyle={[styles.page, {paddingBottom: normalize(24) + lowerInset}]}
      >
        <HeadLine title="ประกันรถ" />
        <MonthPicker
          period={selectedPeriod}
          choices={periods.result && filterBonusPeriods(periods.result)}
          onSelect={month.choose}
        />
        {renderReport()}
      </ScrollView>
    </View>
  );
};

export default screenWrapper()(ReportSales);

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.bg},
  // The red background behind the page's rounded corners.
  band: {position: 'absolute', top: 0, width: '100%', height: '10%', backgroundColor: '#EA2E35'},
  sheet: {
    borderTopLeftRadius: normalize(30),
    borderTopRightRadius: normalize(30),
    backgroundColor: color.bg,
  },
  page: {padding: PADDING, paddingTop: normalize(24)},
  notice: {marginBottom: normalize(14)},
  foot: {...fontStyle.Regular14, marginTop: normalize(16), color: color.gray, textAlign: 'center'},
});

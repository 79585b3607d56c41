/*
 * Shows how far a month's renewals have come, as a ring with a figure inside it and a card with
 * three categories. The selected period is turned into `date_filter`, which goes into the request,
 * marks what the loaded data is about, and is passed to the `SelfExp` screen when a category is
 * pressed, so that the list there covers the same month. The choices for the month picker are
 * fetched before the first summary and then kept in state.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ButtonChangeExp} from '@/components/buttons/ButtonRank';
import {Blank} from '@/components/display/Blank';
import {HeadLine} from '@/components/headers/HeadLine';
import {ContentScrollView} from '@/components/layout';
import {LoadFailed} from '@/components/lists/LoadFailed';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {currentMonthAndYear, type PeriodChoices, periodFilter} from '@/core/lib/dates/monthPeriod';
import {route} from '@/core/navigation/navigate';
import {GET_REPORT_EXP, GET_YEAR} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {RenewalSummary} from '@/core/records/renewal';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle, fontType, size} from '@/core/theme/fonts';
import {MonthPicker} from '@/forms/jobs/MonthPicker';
import {Spinner} from '@/platform/Spinner';
import {Text} from '@/platform/Text';
import {ProgressRing} from './ProgressRing';
import {ReportListExp} from './ReportListExp';
import {renewedPercent} from './renewedPercent';

/** Filter for the user's own renewals, without those of their team. */
const FILTER = 'ตัวเอง';

/**
 * `switchLabel` describes the view that the button leads to, not the current one: in `percentage`
 * mode it offers the number of policies.
 */
const modes = {
  percentage: {colors: ['#FF9898', '#F14D51'], switchLabel: 'ดูสัดส่วนรายการ'},
  count: {colors: ['#58B9BB', '#79E29B'], switchLabel: 'ดูสัดส่วนเปอร์เซ็น'},
} as const;

/** The report on how many of the policies that expire in a month have been renewed. */
const ReportNoti = () => {
  const [period, setPeriod] = useState(() => currentMonthAndYear());
  // Stays undefined until the server has sent the choices, which also tells the loader below
  // whether it must still request them.
  const [choices, setChoices] = useState<PeriodChoices>();
  const [mode, setMode] = useState<keyof typeof modes>('percentage');
  const date_filter = periodFilter(period);

  const {result, load, isLoading, hasFailed, message} = useLoad(
    async () => {
      // Later loads skip this request, so selecting another month sends just the one for the
      // summary.
      if (!choices) {
        const response = await GET(GET_YEAR);
        // Drops any result of the refused request, as `figures` would otherwise read it as a
        // summary. The other fields are kept, including the message for the user.
        if (!response.success) return {...response, result: undefined};
        // Stored before the summary is requested, so that the user can select another month even
        // if the summary fails to load.
        setChoices(response.result);
      }
      return POST(GET_REPORT_EXP, {filter: FILTER, date_filter});
    },
    // Reloads on focus, as a policy may have been renewed or deleted on another screen.
    {subject: date_filter, reloadOnFocus: true},
  );
  const figures = result as RenewalSummary | undefined;
  // Spreading `undefined` gives an empty object, so this also works before the summary has loaded.
  // The percentage stays unrounded for the ring and is rounded in the text: 33.4 fills 0.334 of
  // the ring and reads 33%.
  const percent = renewedPercent({...figures});

  // A failure takes over the page if there are no figures to show. If there are, they stay on
  // screen below a notice. During the first load, the ring holds a spinner and the card shows
  // dashes.
  return (
    <ContentScrollView>
      <HeadLine title="สัดส่วนงานต่ออายุ" />
      <MonthPicker period={period} choices={choices} onSelect={setPeriod} />
      {!figures && !isLoading ? (
        <LoadFailed onRetry={load} hint={message} />
      ) : (
        <>
          {hasFailed && <LoadNotice onRetry={load} style={styles.notice} />}
          <ProgressRing fraction={percent / 100} colors={modes[mode].colors}>
            {figures ? (
              <>
                <Text style={styles.share}>
                  {mode === 'percentage' ? `${Math.round(percent)}%` : figures.total_success}
                </Text>
                <Text style={styles.caption}>ต่อแล้ว</Text>
              </>
            ) : (
              <Spinner size="large" color={color.red_main} aria-label="กำลังโหลด" />
            )}
          </ProgressRing>
          <View style={styles.mode}>
            <ButtonChangeExp
              title={modes[mode].switchLabel}
              onPress={() => setMode(mode === 'percentage' ? 'count' : 'percentage')}
            />
          </View>
          <ReportListExp data={figures} onPress={(type) => route('SelfExp', {filter: FILTER, date_filter, type})} />
        </>
      )}
      <Blank />
    </ContentScrollView>
  );
};

export default screenWrapper()(ReportNoti);

const styles = StyleSheet.create({
  notice: {marginBottom: normalize(14)},
  mode: {alignItems: 'center', marginVertical: normalize(10)},
  share: {fontFamily: fontType.bold, fontSize: size.s45, color: color.black},
  caption: {...fontStyle.Medium20, color: color.gray},
});

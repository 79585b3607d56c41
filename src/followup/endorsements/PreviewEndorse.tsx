/*
 * Loads an endorsement together with whether the insurer was reminded today, and shows both on one
 * screen. The screen loads again when it regains focus. A reminder goes through `useSendReminder`,
 * which gets callbacks for sending it, for asking the server whether it arrived, and for updating
 * the loaded result. The received files and the reminder button exclude each other.
 */
import {StyleSheet, View} from 'react-native';
import {CardInsurerFiles} from '@/components/cards/CardInsurerFiles';
import {Blank} from '@/components/display/Blank';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {TextStatus} from '@/components/display/TextStatus';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {useSendReminder} from '@/components/screen/useSendReminder';
import {isSet} from '@/core/forms/given';
import {getParams} from '@/core/navigation/navigate';
import {FOLLOW_ENDORSE, GET_ENDORSE, GET_TODAY_ENDORSE} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorDetailEndorse} from '@/dialogs/cards/followup/AccorDetailFollow';
import {ChaseFoot} from '@/followup/reports/ChaseFoot';
import {Text} from '@/platform/Text';

/** Resolves to whether the insurer has already been reminded of the endorsement today. */
const fetchIsChased = async (quo_num: string) => isSet((await GET(GET_TODAY_ENDORSE(quo_num))).result?.todayClick);

/**
 * Runs both requests at the same time. Only a failure of the endorsement request makes the whole
 * load fail.
 */
async function loadEndorsement(quo_num: string) {
  const [{result, ...response}, isChased] = await Promise.all([
    GET(GET_ENDORSE(quo_num)),
    // If this request fails, the user can still try to send a reminder: the server decides whether to accept it.
    fetchIsChased(quo_num).catch(() => false),
  ]);
  // Takes the first entry only. A missing or empty list gives an `entry` of `undefined`, which the
  // screen shows as "no report" and not as an error. The other fields of the response are passed
  // on unchanged.
  return {...response, result: {entry: result?.item_endorse?.[0], isChased}};
}

/**
 * An endorsement and the insurer's response to it. Until the insurer has sent files, the user can send one reminder a
 * day.
 */
const PreviewEndorse = (props: ScreenProps) => {
  const {quo_num} = getParams<'PreviewEndorse'>(props).item;
  const {result, load, change, ...state} = useLoad(() => loadEndorsement(quo_num), {reloadOnFocus: true});
  const chase = useSendReminder();
  const chaseEndorsement = useBusy(() =>
    chase({
      key: quo_num,
      send: () => GET(FOLLOW_ENDORSE(quo_num)),
      // Covers a reminder that reached the server although its response was lost, so that pressing
      // again doesn't send a second one.
      hasArrived: () => fetchIsChased(quo_num),
      // Disables the button at once, without another request. The next load replaces this value
      // with the server's answer.
      onChased: () => change((before) => ({...before, isChased: true})),
      successMessage: 'ตามสลักหลังสำเร็จ',
    }),
  );

  // Covers the first load, its failure and an empty result. Once there is an entry, a failed
  // reload only adds a notice above it.
  if (!result?.entry)
    return (
      <ContentScrollView>
        <LoadState {...state} onRetry={load}>
          <EmptyComponent label="ไม่มีรายงานสลักหลัง" marginTop={60} />
        </LoadState>
      </ContentScrollView>
    );

  const {entry, isChased} = result;
  // The server can send `null` for the files. That counts as no files, so the reminder button
  // stays available.
  const files = entry.files ?? [];
  return (
    <View style={styles.screen}>
      <ContentScrollView>
        {state.hasFailed && <LoadNotice message={state.message} onRetry={load} style={styles.notice} />}
        <AccorDetailEndorse item={entry} value={[]} />
        <CardForm index={1}>
          <HeadLine title="ข้อความแจ้งสลักหลัง" right={<TextStatus status={entry.status} style={styles.status} />} />
          <Text style={styles.message}>{entry.reply_reject_back}</Text>
        </CardForm>
        {files.length > 0 && (
          <View style={styles.files}>
            <CardInsurerFiles files={files} />
          </View>
        )}
        <Blank />
      </ContentScrollView>
      {files.length === 0 && (
        <ChaseFoot
          title="กดตามสลักหลัง"
          chase={chaseEndorsement}
          disabled={isChased}
          hint={isChased && 'วันนี้ตามสลักหลังแล้ว กดได้อีกครั้งในวันพรุ่งนี้'}
        />
      )}
    </View>
  );
};

export default screenWrapper()(PreviewEndorse);

const styles = StyleSheet.create({
  screen: {flex: 1},
  notice: {marginBottom: normalize(12)},
  status: fontStyle.Bold16,
  message: {...fontStyle.Regular20, marginTop: normalize(10), color: color.gray},
  files: {marginTop: normalize(12)},
});

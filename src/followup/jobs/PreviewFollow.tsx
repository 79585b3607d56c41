import {useRef} from 'react';
import type {TextInputInstance} from 'react-native';
import {StyleSheet, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {CardInsurerFiles} from '@/components/cards/CardInsurerFiles';
import {Blank} from '@/components/display/Blank';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {Form} from '@/components/inputs/Form';
import {CardForm, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {getParams} from '@/core/navigation/navigate';
import {GET_ENDORSE_LOG, SAVE_ENDORSE} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {newSending, type Sending, sendOnce} from '@/core/net/sendOnce';
import {withListResult} from '@/core/net/withListResult';
import type {EndorseEntry, SentEndorsement} from '@/core/records/followup';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorDetailFollow} from '@/dialogs/cards/followup/AccorDetailFollow';
import {type JobForm, useJobForm} from '@/forms/fields/useJobForm';
import {text_detail} from '@/forms/jobs/job';
import {Text} from '@/platform/Text';

/**
 * The documents of a stage in a job's timeline. For a copy of the policy or of the compulsory cover, the user can also
 * request an endorsement.
 */
const PreviewFollow = (props: ScreenProps) => {
  const {data, state, press} = getParams<'PreviewFollow'>(props);
  const files = data.filter((file) => !!file) as string[];
  const isCopy = press.press === 'copy_insurance' || press.press === 'copy_prb';
  return (
    <KeyboardComponent>
      <ContentScrollView>
        <AccorDetailFollow item={state} value={[]} />
        {files.length > 0 && (
          <View style={styles.next}>
            <CardInsurerFiles files={files} shared />
          </View>
        )}
        {isCopy && <EndorseRequest quo_num={state.quo_num} screen={props} />}
        <Blank />
      </ContentScrollView>
    </KeyboardComponent>
  );
};

interface EndorseRequestProps {
  quo_num: string;
  screen: ScreenProps;
}

const fetchLog = (quo_num: string) => withListResult(GET(GET_ENDORSE_LOG(quo_num)));

/** Shown if the job already has a different endorsement request, as a job accepts only one. */
const OTHER_ENDORSEMENT = 'งานนี้แจ้งสลักหลังเรื่องอื่นไปแล้ว ระบบจึงไม่ได้บันทึกเรื่องนี้ กรุณาติดต่อเจ้าหน้าที่คูฟ';
const ALREADY_REQUESTED = 'งานนี้แจ้งสลักหลังแล้ว\nหากต้องแก้ไขเรื่องอื่น กรุณาติดต่อเจ้าหน้าที่คูฟ';
const includesRequest = (log: readonly EndorseEntry[], text: string) =>
  log.some(({reply_reject_back}) => reply_reject_back?.trim() === text.trim());

/**
 * Sends an endorsement request, and resolves to the requests that the server has stored for the job. The new one may be
 * missing, as each job accepts only one.
 */
async function sendEndorsement(sending: Sending, entry: SentEndorsement) {
  const upload = async () => ({...(await POST(SAVE_ENDORSE, entry)), result: [entry]});
  const findLog = async () => {
    const {result} = await fetchLog(entry.quo_num);
    return result?.length > 0 && result;
  };
  const response = await sendOnce(sending, upload, findLog);
  return {...response, result: response.result ?? [entry]};
}

/** Loads a job's endorsement requests. `send` submits the request that the user has entered in the form. */
function useEndorsementRequest(quo_num: string, form: JobForm<{reply_reject_back: string}>, screen: ScreenProps) {
  const {result: log, change, ...loading} = useLoad(() => fetchLog(quo_num));
  const request = useRequest(screen);
  const sending = useRef(newSending()).current;

  const send = () => {
    const {reply_reject_back} = form.values;
    const storeLog = (saved: EndorseEntry[]) => {
      change(() => saved);
      if (includesRequest(saved, reply_reject_back)) form.markSavedAs(form.getLatest());
    };
    const showResult = (saved: EndorseEntry[]) => {
      // The server has stored a different request. Either another device was first, or the user edited the text after
      // an upload whose response never arrived.
      if (!includesRequest(saved, reply_reject_back))
        return screen.openFlashMessage({type: 'warn', header: OTHER_ENDORSEMENT});
      form.set({reply_reject_back: ''});
      screen.openFlashMessage({type: 'success', header: 'แจ้งสลักหลังสำเร็จ'});
    };
    return request(() => sendEndorsement(sending, {quo_num, reply_reject_back}), showResult, {onAccepted: storeLog});
  };
  return {...loading, log, isRequested: !!log?.length, send};
}

/** A form to request an endorsement. Each job accepts only one request. */
function EndorseRequest({quo_num, screen}: EndorseRequestProps) {
  const form = useJobForm('endorsement', quo_num, () => ({reply_reject_back: ''}), {keepsFormatting: true});
  const {log, isRequested, isLoading, hasFailed, load, send} = useEndorsementRequest(quo_num, form, screen);
  const input = useRef<TextInputInstance>(null);
  const text = form.values.reply_reject_back.trim();
  const isOtherRequest = !!log?.length && !!text && !includesRequest(log, text);

  return (
    <>
      <CardForm index={1}>
        <HeadLine title="ข้อมูลแจ้งสลักหลัง" />
        {text_detail.map((field) => (
          <Form
            key={field.ref}
            item={{
              ...field,
              inputProp: {
                ...field.inputProp,
                editable: !isRequested,
                placeholder: isRequested ? '' : field.placeholder,
              },
            }}
            value={form.values}
            onChangeText={form.field.onChangeText}
            getRef={(instance) => {
              input.current = instance;
            }}
          />
        ))}
        {isRequested && (
          <Text style={styles.requestedHint}>{isOtherRequest ? OTHER_ENDORSEMENT : ALREADY_REQUESTED}</Text>
        )}
        {hasFailed && <LoadNotice onRetry={load} />}
      </CardForm>
      <ButtonMain
        title="แจ้งสลักหลัง"
        isLoading={isLoading}
        disabled={!log || isRequested}
        touchStyle={styles.next}
        onPress={() => (text ? send() : input.current?.focus())}
      />
    </>
  );
}

export default screenWrapper()(PreviewFollow);

const styles = StyleSheet.create({
  requestedHint: {...fontStyle.Medium16, marginTop: normalize(6), color: color.gray},
  next: {marginTop: normalize(12)},
});

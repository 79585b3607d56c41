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
import {newSending, sendOnce} from '@/core/net/sendOnce';
import {withListResult} from '@/core/net/withListResult';
import type {EndorseEntry} from '@/core/records/followup';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorDetailFollow} from '@/dialogs/cards/followup/AccorDetailFollow';
import {useJobForm} from '@/forms/fields/useJobForm';
import {text_detail} from '@/forms/jobs/job';
import {Text} from '@/platform/Text';

/**
 * The documents of a timeline stage that a job has reached. At the stages of the policy copy and the compulsory cover
 * copy, the user can also request an endorsement.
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

/** A form to request an endorsement. Each job accepts only one request. */
function EndorseRequest({quo_num, screen}: EndorseRequestProps) {
  const {result: log, change, isLoading, hasFailed, load} = useLoad(() => fetchLog(quo_num));
  const begin = () => ({reply_reject_back: ''});
  const {
    values,
    field: typing,
    set,
    getLatest,
    markSavedAs,
  } = useJobForm('endorsement', quo_num, begin, {keepsFormatting: true});
  const {reply_reject_back} = values;
  const box = useRef<TextInputInstance>(null);
  const request = useRequest(screen);
  const sending = useRef(newSending()).current;
  const isRequested = !!log?.length;
  const isOtherRequest = isRequested && !!reply_reject_back.trim() && !includesRequest(log, reply_reject_back);

  const send = () => {
    if (!reply_reject_back.trim()) return box.current?.focus();
    const entry = {quo_num, reply_reject_back};
    // What the server holds afterwards: this request or an earlier one, as a job accepts only one.
    let log: EndorseEntry[] = [entry];
    const hasArrived = async () => {
      const {result} = await fetchLog(quo_num);
      if (result?.length) log = result;
      return result?.length > 0;
    };
    const submit = async () => {
      const response = await sendOnce(sending, () => POST(SAVE_ENDORSE, entry), hasArrived);
      return {...response, result: log};
    };
    const store = (entries: EndorseEntry[]) => {
      change(() => entries);
      if (includesRequest(entries, reply_reject_back)) markSavedAs(getLatest());
    };
    const showResult = (entries: EndorseEntry[]) => {
      // Another device was first, or the user edited the text after an upload whose response never arrived.
      if (!includesRequest(entries, reply_reject_back))
        return screen.openFlashMessage({type: 'warn', header: OTHER_ENDORSEMENT});
      set({reply_reject_back: ''});
      screen.openFlashMessage({type: 'success', header: 'แจ้งสลักหลังสำเร็จ'});
    };
    return request(submit, showResult, {onAccepted: store});
  };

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
            value={values}
            onChangeText={typing.onChangeText}
            getRef={(input) => {
              box.current = input;
            }}
          />
        ))}
        {isRequested && <Text style={styles.asked}>{isOtherRequest ? OTHER_ENDORSEMENT : ALREADY_REQUESTED}</Text>}
        {hasFailed && <LoadNotice onRetry={load} />}
      </CardForm>
      <ButtonMain
        title="แจ้งสลักหลัง"
        isLoading={isLoading}
        disabled={!log || isRequested}
        touchStyle={styles.next}
        onPress={send}
      />
    </>
  );
}

export default screenWrapper()(PreviewFollow);

const styles = StyleSheet.create({
  asked: {...fontStyle.Medium16, marginTop: normalize(6), color: color.gray},
  next: {marginTop: normalize(12)},
});

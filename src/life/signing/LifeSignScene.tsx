import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadType} from '@/components/headers/HeadLine';
import {CardForm, ContentPinkLight, ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {isSet} from '@/core/forms/given';
import {objToformData} from '@/core/lib/files';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {lifeHeaders, nextLifeStep} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import {GET_LIFE_APPLICANT, SAVE_SIGN_APPLICANT, SIGN_APPLICANT, UPDATE_SIGN_METHOD} from '@/core/net/endpoints';
import {POST, UPLOAD} from '@/core/net/request';
import type {SignMethod} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {Mark, ResponseEnvelope} from '@/core/types/records';
import type {SignatureFile} from '@/dialogs/modals/signature/SignatureBox';
import {FormFields} from '@/forms/fields/FormFields';
import {useJobForm} from '@/forms/fields/useJobForm';
import {Life_sign} from '@/forms/life/lifeSign';
import {Text} from '@/platform/Text';
import {ApplicationPaper} from './ApplicationPaper';
import {CardSelectSign} from './CardSelectSign';
import {CardSign} from './CardSign';
import {canConfirm, isAwaited, needsPlace, partOf, signingPlace} from './signingRules';
import {useSignLink} from './useSignLink';

const AWAITED = 'กำลังรอดำเนินการออนไลน์..';

/** The signatures on a life application, on this device, on paper or by a link; then it is paid for. */
const LifeSignScene = (props: ScreenProps) => {
  const {quo_num} = getParams<'LifeSignScene'>(props).item;
  const {openLoading, openFlashMessage} = props;
  const isAgent = sessionStore.card_ins_type_life === 'A';
  const form = useJobForm('signing', quo_num, () => ({location: ''}), {keepsFormatting: true});
  const signing = useLoad(() => POST(GET_LIFE_APPLICANT, {quo_num}), {
    onLoaded(record) {
      // What is being typed stays.
      if (!form.getLatest().location) form.set({location: signingPlace(record)});
    },
  });
  const {result: record, load, change} = signing;
  const place = form.values.location.trim();
  const [agreed, setAgreed] = useState(false);
  /** The signatures stand on the printed document; also there the place belongs to them. */
  const isOnPaper = agreed && place !== '';
  /** Tells the document of this visit, and of each signature made here, from those before. */
  const [version, setVersion] = useState(Date.now);
  const isSaved = useRef(false);
  const share = useSignLink(props, quo_num);
  const request = useRequest(props);
  const succeed = (header: string) => openFlashMessage({type: 'success', header});

  usePaymentSocket(load, {
    onSignSuccess(event) {
      if (event?.quo_num !== quo_num) return;
      succeed('ดำเนินการออนไลน์เรียบร้อย');
      void load();
    },
  });

  const send = async (ask: () => Promise<ResponseEnvelope<unknown>>, take: () => void) => {
    const isTaken = await request(ask, () => {
      take();
      return load();
    });
    // It may have arrived although its answer was lost.
    if (!isTaken) void load();
    return isTaken;
  };

  const choose = useBusy((sign_method: SignMethod) =>
    send(
      () => POST(UPDATE_SIGN_METHOD, {quo_num, sign_method}),
      () => change((before) => ({...before, sign_method})),
    ),
  );

  const sign = async (signer: string, signature: SignatureFile | '') => {
    const {location} = form.getLatest();
    const isTaken = await send(
      () => UPLOAD(SIGN_APPLICANT, objToformData({quo_num, location, [partOf(signer)]: signature})),
      () => {
        form.markSavedAs({location});
        succeed('ลงลายมือชื่อสำเร็จ');
      },
    );
    if (isTaken) setVersion((before) => before + 1);
    return isTaken;
  };

  const confirm = useBusy(async () => {
    if (!isSet(record?.is_sign) && !isOnPaper) {
      openFlashMessage({type: 'warn', header: 'ลายมือชื่อยังไม่ครบ กรุณาตรวจสอบอีกครั้ง'});
      return load();
    }
    if (!isSaved.current) {
      if (isOnPaper) await sign('beneficiary', '');
      const take = () => {
        isSaved.current = true;
        form.markSent();
        succeed('ส่งข้อมูลสำเร็จ');
      };
      if (!(await request(() => POST(SAVE_SIGN_APPLICANT, {quo_num}), take))) return;
    }
    const next = nextLifeStep('LifeSignScene', {}, sessionStore);
    await request(
      () => getLifeInformation(quo_num),
      (item) => route(next, {item, flow: 'LIFE', header: lifeHeaders[next], backTo: 'Home'}),
    );
  });

  if (!record)
    return (
      <ContentScrollView>
        <LoadState {...signing} onRetry={load} />
      </ContentScrollView>
    );
  const {applicant, sign_method, require_payer, is_main_sign, is_payer_sign, is_agent_sign} = record;
  const notice = signing.hasFailed && <LoadNotice message={signing.message} onRetry={load} />;
  if (!sign_method)
    return (
      <ContentScrollView contentContainerStyle={styles.choice}>
        {notice}
        <CardSelectSign onSelect={choose.run} />
      </ContentScrollView>
    );

  const asksPlace = needsPlace(record, isAgent);
  const mark = (signature: Mark) => (isSet(signature) && !isOnPaper ? '-' : '');
  // The document keeps its address when it changes, and the viewer keeps documents by their addresses.
  const document = `${applicant}#${[is_main_sign, is_payer_sign, is_agent_sign, version].map(Number).join('-')}`;
  return (
    <KeyboardComponent>
      <ContentScrollView contentContainerStyle={styles.page}>
        {notice}
        <ApplicationPaper source={document} />
        <CardForm viewStyle={styles.signing}>
          <HeadType title="ลงนามผู้เอาประกัน" />
          {asksPlace && <FormFields form={Life_sign} screen={form} />}
          {(!asksPlace || place !== '') && (
            <CardSign
              agent={isAgent}
              payer={isSet(require_payer)}
              sign_agent={mark(is_agent_sign)}
              sign_beneficiary={mark(is_main_sign)}
              sign_payer={mark(is_payer_sign)}
              sign_method={sign_method}
              alt_sign={isOnPaper}
              setSign={sign}
              openLoading={openLoading}
              onShare={share}
              onSetAltSign={setAgreed}
            />
          )}
          {isAwaited(record) && (
            <ContentPinkLight>
              <Text style={styles.waiting}>{AWAITED}</Text>
            </ContentPinkLight>
          )}
        </CardForm>
        <FormButton
          title="ยืนยัน"
          whyNot={!canConfirm(record, isOnPaper) && (isAwaited(record) ? AWAITED : 'กรุณาลงลายมือชื่อให้ครบถ้วน')}
          onNext={confirm.run}
        />
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(LifeSignScene);

const styles = StyleSheet.create({
  choice: {flexGrow: 1, alignSelf: 'center', justifyContent: 'center', width: '80%'},
  page: {gap: normalize(12)},
  signing: {gap: normalize(12)},
  waiting: {...fontStyle.Medium16, color: color.red_main, textAlign: 'center'},
});

/*
 * Takes a life insurance application from choosing a signing method, through signing, to
 * confirmation. `useSigning` supplies the server's record and the form with the place of signing;
 * what is shown follows from these two and one local flag for signing on paper. A chosen method or
 * a signature goes to the server through `useSigning`, whose reload of the record then updates the
 * scene. Without a record there is just the load state, and without a `sign_method` just the
 * choice of methods.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {ContentScrollView} from '@/components/layout';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {ApplicationDocument} from './ApplicationDocument';
import {CardSelectSign} from './CardSelectSign';
import {SigningCard} from './SigningCard';
import {documentUrl, missingPlaceMessage, missingSignatureMessage} from './signingRules';
import {useConfirmApplication} from './useConfirmApplication';
import {useSigning} from './useSigning';
import {useSignLink} from './useSignLink';

/** The screen for signing a life insurance application: on this device, on paper, or on the customers' own devices. */
const LifeSignScene = (props: ScreenProps) => {
  const {quo_num} = getParams<'LifeSignScene'>(props).item;
  const state = useSigning(props, quo_num);
  const {signing, record, form, version, selectMethod, sign} = state;
  const [hasAgreedToPaper, setAgreedToPaper] = useState(false);
  const isAgent = sessionStore.card_ins_type_life === 'A';
  // While a required place of signing is missing, nobody can sign, not even on paper.
  const missingPlace = record && missingPlaceMessage(record, isAgent, form.values);
  // Derived on each render, so emptying a required place suspends paper signing without forgetting
  // the agreement: once the place is filled in again, `hasAgreedToPaper` still holds and this
  // turns true.
  const isOnPaper = hasAgreedToPaper && !missingPlace;
  // These hooks have to stay above the early returns, as React needs the same hooks in the same
  // order on each render. `record` can therefore still be absent when they run.
  const confirm = useConfirmApplication({...state, quo_num, isOnPaper});
  const shareLink = useSignLink(props, quo_num);

  if (!record)
    return (
      <ContentScrollView>
        <LoadState {...signing} onRetry={signing.load} />
      </ContentScrollView>
    );

  const notice = signing.hasFailed && <LoadNotice message={signing.message} onRetry={signing.load} />;
  if (!record.sign_method)
    return (
      <ContentScrollView contentContainerStyle={styles.methods}>
        {notice}
        <CardSelectSign onSelect={selectMethod} />
      </ContentScrollView>
    );

  // Uses the derived `isOnPaper`, not the bare agreement. An unsigned application agreed on paper
  // but without its place thus still counts as unsigned, and the button stays disabled.
  const missingSignature = missingSignatureMessage(record, isOnPaper);
  // Asks for the place first, as users can only sign once it is entered. Signed applications don't need it.
  const missingMessage = missingSignature && (missingPlace ?? missingSignature);
  return (
    <KeyboardComponent>
      <ContentScrollView contentContainerStyle={styles.page}>
        {notice}
        <ApplicationDocument source={documentUrl(record, version)} />
        <SigningCard
          record={record}
          method={record.sign_method}
          form={form}
          isAgent={isAgent}
          canSign={!missingPlace}
          isOnPaper={isOnPaper}
          setSign={sign}
          openLoading={props.openLoading}
          onShare={shareLink}
          onSetAltSign={setAgreedToPaper}
        />
        <FormButton title="ยืนยัน" disabledReason={missingMessage} onNext={confirm} />
      </ContentScrollView>
    </KeyboardComponent>
  );
};

export default screenWrapper()(LifeSignScene);

const styles = StyleSheet.create({
  methods: {flexGrow: 1, alignSelf: 'center', justifyContent: 'center', width: '80%'},
  page: {gap: normalize(12)},
});

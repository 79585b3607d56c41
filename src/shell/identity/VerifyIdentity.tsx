/*
 * Collects the user's personal data, sends it for the identity check and then swaps the form for a
 * confirmation. `VerifyIdentity` holds just the flag that decides which of the two is drawn, and
 * `IdentityForm` holds the answers and makes the requests. The form starts with answers from the
 * profile, loads the list of titles when it mounts, and calls `onSent` after the data has been
 * accepted. The fields and the conversion of answers to a request body come from `identity.ts`.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {ImageComponent} from '@/components/display/ImageComponent';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {barStyles, useBarSize} from '@/components/headers/barStyles';
import {TitleBar} from '@/components/headers/TitleBar';
import {ContentScrollView, PADDING} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {useOnReopened} from '@/components/screen/useOnReopened';
import {useRequest} from '@/components/screen/useRequest';
import {SelectForm} from '@/components/sheets/SelectForm';
import {findMissingAnswer} from '@/core/forms/missing';
import {goBack} from '@/core/navigation/navigate';
import {APPMAN_GET_TITLE, APPMAN_VERIFY_IDENTITY} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {image} from '@/core/theme/images';
import {FormFields} from '@/forms/fields/FormFields';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {identityBody, identityForm, initialIdentityAnswers} from './identity';
import {VerificationStarted} from './VerificationStarted';

const IdentityForm = ({onSent, ...props}: ScreenProps & {onSent: () => void}) => {
  const form = useFormScreen(() => initialIdentityAnswers(sessionStore));
  const barSize = useBarSize();
  const request = useRequest(props);

  // Replaces the two titles that `initialIdentityAnswers` provides, which can be selected until
  // the response arrives. `identityBody` looks up the selected title in this list, so a title that
  // the new list lacks would be sent as `undefined`.
  useOnMount(() =>
    request(
      () => GET(APPMAN_GET_TITLE),
      (data_title) => form.set({data_title}),
    ),
  );
  // Reads the answers with `getLatest` when the request is made, rather than using the
  // `form.values` of the render that created this function.
  const submit = () =>
    request(
      () => POST(APPMAN_VERIFY_IDENTITY, identityBody(form.getLatest())),
      () => {
        // Must come before `onSent`, which causes this form to be unmounted.
        form.markSent();
        onSent();
      },
    );

  // Worked out again on each render, and `undefined` once nothing is missing. The same result
  // decides whether the button counts as complete and where `showMissing` scrolls to.
  const missing = findMissingAnswer(identityForm, form.values);
  const {scrollView, partViews, showMissing} = useScrollToMissing({missing});
  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} style={styles.page} contentContainerStyle={{paddingTop: 0}}>
        <View style={[barStyles.bar, styles.bar, barSize]}>
          <TitleBar title="ยืนยันข้อมูลส่วนตัว" onBack={() => goBack()} tint={color.red_main} />
        </View>
        <ImageComponent source={image.userInformaiton} style={styles.picture} />
        <FormFields form={identityForm} screen={form} partViews={partViews} />
        <NextButton
          title="ยืนยันตัวตน"
          isComplete={!missing}
          onNext={submit}
          showMissing={showMissing}
          style={styles.button}
        />
      </ContentScrollView>
      <SelectForm {...form.sheet} />
    </KeyboardComponent>
  );
};

/** The screen on which users enter their data for the identity check. The check then continues by SMS. */
const VerifyIdentity = (props: ScreenProps) => {
  const [isSent, setSent] = useState(false);
  // Brings back the form instead of an old confirmation. The earlier `IdentityForm` was unmounted
  // when the data was sent, so a new one is mounted and requests the titles again.
  useOnReopened(() => setSent(false));
  return isSent ? <VerificationStarted /> : <IdentityForm {...props} onSent={() => setSent(true)} />;
};

export default screenWrapper()(VerifyIdentity);

const styles = StyleSheet.create({
  page: {backgroundColor: '#fff'},
  // Aligns the title bar with that of other screens.
  bar: {marginHorizontal: -PADDING, paddingRight: normalize(8)},
  picture: {alignSelf: 'center', width: normalize(220), height: normalize(160)},
  button: {marginTop: normalize(24)},
});

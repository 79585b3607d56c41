import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {Image, Platform, ScrollView, StyleSheet, type TextInputInstance, View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {InputLabel} from '@/components/inputs/InputLabel';
import {ModalWarning, type ModalWarningHandle} from '@/components/screen/ModalWarning';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {login_input} from '@/constants/account/inputForms';
import {delay} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {appManifest} from '@/core/manifest';
import {route} from '@/core/navigation/navigate';
import {GET_STATUS_REGISTER, LOGIN} from '@/core/net/endpoints';
import {GET, messageOf, POST} from '@/core/net/request';
import {pushService} from '@/core/push/pushService';
import {normalize} from '@/core/scaling';
import {onOtherSession} from '@/core/session/facilities';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {preloadDrawer} from '../root/drawerScreens';
import {AccountPage} from './AccountPage';
import {RememberedUserCard} from './RememberedUserCard';
import {confirmUser, findRememberedUser, type RememberedUser} from './rememberedUser';

/** First the sign-in screen is drawn, and its fonts arrive. */
const PRELOAD_AFTER = 500;
/** For longer no user waits before they can type. */
const PATIENCE = 3000;
const NOTHING_TYPED = 'กรุณากรอกอีเมล และรหัสผ่าน';

/** The sign-in screen. After a sign-in the session store chooses the next one. */
export const Login = screenWrapper()(({openLoading, closeLoading, openFlashMessage}: ScreenProps) => {
  const [typed, setTyped] = useState({email: '', password: ''});
  const [isRegister, setRegister] = useState(false);
  const [isLoading, setLoading] = useState(Platform.OS === 'ios');
  const [user, setUser] = useState<RememberedUser | null>(null);
  const warning = useRef<ModalWarningHandle>(null);
  const inputs = useRef<Record<string, TextInputInstance | null>>({});
  const hasTyped = useRef(false);
  hasTyped.current = Boolean(typed.email || typed.password);

  useEffect(() => {
    // Whoever comes here from a start that failed has no session either.
    sessionStore.set({access_token: null});
    pushService.prepare();
    const remembered = findRememberedUser(() => {
      openLoading();
      void Promise.race([remembered, delay(PATIENCE)]).then(closeLoading);
    }).then(
      // Late, they don't take away what the user has begun to type.
      (found) => setUser((before) => (hasTyped.current ? before : found)),
      () => {},
    );
    if (Platform.OS === 'ios') {
      const asked = GET(GET_STATUS_REGISTER).then(
        ({success, result}) => success && setRegister(isSet(result)),
        () => {},
      );
      void Promise.race([asked, delay(PATIENCE)]).then(() => setLoading(false));
    }
    return closeLoading;
  }, [openLoading, closeLoading]);

  // Who has signed in in another window of the browser is signed in here, too.
  useFocusEffect(
    useCallback(() => {
      let isInView = true;
      const stop = onOtherSession(async (session) => {
        const failure = session && isInView && (await sessionStore.initial(() => isInView));
        if (!failure) return;
        sessionStore.set({access_token: null});
        closeLoading();
      });
      return () => {
        isInView = false;
        stop();
      };
    }, [closeLoading]),
  );

  // What follows the sign-in loads while the user types.
  useEffect(() => {
    const timer = setTimeout(preloadDrawer, PRELOAD_AFTER);
    return () => clearTimeout(timer);
  }, []);

  /** It comes when the loading card has gone. Nothing waits for it, or the button would turn in between. */
  const warn = async (failure: unknown) => {
    closeLoading();
    await delay(600);
    warning.current?.open(messageOf(failure));
  };

  const signIn = useBusy(async ({email, password}: typeof typed) => {
    if (!email || !password) return warning.current?.open(NOTHING_TYPED);
    await pushService.startNotification(async (token_noti) => {
      openLoading();
      try {
        const answer = await POST(LOGIN, {email, password, token_noti, device_id: sessionStore.device_id});
        if (!answer.success) return void warn(answer);
        await sessionStore.onLogin({...answer.result, token_noti}, (failure) =>
          failure ? void warn(failure) : closeLoading(),
        );
      } catch (failure) {
        void warn(failure);
      }
    });
  });

  const signInRemembered = useBusy(async ({cuscode}: RememberedUser) => {
    try {
      const password = await confirmUser();
      if (password !== null) await signIn.run({email: cuscode, password});
    } catch (failure) {
      openFlashMessage({type: 'warn', header: messageOf(failure)});
    }
  });

  if (isLoading) return <View />;
  return (
    <AccountPage>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.form}>
          {user ? (
            <RememberedUserCard
              user={user}
              isLoading={signInRemembered.isBusy}
              onSignIn={() => signInRemembered.run(user)}
              onOther={() => setUser(null)}
            />
          ) : (
            <>
              <Image source={require('@/resource/images/logo_kuv.png')} style={styles.logo} />
              {login_input.map((item) => (
                <InputLabel
                  key={item.ref}
                  item={item}
                  value={typed[item.ref as keyof typeof typed]}
                  getRef={(input) => {
                    inputs.current[item.ref] = input;
                  }}
                  onChangeText={(ref, text) => setTyped((before) => ({...before, [ref]: text}))}
                  onSubmitEditing={() => (item.nextRef ? inputs.current[item.nextRef]?.focus() : signIn.run(typed))}
                />
              ))}
              <View style={styles.links}>
                {isRegister && (
                  <Text role="link" style={[styles.link, fontStyle.Bold16]} onPress={() => route('Register')}>
                    ลงทะเบียน
                  </Text>
                )}
                <Text
                  role="link"
                  style={[styles.link, styles.right]}
                  onPress={() => route('ForgotPassword', {isRegister})}
                >
                  ลืมรหัสผ่าน?
                </Text>
              </View>
              <ButtonMain title="เข้าสู่ระบบ" isLoading={signIn.isBusy} onPress={() => signIn.run(typed)} />
            </>
          )}
          <Text style={styles.version}>เวอร์ชั่น {appManifest.version}</Text>
        </View>
      </ScrollView>
      <ModalWarning
        getRef={(handle) => {
          warning.current = handle;
        }}
      />
    </AccountPage>
  );
});

const styles = StyleSheet.create({
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: normalize(32)},
  form: {width: '80%', alignItems: 'center'},
  logo: {width: normalize(140), height: normalize(140)},
  links: {flexDirection: 'row', alignSelf: 'stretch', marginVertical: normalize(16)},
  link: {...fontStyle.Regular16, color: color.gray_input, textDecorationLine: 'underline'},
  right: {marginLeft: 'auto'},
  version: {...fontStyle.Regular16, marginTop: normalize(24), color: color.red_main, textAlign: 'center'},
});

import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {Platform, ScrollView, StatusBar, StyleSheet, View} from 'react-native';
import {ModalWarning, type ModalWarningHandle} from '@/components/screen/ModalWarning';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {delay} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {appManifest} from '@/core/manifest';
import {GET_STATUS_REGISTER} from '@/core/net/endpoints';
import {GET, getFailureMessage} from '@/core/net/request';
import {pushService} from '@/core/push/pushService';
import {normalize} from '@/core/scaling';
import {onStoredSessionChange} from '@/core/session/facilities';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {preloadDrawer} from '../root/drawerScreens';
import {AccountPage} from './AccountPage';
import {RememberedUserCard} from './RememberedUserCard';
import {promptBiometricPassword, type RememberedUser} from './rememberedUser';
import {SignInForm} from './SignInForm';
import {useRememberedUser} from './useRememberedUser';
import {type Credentials, useSignIn} from './useSignIn';

/**
 * Delay in milliseconds before the next screens preload, so that the sign-in screen renders and loads its fonts first.
 */
const PRELOAD_DELAY = 500;
/** Maximum time in milliseconds for which users have to wait for a slow server before they can type. */
const TIME_LIMIT = 3000;

/**
 * Loads whether new users may register, which is only possible on iOS. The sign-in screen stays empty while `isLoading`
 * is set.
 */
function useRegistration() {
  const [isOpen, setOpen] = useState(false);
  const [isLoading, setLoading] = useState(Platform.OS === 'ios');
  useEffect(() => {
    if (Platform.OS !== 'ios') return;
    const status = GET(GET_STATUS_REGISTER).then(
      ({success, result}) => success && setOpen(isSet(result)),
      () => {},
    );
    void Promise.race([status, delay(TIME_LIMIT)]).then(() => setLoading(false));
  }, []);
  return {isOpen, isLoading};
}

/** Signs the user in when another browser window has stored a new session. */
function useSignInElsewhere(closeLoading: () => void) {
  useFocusEffect(
    useCallback(() => {
      let isInView = true;
      const stop = onStoredSessionChange(async (session) => {
        if (!session || !isInView) return;
        const failure = await sessionStore.initial(() => isInView);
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
}

/** The sign-in screen. After the sign-in, the session store opens the next screen. */
export const Login = screenWrapper()(({openLoading, closeLoading, openFlashMessage}: ScreenProps) => {
  const [credentials, setCredentials] = useState<Credentials>({email: '', password: ''});
  const warning = useRef<ModalWarningHandle>(null);

  useEffect(() => {
    // Removes the access token that is left over if the previous session couldn't be restored.
    sessionStore.set({access_token: null});
    pushService.prepare();
    // Preloads the next screens while the user types.
    const timer = setTimeout(preloadDrawer, PRELOAD_DELAY);
    return () => clearTimeout(timer);
  }, []);
  const hasTyped = Boolean(credentials.email || credentials.password);
  const remembered = useRememberedUser({openLoading, closeLoading, hasTyped, timeLimit: TIME_LIMIT});
  const registration = useRegistration();
  useSignInElsewhere(closeLoading);

  const signIn = useSignIn({openLoading, closeLoading}, (message) => warning.current?.open(message));
  const signInRemembered = useBusy(async ({cuscode}: RememberedUser) => {
    try {
      const password = await promptBiometricPassword();
      if (password !== null) await signIn.run({email: cuscode, password});
    } catch (failure) {
      // Shows the sign-in form with the username filled in, so that the user only has to enter the password.
      setCredentials({email: cuscode, password: ''});
      remembered.forget();
      openFlashMessage({type: 'warn', header: getFailureMessage(failure)});
    }
  });

  if (registration.isLoading) return <View />;
  const {user} = remembered;
  return (
    <AccountPage>
      <StatusBar barStyle="dark-content" />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <View style={styles.form}>
          {user ? (
            <RememberedUserCard
              user={user}
              isLoading={signInRemembered.isBusy}
              onSignIn={() => signInRemembered.run(user)}
              onUseOtherAccount={remembered.forget}
            />
          ) : (
            <SignInForm
              credentials={credentials}
              onChange={(patch) => setCredentials((current) => ({...current, ...patch}))}
              canRegister={registration.isOpen}
              isLoading={signIn.isBusy}
              onSignIn={() => signIn.run(credentials)}
            />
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
  version: {...fontStyle.Regular16, marginTop: normalize(24), color: color.red_main, textAlign: 'center'},
});

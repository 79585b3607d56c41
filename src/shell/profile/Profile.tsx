/*
 * Chooses between two profile layouts by `sessionStore.isMember` and gives both the same sign-out
 * callback and access to the functions of `useInvitations`. Because the component is an observer,
 * a change of the flag in the store switches the layout.
 */
import {observer} from 'mobx-react-lite';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {delay} from '@/core/clock';
import {pushService} from '@/core/push/pushService';
import {sessionStore} from '@/core/session/sessionStore';
import {AgentProfile} from './AgentProfile';
import {ProfileMember} from './ProfileMember';
import {useInvitations} from './useInvitations';

/** The profile screen. Its content depends on the kind of user. */
const Profile = observer(({navigation, openLoading, closeLoading, openFlashMessage}: ScreenProps) => {
  const invite = useInvitations({openLoading, closeLoading, openFlashMessage});

  // Starts handling push messages for referrers. For other users, the home screen does this.
  useOnMount(() => {
    // The promise is discarded with `void`, so mounting doesn't wait for the push service.
    if (!sessionStore.handle_noti) void pushService.handleNotification();
  });

  const onLogout = async () => {
    openLoading('กำลังออกจากระบบ');
    // Leaves at least half a second between opening the loading card and ending the session.
    await delay(500);
    await sessionStore.onLogout();
  };

  if (!sessionStore.isMember) return <AgentProfile navigation={navigation} onLogout={onLogout} invite={invite} />;
  const {cuscode, tel, fullname} = sessionStore;
  return (
    <ProfileMember
      navigation={navigation}
      openLoading={openLoading}
      closeLoading={closeLoading}
      onPress={onLogout}
      shared={() => invite.shareSignUpLink({cuscode: cuscode ?? '', tel, name: fullname})}
    />
  );
});

export default screenWrapper()(Profile);

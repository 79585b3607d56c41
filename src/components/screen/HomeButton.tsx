import {ButtonView} from '@/components/buttons/ButtonView';
import {dispatch} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {firstRoute} from '@/core/session/profile';
import {sessionStore} from '@/core/session/sessionStore';

/**
 * A button that leads to the home screen, for screens that failed to load or render. Users who still have to consent
 * get to the consent screen instead, and users who aren't signed in get to the sign-in.
 */
export const HomeButton = () => (
  <ButtonView
    title="กลับหน้าหลัก"
    width={normalize(140)}
    onPress={() => dispatch(sessionStore.returnToken ? firstRoute(sessionStore) : 'Login')}
  />
);

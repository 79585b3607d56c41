import {sessionStore} from '@/core/session/sessionStore';
import {analytics} from '@/platform/analytics';

/** Records a screen, and whose it is once somebody is signed in. Statistics never disturb the screen. */
export async function setAnalytics(screenName: string) {
  const {cuscode, type_agent} = sessionStore;
  try {
    await analytics.screen(screenName);
    if (cuscode) await analytics.user(cuscode);
    if (type_agent) await analytics.userProperty('type_agent', type_agent);
  } catch {
    // No service on this device.
  }
}

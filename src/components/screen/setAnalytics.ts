import {sessionStore} from '@/core/session/sessionStore';
import {analytics} from '@/platform/analytics';

/** Reports a screen to the analytics service, and the user if somebody is signed in. Errors are ignored. */
export async function setAnalytics(screenName: string) {
  const {cuscode, type_agent} = sessionStore;
  try {
    await analytics.screen(screenName);
    if (cuscode) await analytics.user(cuscode);
    if (type_agent) await analytics.userProperty('type_agent', type_agent);
  } catch {
    // Ignored, as some devices don't support the service.
  }
}

import {biometricRecord} from '@/core/device/biometricRecord';
import {checkBiometrics} from '@/core/device/biometrics';
import {uniqueKey} from '@/core/lib/text/text';
import {CHECK_DEVICE, GET_PROVINCE} from '@/core/net/endpoints';
import {getShared} from '@/core/net/getShared';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {type AgentForm, isAgentFormComplete, noAnswers} from '@/dialogs/modals/account/formAgent';
import {needsAgentData} from './homeRules';

const BANGKOK = 'กรุงเทพมหานคร';

/** Ends the session if this device is no longer registered. Returns whether to offer sign-in by fingerprint or face. */
export async function checkDevice(): Promise<boolean> {
  const token = sessionStore.returnToken;
  try {
    const {success, result} = await POST(CHECK_DEVICE, {device_id: sessionStore.device_id});
    if (success && !result.length) {
      sessionStore.markSessionEnded(token, 'unlisted');
      return false;
    }
    const hasDecided = await biometricRecord.read(sessionStore);
    return !hasDecided && (await checkBiometrics(result));
  } catch {
    // The check runs again when the home screen regains focus.
    return false;
  }
}

/**
 * Returns the form for the signature, province or district that the user's profile lacks; `undefined` if there is
 * nothing to ask, or if the list of provinces can't be loaded.
 */
export async function fetchAgentForm(): Promise<AgentForm | undefined> {
  await sessionStore.updateProfile();
  if (!needsAgentData(sessionStore)) return undefined;
  try {
    const {success, result} = await getShared(GET_PROVINCE);
    if (!success) return undefined;
    const {province_cur, area_cur, signature, need_form_agent, need_khet} = sessionStore;
    const inBangkok = result.provinces.filter(({province}) => province === BANGKOK);
    const form: AgentForm = {
      province_data: uniqueKey('province', result.provinces),
      amphoe_data: uniqueKey('amphoe', inBangkok),
      province_cur,
      khet_cur: area_cur,
      signature,
      need_form_agent: Boolean(need_form_agent),
      need_khet,
    };
    // Returns no form if it would be empty, as the server has no provinces or districts to select from.
    return isAgentFormComplete(form, noAnswers) ? undefined : form;
  } catch {
    // The user sees no error, as this check runs again when the home screen regains focus.
    return undefined;
  }
}

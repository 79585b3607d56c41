import {PermissionsAndroid, Platform} from 'react-native';
import type {PermissionName} from './permissions';
import {showSettingsPrompt} from './showSettingsPrompt';

const pendingRequests = new Map<PermissionName, Promise<string>>();

async function requestFromSystem(name: PermissionName): Promise<string> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[name]);
  // The others are also asked for by what does without them, or tells it.
  if (answer === 'never_ask_again' && name === 'READ_EXTERNAL_STORAGE') showSettingsPrompt();
  return answer;
}

/** Of two quick taps both get the user's answer. Android itself would refuse the second while it asks for the first. */
function request(name: PermissionName) {
  const answer = pendingRequests.get(name) ?? requestFromSystem(name).finally(() => pendingRequests.delete(name));
  pendingRequests.set(name, answer);
  return answer;
}

export const permissions = {
  level: Number(Platform.Version),
  isHeld: (name: PermissionName) => PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[name]),
  request,
};

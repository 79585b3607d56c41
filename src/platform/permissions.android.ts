import {PermissionsAndroid, Platform} from 'react-native';
import type {PermissionName} from './permissions';
import {showSettingsPrompt} from './showSettingsPrompt';

const pendingRequests = new Map<PermissionName, Promise<string>>();

async function requestFromSystem(name: PermissionName): Promise<string> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[name]);
  // The permissions for the camera and for writing files need no settings prompt. Without them, features still work or
  // inform the user themselves.
  if (answer === 'never_ask_again' && name === 'READ_EXTERNAL_STORAGE') showSettingsPrompt();
  return answer;
}

/**
 * Requests a permission. If the same permission is requested again before the user has answered, both calls get the
 * same answer: Android would deny a second request while the first one is open.
 */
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

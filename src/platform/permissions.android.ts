import {PermissionsAndroid, Platform} from 'react-native';
import type {PermissionName} from './permissions';
import {showSettingsPrompt} from './showSettingsPrompt';

const pendingRequests = new Map<PermissionName, Promise<string>>();

async function requestFromSystem(name: PermissionName): Promise<string> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[name]);
  // The settings prompt is only needed for reading files. Without the other permissions, features still work or inform
  // the user themselves.
  if (answer === 'never_ask_again' && name === 'READ_EXTERNAL_STORAGE') showSettingsPrompt();
  return answer;
}

/**
 * Requests a permission. Repeated calls share one request until the user has answered, as Android would deny a second
 * one.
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

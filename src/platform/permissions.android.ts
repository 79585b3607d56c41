import {PermissionsAndroid, Platform} from 'react-native';
import type {PermissionName} from './permissions';

const asked = new Map<PermissionName, Promise<string>>();

/** Of two quick taps both get the user's answer. Android itself would refuse the second while it asks for the first. */
function request(name: PermissionName) {
  const answer =
    asked.get(name) ??
    PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[name]).finally(() => asked.delete(name));
  asked.set(name, answer);
  return answer;
}

export const permissions = {
  level: Number(Platform.Version),
  isHeld: (name: PermissionName) => PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[name]),
  request,
};

import {PermissionsAndroid, Platform} from 'react-native';
import type {PermissionName} from './permissions';

export const permissions = {
  level: Number(Platform.Version),
  isHeld: (name: PermissionName) => PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[name]),
  request: (name: PermissionName) => PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[name]),
};

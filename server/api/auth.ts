/*
 * Handles sign-in, device settings, registration and password recovery on the accounts, devices,
 * sessions and codes kept in `world`. Signing in comes first: it creates the record that ties a
 * device to an account, and the later device requests look that record up and change it in place.
 * Password recovery takes three calls in a fixed order: FORGOT_PASSWORD issues a code, CHECK_OTP
 * marks it as checked, and CHANGE_PASSWORD accepts only a checked code and then deletes it.
 * Requests that can't be met end in a thrown `Refusal`.
 */
import {
  BACKLIST_DEVICE,
  CHANGE_PASSWORD,
  CHECK_DEVICE,
  CHECK_OTP,
  CHECK_USER_IN_DEVICE,
  FORGOT_PASSWORD,
  LOGIN,
  LOGOUT,
  MUTE_CHAT_BY_DEVICE,
  REGISTER,
  UPDATE_DEVICE,
} from '@/core/net/endpoints';
import {Refusal} from '../http/refusal';
import {Answer, open, post, type Route, type SignedCall} from '../http/routes';
import {newClient} from '../seed/sampleAccounts';
import type {Account, Device} from '../world/account';
import {assignFields} from '../world/assignFields';
import type {World} from '../world/world';

/**
 * Returns the password that the app sends when a user signs in by fingerprint or face. It is only valid on devices for
 * which the account has registered a biometric key.
 */
const biometricPassword = () => process.env.EXPO_PUBLIC_BIOMETRIC_PASSWORD || 'KUV00000000';

/** Finds an account by user code or e-mail address. */
const findAccount = ({accounts}: World, codeOrEmail: unknown): Account | undefined => {
  // Spaces around the input and its case don't matter: " kv10001 " finds KV10001. `String` keeps a
  // missing value from throwing here.
  const wanted = String(codeOrEmail).trim().toLowerCase();
  return accounts.find(({profile: {cuscode, user_email}}) =>
    [cuscode, user_email].some((each) => each.toLowerCase() === wanted),
  );
};

/**
 * A record belongs to a pair of device and account, so two users of one phone have separate
 * biometric keys and mute settings. A missing id is compared as the same text that LOGIN stores
 * for it.
 */
const findDevice = ({devices}: World, id: unknown, cuscode: string): Device | undefined =>
  devices.find((each) => each.device_id === String(id ?? '') && each.cuscode === cuscode);

/**
 * Throws instead of returning `undefined`, so callers can change the result directly. A device
 * that is only registered for another account is refused like an unknown one.
 */
const ownDevice = ({body, world, user}: SignedCall<{device_id?: string}>): Device => {
  const device = findDevice(world, body.device_id, user.profile.cuscode);
  if (!device) throw new Refusal('ไม่พบเครื่องนี้ในบัญชีของคุณ', 404);
  return device;
};

const DEVICE = {device_id: 'รหัสเครื่อง'};

export const auth: Route[] = [
  open(
    'POST',
    LOGIN,
    ({body, world}) => {
      const account = findAccount(world, body.email);
      const device = account && findDevice(world, body.device_id, account.profile.cuscode);
      // The biometric password counts only if this account's record for this device holds a key,
      // so UPDATE_DEVICE must have stored one earlier.
      const isBiometric = device?.biometric_key && body.password === biometricPassword();
      if (!account || !(isBiometric || account.password === body.password))
        throw new Refusal('อีเมลหรือรหัสผ่านไม่ถูกต้อง', 401);
      const {cuscode} = account.profile;
      const token_noti = String(body.token_noti ?? '');
      // Signing in again only replaces the notification token and keeps the biometric key and mute
      // settings. A new record is added only for a new pair of device and account, which avoids
      // duplicates.
      if (device) device.token_noti = token_noti;
      else
        world.devices.push({
          device_id: String(body.device_id ?? ''),
          cuscode,
          token_noti,
          biometric_key: '',
          mute_at: 'NULL',
          status_mute: 0,
        });
      return {access_token: world.startSession(cuscode)};
    },
    {email: 'อีเมล', password: 'รหัสผ่าน'},
  ),
  open('POST', LOGOUT, ({world, token}) => {
    world.endSession(token);
    return {};
  }),
  open(
    'POST',
    CHECK_USER_IN_DEVICE,
    ({body, world}) => {
      // If several users of a device have a biometric key, the record added last wins. Signing in
      // again doesn't move a record, so this isn't necessarily the latest user.
      const device = world.devices.findLast((each) => each.device_id === body.device_id && each.biometric_key);
      const profile = device && world.find(device.cuscode)?.profile;
      return profile ? {cuscode: profile.cuscode, name: profile.name, profile_img: profile.profile_img} : null;
    },
    DEVICE,
  ),
  post(CHECK_DEVICE, ({body, world, user}) => {
    const device = findDevice(world, body.device_id, user.profile.cuscode);
    return device ? [device] : [];
  }),
  post(
    UPDATE_DEVICE,
    (call) => {
      ownDevice(call).biometric_key = String(call.body.publicKey ?? '');
      return {};
    },
    DEVICE,
  ),
  post(
    BACKLIST_DEVICE,
    (call) => {
      // `ownDevice` returns the object from the list itself, so `indexOf` finds it. If there is
      // none, it throws before `splice` runs; an index of -1 would remove the last device.
      call.world.devices.splice(call.world.devices.indexOf(ownDevice(call)), 1);
      return {};
    },
    DEVICE,
  ),
  post(
    MUTE_CHAT_BY_DEVICE,
    (call) => {
      // Accepts 1 as a number or as text. Any other value turns the sound on again.
      const isMuted = Number(call.body.status_mute) === 1;
      assignFields(ownDevice(call), {mute_at: String(call.body.mute_at), status_mute: isMuted ? 1 : 0});
      return new Answer({}, isMuted ? 'ปิดเสียงแจ้งเตือนแชทแล้ว' : 'เปิดเสียงแจ้งเตือนแชทแล้ว');
    },
    DEVICE,
  ),
  open(
    'POST',
    REGISTER,
    ({body, world}) => {
      if (findAccount(world, body.email)) throw new Refusal('อีเมลนี้ถูกใช้งานแล้ว');
      world.accounts.push(newClient(world.accounts.length, body));
      return {};
    },
    {name: 'ชื่อ-นามสกุล', tel: 'เบอร์โทรศัพท์', email: 'อีเมล', password: 'รหัสผ่าน'},
  ),
  open(
    'GET',
    FORGOT_PASSWORD,
    ({query, world}) => {
      const account = findAccount(world, query.email);
      if (!account) throw new Refusal('ไม่พบผู้ใช้งานในระบบ', 404);
      // Gives six digits without a leading zero, from 100000 to 999999. A random value of 0.5
      // gives 550000.
      const code = String(Math.floor(100_000 + Math.random() * 900_000));
      // The key is the address exactly as sent, so the next two calls must repeat the same
      // spelling. Another request replaces the code and requires a new check.
      world.codes.set(query.email, {code, checked: false});
      world.sendText(account.profile.tel, `รหัส OTP ของคุณคือ ${code}`);
      return {tel: account.profile.tel};
    },
    {email: 'อีเมล'},
  ),
  open(
    'POST',
    CHECK_OTP,
    ({body, world}) => {
      const issued = world.codes.get(body.email);
      if (issued?.code !== body.otp) throw new Refusal('รหัส OTP ไม่ถูกต้อง');
      // The code is kept after the check because CHANGE_PASSWORD compares it once more.
      issued!.checked = true;
      return {};
    },
    {email: 'อีเมล', otp: 'รหัส OTP'},
  ),
  open(
    'POST',
    CHANGE_PASSWORD,
    ({body, world}) => {
      const issued = world.codes.get(body.email);
      if (!issued?.checked || issued.code !== body.otp) throw new Refusal('กรุณายืนยันรหัส OTP ก่อน');
      findAccount(world, body.email)!.password = String(body.new_password);
      // Makes the code valid for one change only.
      world.codes.delete(body.email);
      return {};
    },
    {email: 'อีเมล', otp: 'รหัส OTP', new_password: 'รหัสผ่านใหม่'},
  ),
];

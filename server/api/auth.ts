import {CHECK_USER_IN_DEVICE, GET_PROFILE, LOGIN, LOGOUT} from '@/core/net/endpoints';
import {Refusal} from '../http/refusal';
import {get, open, type Route} from '../http/routes';
import type {Account} from '../world/account';
import type {World} from '../world/world';

/** Users sign in with their code or their e-mail address. */
const accountOf = ({accounts}: World, name: string): Account | undefined => {
  const wanted = name.trim().toLowerCase();
  return accounts.find(({profile: {cuscode, user_email}}) =>
    [cuscode, user_email].some((each) => each.toLowerCase() === wanted),
  );
};

export const auth: Route[] = [
  open(
    'POST',
    LOGIN,
    ({body, world}) => {
      const account = accountOf(world, String(body.email));
      if (account?.password !== body.password) throw new Refusal('อีเมลหรือรหัสผ่านไม่ถูกต้อง', 401);
      const {cuscode} = account!.profile;
      const device_id = String(body.device_id ?? '');
      const known = world.devices.find((each) => each.device_id === device_id && each.cuscode === cuscode);
      if (known) known.token_noti = String(body.token_noti ?? '');
      else
        world.devices.push({
          device_id,
          cuscode,
          token_noti: String(body.token_noti ?? ''),
          biometric_key: '',
          mute_at: 'NULL',
          status_mute: 0,
        });
      return {access_token: world.startSession(cuscode)};
    },
    {email: 'อีเมล', password: 'รหัสผ่าน'},
  ),
  get(GET_PROFILE, ({user}) => user.profile),
  open('POST', LOGOUT, ({world, token}) => {
    world.endSession(token);
    return {};
  }),
  open(
    'POST',
    CHECK_USER_IN_DEVICE,
    ({body, world}) => {
      const device = world.devices.findLast(
        ({device_id, biometric_key}) => device_id === body.device_id && biometric_key,
      );
      const profile = device && world.find(device.cuscode)?.profile;
      return profile ? {cuscode: profile.cuscode, name: profile.name, profile_img: profile.profile_img} : null;
    },
    {device_id: 'รหัสเครื่อง'},
  ),
];

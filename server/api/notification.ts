/*
 * Lists the signed-in user's notices, marks them as read, and accepts error reports from the app.
 * The notices are stored objects in `world.notices`, so marking one lasts for later calls.
 */
import {GET_NOTI, GET_NOTIFICATION_ALL, LINE_MONITOR, READ_NOTIFICATION} from '@/core/net/endpoints';
import {notFound} from '../http/refusal';
import {get, open, post, type Route, type SignedCall} from '../http/routes';

const PAGE = 10;

const noticesOf = ({world, user}: SignedCall) => world.notices.filter(({cuscode}) => cuscode === user.profile.cuscode);

export const notification: Route[] = [
  // Receives the app's error reports, even while nobody is signed in. The request log stores them.
  open('POST', LINE_MONITOR, () => ({}), {type: 'ประเภท', message: 'ข้อความ'}),
  get(GET_NOTI, (call) => {
    // Without notices, both fields are empty strings.
    const {title = '', description = ''} = noticesOf(call)[0] ?? {};
    return {title, description};
  }),
  post(GET_NOTIFICATION_ALL, (call) => {
    // A missing or non-numeric offset counts as 0. Offset 10 returns the 11th to 20th notice.
    const offset = Number(call.body.offset) || 0;
    return noticesOf(call).slice(offset, offset + PAGE);
  }),
  get(
    READ_NOTIFICATION,
    (call) => {
      // The query holds text, so `no` is converted before comparing.
      const notice = noticesOf(call).find(({no}) => String(no) === call.query.no);
      if (!notice) throw notFound('การแจ้งเตือน');
      notice.read = true;
      return {};
    },
    {no: 'เลขที่การแจ้งเตือน'},
  ),
];

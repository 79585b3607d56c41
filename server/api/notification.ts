import {LINE_MONITOR} from '@/core/net/endpoints';
import {open, type Route} from '../http/routes';

export const notification: Route[] = [
  // Sent without a session when start-up or sign-in fails; the report stays readable in the request log.
  open('POST', LINE_MONITOR, () => ({}), {type: 'ประเภท', message: 'ข้อความ'}),
];

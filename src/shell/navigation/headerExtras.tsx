import {BackToMember} from '@/components/headers/BackToMember';
import {calWeekNum} from '@/core/lib/dates/weeks';

/** The line under a title. */
export const subtitle = (screenName: string) =>
  screenName === 'ReportCom' ? `Week ปัจจุบัน ${calWeekNum().week}` : undefined;

/** The element at the right end of a title bar. */
export const rightSide = (screenName: string) => (screenName === 'MemberL3' ? () => <BackToMember /> : undefined);

import {currentTime} from '@/core/clock';
import {addDays, dateText} from '@/core/lib/dates/dates';
import {checkOverTime, getOverTime} from '@/core/lib/dates/dueDates';
import {appManifest} from '@/core/manifest';
import {
  EDIT_PROFILE,
  GET_INSTALLMENTS,
  GET_TRACK_INS,
  GET_VERSION,
  INSERT_UPDATE_TRACK_INS,
} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';

export interface VersionCheck {
  isNewVersion: boolean;
  /** What the latest version brings, line by line. */
  arr_detail?: string[];
}

/** Whether one version is later than another, part by part: 2.10.0 follows 2.9.3. */
export function isLaterVersion(version: string, than: string): boolean {
  const parts = version.split('.').map(Number);
  const others = than.split('.').map(Number);
  const differing = parts.findIndex((part, index) => part !== (others[index] ?? 0));
  return differing >= 0 && parts[differing] > (others[differing] ?? 0);
}

/** Asks whether the stores have a newer app, and tells the server that this user has been shown it. */
export async function checkDiffVersion(): Promise<VersionCheck> {
  try {
    const response = await GET(GET_VERSION);
    if (!response?.success) return {isNewVersion: false};
    const {version, arr_detail} = response.result;
    const isNewVersion = isLaterVersion(version, appManifest.version);
    if (isNewVersion) await POST(EDIT_PROFILE, {app_version: version});
    return {isNewVersion, arr_detail};
  } catch {
    return {isNewVersion: false};
  }
}

export interface InstalmentReminder {
  /** The reminder is due: it shows once a day. */
  modal: boolean;
  /** Contracts that are overdue by up to 7 days, and by more. */
  min_7: number;
  max_7: number;
  /** Contracts that fall due within 5 days. */
  over_5: number;
}

/** Looks for overdue motor instalments. Gives nothing when there are none, and false when it can't tell. */
export async function checkCurrentIns(now: Date = currentTime()): Promise<InstalmentReminder | false | undefined> {
  try {
    const [contracts, track] = await Promise.all([POST(GET_INSTALLMENTS, {filter: 'ประกันรถ'}), GET(GET_TRACK_INS)]);
    if (!contracts?.success || !track.success) return false;
    // For whoever has never had it the server may hold nothing.
    const shownOn = track.result?.date_click;
    const today = dateText(now);
    const soon = dateText(addDays(now, 5));

    const dates = contracts.result.flatMap(({next_date}) => next_date || []);
    const overdue = dates.filter((date) => checkOverTime(date, now)).map((date) => getOverTime(date, now));
    if (overdue.length === 0) return undefined;
    const modal = shownOn !== today;
    if (modal) await POST(INSERT_UPDATE_TRACK_INS, {flow: shownOn ? 'update' : 'new'});
    return {
      modal,
      min_7: overdue.filter((days) => days <= 7).length,
      max_7: overdue.filter((days) => days > 7).length,
      over_5: dates.filter((date) => date >= today && date <= soon).length,
    };
  } catch {
    return false;
  }
}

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
  /** Release notes of the latest version, one string for each line. */
  arr_detail?: string[];
}

/** Whether `version` is later than `than`. Compares part by part: 2.10.0 is later than 2.9.3. */
export function isLaterVersion(version: string, than: string): boolean {
  const parts = version.split('.').map(Number);
  const others = than.split('.').map(Number);
  const differing = parts.findIndex((part, index) => part !== (others[index] ?? 0));
  return differing >= 0 && parts[differing] > (others[differing] ?? 0);
}

/**
 * Checks whether a newer version of the app is available. If so, records that version in the user's profile.
 * `isNewVersion` is also `false` if the latest version can't be fetched, or if recording it rejects.
 */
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
  /** Whether to show the reminder. `false` if it has already been shown today. */
  modal: boolean;
  /** Number of contracts that are overdue by up to 7 days. */
  min_7: number;
  /** Number of contracts that are overdue by more than 7 days. */
  max_7: number;
  /** Number of contracts with an instalment due today or in the next 5 days. */
  over_5: number;
}

/**
 * Counts the motor contracts with overdue or upcoming instalments, for a reminder. If the reminder has to be shown,
 * also records on the server that it is shown today. Resolves to `undefined` if nothing is overdue, and to `false` if
 * the contracts can't be fetched.
 */
export async function checkCurrentIns(now: Date = currentTime()): Promise<InstalmentReminder | false | undefined> {
  try {
    const [contracts, track] = await Promise.all([POST(GET_INSTALLMENTS, {filter: 'ประกันรถ'}), GET(GET_TRACK_INS)]);
    if (!contracts?.success || !track.success) return false;
    // The result may be missing for a user who has never been reminded.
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

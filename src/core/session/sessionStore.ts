import {action, computed, makeObservable, observable} from 'mobx';
import {delay} from '@/core/clock';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {changeableFields, firstRoute, signedInFields} from './profile';
import type {Who} from './who';

/** What the session store needs of the app around it. */
export interface SessionFacilities {
  deviceId(): Promise<string>;
  /** The encrypted record of the last sign-in. `read` gives nothing when there is none. */
  record: {read(): Promise<OpenRecord | null>; write(record: OpenRecord): Promise<void>; remove(): Promise<void>};
  getProfile(token: string | null): Promise<ResponseEnvelope>;
  getChatGroups(cuscode: string, rank: number, token: string): Promise<ResponseEnvelope<unknown>>;
  getUnread(cuscode: string, token: string): Promise<ResponseEnvelope<{totalUnreadCount?: number}>>;
  signOut(deviceId: string, token: string | null): Promise<unknown>;
  /** Posts a failure to the monitoring endpoint. Never fails. */
  report(step: 'init' | 'login' | 'logout', failure: unknown): Promise<void>;
  /** Subscribes the user who has just been taken over to their push topics. */
  subscribe(): void;
  /** Drops the push topics, the delivered and the scheduled notifications; three steps of their own. */
  notifications: readonly (() => Promise<unknown>)[];
  closeSockets(): void;
  /** Draws the screen ahead, out of sight, where that is possible. */
  prepareFirst(routeName: string): void;
  /** Resets the root stack, once there is one. */
  openFirst(routeName: string): Promise<void>;
}

/** What can be set: all but what is worked out from other fields. */
export type SessionFields = Partial<Omit<SessionStore, 'returnToken' | 'isClient' | 'isSubBroker'>>;

/** Who is signed in. One object for the whole app; screens are redrawn when its observable fields change. */
export class SessionStore implements Who {
  email = '';
  tel = '';
  fullname = '';
  device_id = '';
  user_id = '';
  /** Push handling has started in this run. */
  handle_noti = false;
  access_token: string | null = '';
  profile_img = '';
  file_bookbank = '';
  token_noti: string | null = null;
  cuscode: string | null = '';
  type_user = '';
  type_sub = '';
  user_status = 0;
  kuv_sale = '';
  guidModal = false;
  isTele = false;
  isKVX = false;
  rank_type: number | string | false = false;
  isMember = false;
  user_adviser = '';
  card_ins_type_life = '';
  showDetail = true;
  type_agent = '';
  holiday: string[] = [];
  pdpa = false;
  user_level = '';
  isAcademy: unknown = false;
  user_registered = '';
  card_ins = '';
  idcard = '';

  // Plain fields: a change redraws nothing.
  rank?: number;
  isTeam = false;
  agent_class?: boolean;
  pdpa1?: string;
  pdpa2?: string;
  showChat?: boolean;
  unread?: number;
  address?: string;
  province_cur?: string;
  area_cur?: string;
  signature?: string;
  need_form_agent?: unknown;
  need_khet?: boolean;

  /** Given by the root before anything is asked of the store. */
  facilities!: SessionFacilities;
  private starting: Promise<ResponseEnvelope | undefined> | null = null;
  private turn = 0;

  constructor(facilities?: SessionFacilities) {
    if (facilities) this.facilities = facilities;
    makeObservable(this, {
      email: observable,
      tel: observable,
      fullname: observable,
      device_id: observable,
      user_id: observable,
      handle_noti: observable,
      access_token: observable,
      profile_img: observable,
      file_bookbank: observable,
      token_noti: observable,
      cuscode: observable,
      type_user: observable,
      type_sub: observable,
      user_status: observable,
      kuv_sale: observable,
      guidModal: observable,
      isTele: observable,
      isKVX: observable,
      rank_type: observable,
      isMember: observable,
      user_adviser: observable,
      card_ins_type_life: observable,
      showDetail: observable,
      type_agent: observable,
      holiday: observable.ref,
      pdpa: observable,
      user_level: observable,
      isAcademy: observable,
      user_registered: observable,
      card_ins: observable,
      idcard: observable,
      returnToken: computed,
      isClient: computed,
      isSubBroker: computed,
      set: action,
      setShowDetail: action,
      setHandle: action,
    });
  }

  get returnToken() {
    return this.access_token;
  }

  get isClient() {
    return this.type_user === 'client';
  }

  get isSubBroker() {
    return this.type_sub === 'zorrin';
  }

  /** Sets fields in one change. */
  set(fields: SessionFields) {
    Object.assign(this, fields);
  }

  setShowDetail() {
    this.showDetail = false;
  }

  setHandle() {
    this.handle_noti = true;
  }

  /**
   * Restores the stored session. A call during a running one joins it, so the root stack is reset only once. Whoever
   * has left the screen that asked is not moved on. Gives the refusal of a server that keeps the user there.
   */
  initial(isWanted = () => true): Promise<ResponseEnvelope | undefined> {
    this.starting ??= this.restore(isWanted).finally(() => {
      this.starting = null;
    });
    return this.starting;
  }

  private async restore(isWanted: () => boolean): Promise<ResponseEnvelope | undefined> {
    const {deviceId, record, openFirst, report} = this.facilities;
    const isNewest = this.begin();
    const counts = () => isNewest() && isWanted();
    try {
      this.set({device_id: await deviceId()});
      await delay(500);
      const stored = await record.read();
      if (!counts()) return undefined;
      if (!stored) {
        await openFirst('Login');
        return undefined;
      }
      this.set({access_token: stored.access_token});
      const pause = delay(500);
      const answer = await this.takeOver(stored, counts);
      if (!answer?.success) return answer;
      await pause;
      if (counts()) await openFirst(firstRoute(answer.result));
    } catch (failure) {
      if (!counts()) return undefined;
      await report('init', failure);
      await this.onLogout();
    }
    return undefined;
  }

  /**
   * Takes over a fresh sign-in. `done` is called when the sign-in screen is no longer needed, or free again: then it
   * gets the refusal or failure that kept the user there.
   */
  async onLogin(signedIn: OpenRecord, done?: (failure?: unknown) => void) {
    const {record, prepareFirst, openFirst, report} = this.facilities;
    const isNewest = this.begin();
    try {
      // The pauses go by while the profile comes and the next screen is drawn.
      const [free, open] = [delay(500), delay(700)];
      const answer = await this.takeOver(signedIn, isNewest, record.write(signedIn));
      // Another sign-in frees the screen.
      if (!answer) return;
      if (!answer.success) return done?.(answer);
      this.set({guidModal: true});
      const first = firstRoute(answer.result);
      prepareFirst(first);
      await free;
      done?.();
      await open;
      await openFirst(first);
    } catch (failure) {
      if (!isNewest()) return;
      // The user doesn't wait for the report.
      void report('login', failure);
      done?.(failure);
    }
  }

  /** Starts a sign-in or sign-out. What it returns tells whether it is still the latest one. */
  private begin() {
    const turn = ++this.turn;
    return () => turn === this.turn;
  }

  /**
   * Loads profile and chat counts and copies them into the fields. Gives the answer about the profile, which may be a
   * refusal, or nothing when it no longer counts. A fresh record is written meanwhile.
   */
  private async takeOver(stored: OpenRecord, counts: () => boolean, written?: Promise<void>) {
    const {getProfile, getChatGroups, getUnread, subscribe} = this.facilities;
    const token = stored.access_token as string;
    const [answer] = await Promise.all([getProfile(token), written]);
    if (!counts()) return undefined;
    if (!answer.success) return answer;
    const profile = answer.result;
    const [groups, unread] = await Promise.all([
      getChatGroups(profile.cuscode, Number(profile.rank), token),
      getUnread(profile.cuscode, token),
    ]);
    if (!counts()) return undefined;
    this.set(signedInFields(stored, profile, groups, unread));
    subscribe();
    return answer;
  }

  /** Signs the user out. The record is removed even when the server can't be told. */
  async onLogout() {
    const token = this.access_token;
    await this.leave([() => this.facilities.signOut(this.device_id, token)], {pdpa: false, showChat: true, unread: 0});
  }

  /** Signs out a device that the server no longer lists. */
  async backlistDevice() {
    await this.leave([], {});
  }

  private async leave(steps: readonly (() => Promise<unknown>)[], fields: SessionFields) {
    const {notifications, record, closeSockets, openFirst, report} = this.facilities;
    this.begin();
    try {
      this.set({access_token: null});
      closeSockets();
      const ended = await Promise.allSettled([...notifications, record.remove, ...steps].map(async (step) => step()));
      const failed = ended.find((step) => step.status === 'rejected');
      if (failed) throw failed.reason;
      this.set({token_noti: null, cuscode: null, access_token: null, user_status: 0, ...fields});
      await delay(500);
    } catch (failure) {
      await report('logout', failure);
    }
    await openFirst('Login');
  }

  /** Reloads the fields that the user can change. A failure changes nothing. */
  async updateProfile() {
    try {
      const profile = await this.ownProfile();
      if (profile) this.set(changeableFields(profile));
    } catch {
      // The next focus of the home screen asks again.
    }
  }

  /** Reloads the holidays. */
  async onRefresh() {
    try {
      const profile = await this.ownProfile();
      if (profile) this.set({holiday: profile.holiday ?? []});
    } catch (failure) {
      await this.facilities.report('logout', failure);
    }
  }

  /** The user's profile; nothing when it is refused, or comes after they have signed out. */
  private async ownProfile(): Promise<OpenRecord | undefined> {
    const token = this.returnToken;
    const answer = await this.facilities.getProfile(token);
    return answer.success && token === this.returnToken ? answer.result : undefined;
  }

  /** Reads the token of the stored record again. */
  async refreshToken() {
    const token = this.returnToken;
    const stored = await this.facilities.record.read();
    if (stored && token === this.returnToken) this.set({access_token: stored.access_token});
  }
}

export const sessionStore = new SessionStore();

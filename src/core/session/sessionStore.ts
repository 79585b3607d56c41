import {action, computed, makeObservable, observable, observableRef} from 'mobx';
import {delay} from '@/core/clock';
import type {RouteName} from '@/core/navigation/routes';
import type {UserProfile} from '@/core/records/account';
import type {OpenRecord, ResponseEnvelope, ServerFlag} from '@/core/types/records';
import {type ChatResponses, changeableFields, chatFields, firstRoute, signedInFields} from './profile';
import type {UserKind} from './who';

/** Why the server has ended a session: it no longer takes its token, or no longer lists the device. */
export type SessionEnd = 'expired' | 'unlisted';

/** What the session store needs of the app around it. */
export interface SessionFacilities {
  deviceId(): Promise<string>;
  /** The encrypted record of the last sign-in. */
  record: {
    /** Gives nothing when there is none. */
    read(): Promise<OpenRecord | null>;
    write(record: OpenRecord): Promise<void>;
    /** Removes it when the user signs out. */
    remove(): Promise<void>;
    /** Empties it when the server has ended the session: in another window the user may go on once they sign in again. */
    end(): Promise<void>;
  };
  /** Whether a failure means that nobody is signed in any more. Any other may pass. */
  isSessionLost(failure: unknown): boolean;
  getProfile(token: string | null, signal?: AbortSignal): Promise<ResponseEnvelope<UserProfile>>;
  /** While a user waits for it, a slow server counts as none. */
  getChatGroups(cuscode: string, rank: number, token: string, isAwaited: boolean): Promise<ResponseEnvelope<unknown>>;
  getUnread(cuscode: string, token: string, isAwaited: boolean): Promise<ResponseEnvelope<{totalUnreadCount?: number}>>;
  signOut(deviceId: string, token: string | null): Promise<unknown>;
  /** Posts a failure to the monitoring endpoint. Never fails. */
  report(step: 'init' | 'login' | 'logout', failure: unknown): Promise<void>;
  /** Subscribes the user who has just been taken over to their push topics. */
  subscribe(): void;
  /** Drops the push topics, the delivered and the scheduled notifications; three steps of their own. */
  notifications: readonly (() => Promise<unknown>)[];
  closeSockets(): void;
  /** Draws the screen ahead, out of sight, where that is possible. */
  prepareFirst(routeName: RouteName): void;
  /** Resets the root stack, once there is one. */
  openFirst(routeName: RouteName): Promise<void>;
}

/** What can be set: all but what is worked out from other fields. */
export type SessionFields = Partial<Omit<SessionStore, 'returnToken' | 'isClient' | 'isSubBroker'>>;

/** Who is signed in. One object for the whole app; screens are redrawn when its observable fields change. */
export class SessionStore implements UserKind {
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
  isAcademy: ServerFlag = false;
  user_registered = '';
  card_ins = '';
  idcard = '';
  showChat = false;
  unread = 0;
  /** The server has ended the session that is still open here. */
  ended: SessionEnd | null = null;

  // Plain fields: a change redraws nothing.
  rank?: number;
  isTeam = false;
  agent_class?: boolean;
  pdpa1?: string;
  pdpa2?: string;
  /** The chat server has said which groups the user has. */
  knowsChat?: boolean;
  address?: string;
  province_cur?: string;
  area_cur?: string;
  signature?: string;
  need_form_agent?: unknown;
  need_khet?: boolean;

  /** Given by the root before anything is asked of the store. */
  facilities!: SessionFacilities;
  private starting: Promise<unknown> | null = null;
  private currentTurn = new AbortController();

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
      holiday: observableRef,
      pdpa: observable,
      user_level: observable,
      isAcademy: observable,
      user_registered: observable,
      card_ins: observable,
      idcard: observable,
      showChat: observable,
      unread: observable,
      ended: observable,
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
   * has left the screen that asked is not moved on. Gives the refusal or failure that keeps the user there: only whoever
   * is surely signed out gets to the sign-in screen.
   */
  initial(isWanted = () => true): Promise<unknown> {
    if (this.starting) return this.starting;
    const start = this.restore(isWanted).finally(() => {
      if (this.starting === start) this.starting = null;
    });
    this.starting = start;
    return start;
  }

  /** Lets go of a start that takes too long. The next one asks anew. */
  stopStarting() {
    this.startTurn();
    this.starting = null;
  }

  private async restore(isWanted: () => boolean): Promise<unknown> {
    const {deviceId, record, isSessionLost, openFirst, report} = this.facilities;
    const isLatest = this.startTurn();
    const isCurrent = () => isLatest() && isWanted();
    try {
      this.set({device_id: await deviceId()});
      await delay(500);
      const stored = await record.read();
      if (!isCurrent()) return undefined;
      if (!stored) {
        await openFirst('Login');
        return undefined;
      }
      this.set({access_token: stored.access_token});
      const pause = delay(500);
      const response = await this.loadSignedInUser(stored, isCurrent);
      if (!response?.success) return response;
      await pause;
      if (isCurrent()) await openFirst(firstRoute(response.result));
    } catch (failure) {
      if (!isCurrent()) return undefined;
      // The user doesn't wait for the report.
      void report('init', failure);
      if (!isSessionLost(failure)) return failure;
      await this.backlistDevice();
    }
    return undefined;
  }

  /**
   * Takes over a fresh sign-in. `done` is called when the sign-in screen is no longer needed, or free again: then it
   * gets the refusal or failure that kept the user there.
   */
  async onLogin(signedIn: OpenRecord, done?: (failure?: unknown) => void) {
    const {record, prepareFirst, openFirst, report} = this.facilities;
    const isLatest = this.startTurn();
    try {
      // The pauses go by while the profile comes and the next screen is drawn.
      const untilFree = delay(500);
      const untilOpen = delay(700);
      const response = await this.loadSignedInUser(signedIn, isLatest, record.write(signedIn));
      // Another sign-in frees the screen.
      if (!response) return;
      if (!response.success) return done?.(response);
      this.set({guidModal: true});
      const first = firstRoute(response.result);
      prepareFirst(first);
      await untilFree;
      done?.();
      await untilOpen;
      await openFirst(first);
    } catch (failure) {
      if (!isLatest()) return;
      // The user doesn't wait for the report.
      void report('login', failure);
      done?.(failure);
    }
  }

  /** Starts a sign-in or sign-out, and breaks off an earlier one. What it returns tells whether it is still the latest. */
  private startTurn() {
    this.currentTurn.abort();
    this.currentTurn = new AbortController();
    const {signal} = this.currentTurn;
    return () => !signal.aborted;
  }

  /**
   * Loads profile and chat counts and copies them into the fields. Gives the answer about the profile, which may be a
   * refusal, or nothing when it no longer counts. A fresh record is written meanwhile.
   */
  private async loadSignedInUser(stored: OpenRecord, isCurrent: () => boolean, writing?: Promise<void>) {
    const {getProfile, subscribe} = this.facilities;
    const token = stored.access_token as string;
    const [response] = await Promise.all([getProfile(token, this.currentTurn.signal), writing]);
    if (!isCurrent()) return undefined;
    if (!response.success) return response;
    const profile = response.result;
    const chat = await this.fetchChat(profile.cuscode, Number(profile.rank), token, true);
    if (!isCurrent()) return undefined;
    this.set(signedInFields(stored, profile, chat));
    subscribe();
    return response;
  }

  /** Everything else works without the chat server. */
  private fetchChat(cuscode: string, rank: number, token: string, isAwaited: boolean): Promise<ChatResponses> {
    const {getChatGroups, getUnread} = this.facilities;
    const nothing = () => undefined;
    return Promise.all([
      getChatGroups(cuscode, rank, token, isAwaited).catch(nothing),
      getUnread(cuscode, token, isAwaited).catch(nothing),
    ]);
  }

  /** Asks the chat server again, as long as it hasn't said which groups the user has. */
  async loadChatIfUnknown() {
    const {access_token, cuscode, rank, knowsChat} = this;
    if (!access_token || !cuscode || knowsChat) return;
    const fields = chatFields(await this.fetchChat(cuscode, Number(rank), access_token, false));
    if (fields.knowsChat && access_token === this.access_token) this.set(fields);
  }

  /**
   * The server has ended the session of a token. If it is the open one, the user is asked to sign in again. At the start
   * nothing is open yet.
   */
  markSessionEnded(token: string | null, ended: SessionEnd) {
    if (token && token === this.access_token && !this.starting && !this.ended) this.set({ended});
  }

  /** Signs the user out. The record is removed even when the server can't be told. */
  async onLogout() {
    const {record, signOut} = this.facilities;
    const token = this.access_token;
    await this.leave([record.remove, () => signOut(this.device_id, token)], {pdpa: false, unread: 0});
  }

  /** Signs the user out when the server has already done so, or no longer lists their device. */
  async backlistDevice() {
    await this.leave([this.facilities.record.end], {});
  }

  private async leave(steps: readonly (() => Promise<unknown>)[], fields: SessionFields) {
    const {notifications, closeSockets, openFirst, report} = this.facilities;
    this.startTurn();
    try {
      this.set({access_token: null, ended: null});
      closeSockets();
      const ended = await Promise.allSettled([...notifications, ...steps].map(async (step) => step()));
      const failed = ended.find((step) => step.status === 'rejected');
      if (failed) throw failed.reason;
      this.set({token_noti: null, cuscode: null, access_token: null, user_status: 0, ...fields});
      await delay(500);
    } catch (failure) {
      // The user doesn't wait for the report.
      void report('logout', failure);
    }
    await openFirst('Login');
  }

  /** Reloads the fields that the user can change. A failure changes nothing. */
  async updateProfile() {
    try {
      const profile = await this.fetchOwnProfile();
      if (profile) this.set(changeableFields(profile));
    } catch {
      // The next focus of the home screen asks again.
    }
  }

  /** Reloads the holidays. */
  async onRefresh() {
    try {
      const profile = await this.fetchOwnProfile();
      if (profile) this.set({holiday: profile.holiday ?? []});
    } catch (failure) {
      await this.facilities.report('logout', failure);
    }
  }

  /** The user's profile; nothing when it is refused, or comes after they have signed out. */
  private async fetchOwnProfile(): Promise<UserProfile | undefined> {
    const token = this.returnToken;
    const response = await this.facilities.getProfile(token);
    return response.success && token === this.returnToken ? response.result : undefined;
  }

  /** Reads the token of the stored record again. */
  async refreshToken() {
    const token = this.returnToken;
    const stored = await this.facilities.record.read();
    if (stored && token === this.returnToken) this.set({access_token: stored.access_token});
  }
}

export const sessionStore = new SessionStore();

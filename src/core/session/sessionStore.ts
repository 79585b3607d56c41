import {action, computed, makeObservable, observable, observableRef} from 'mobx';
import {delay} from '@/core/clock';
import type {RouteName} from '@/core/navigation/routes';
import type {UserProfile} from '@/core/records/account';
import type {ResponseEnvelope, ServerFlag} from '@/core/types/records';
import {type ChatResponses, changeableFields, chatFields, firstRoute, signedInFields} from './profile';
import type {UserKind} from './who';

/** Why the server has ended a session: the token is no longer valid, or the device isn't registered any more. */
type SessionEnd = 'expired' | 'unlisted';

/** What the session store needs from the rest of the app. */
export interface SessionFacilities {
  deviceId(): Promise<string>;
  /** Functions for the encrypted record of the last sign-in. */
  record: {
    /** Resolves to `null` if there is no record. */
    read(): Promise<SessionRecord | null>;
    write(record: SessionRecord): Promise<void>;
    /** Removes the record and the answers in begun jobs when the user signs out. */
    remove(): Promise<void>;
    /**
     * Marks the record as ended when the server has ended the session. Other browser windows then ask the user to sign
     * in again. They keep the answers in begun jobs, which they would clear after `remove`.
     */
    end(): Promise<void>;
  };
  /** Whether a failure means that the user is no longer signed in. Other failures may be temporary. */
  isSessionLost(failure: unknown): boolean;
  getProfile(token: string | null, signal?: AbortSignal): Promise<ResponseEnvelope<UserProfile>>;
  /** `isAwaited` sets a short time limit, as the user is waiting for the response. */
  getChatGroups(cuscode: string, rank: number, token: string, isAwaited: boolean): Promise<ResponseEnvelope<unknown>>;
  getUnread(cuscode: string, token: string, isAwaited: boolean): Promise<ResponseEnvelope<{totalUnreadCount?: number}>>;
  signOut(deviceId: string, token: string | null): Promise<unknown>;
  /** Posts a failure to the monitoring endpoint. Never rejects. */
  report(step: 'init' | 'login' | 'logout', failure: unknown): Promise<void>;
  /** Subscribes the device to the push topics of the signed-in user. */
  subscribe(): void;
  /**
   * Functions to call when the user signs out. They unsubscribe from the push topics, remove the delivered
   * notifications, and cancel the scheduled ones.
   */
  notifications: readonly (() => Promise<unknown>)[];
  closeSockets(): void;
  /** Renders the home screen before it becomes visible. Does nothing for other routes. */
  prepareFirst(routeName: RouteName): void;
  /** Resets the root stack to the first screen, once there is a navigator and the begun jobs have been restored. */
  openFirst(routeName: RouteName): Promise<void>;
}

/** Values for the fields of the session store. Computed fields can't be set. */
export type SessionFields = Partial<Omit<SessionStore, 'returnToken' | 'isClient' | 'isSubBroker'>>;

/** The stored record of the last sign-in, from which the session is restored. */
export type SessionRecord = SessionFields & {access_token: string};

/** Stores who is signed in. The whole app shares one store, and screens re-render when its observable fields change. */
export class SessionStore implements UserKind {
  email = '';
  tel = '';
  fullname = '';
  device_id = '';
  user_id = '';
  /** Whether the app has started to handle push messages. */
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
  /** Why the server has ended the session. While this is set, the user is asked to sign in again. */
  ended: SessionEnd | null = null;

  // Not observable: changes don't re-render anything.
  rank?: number;
  isTeam = false;
  agent_class?: boolean;
  pdpa1?: string;
  pdpa2?: string;
  /** Whether the chat server has reported the user's groups. */
  knowsChat?: boolean;
  address?: string;
  province_cur?: string;
  area_cur?: string;
  signature?: string;
  need_form_agent?: unknown;
  need_khet?: boolean;

  /** Set when the app starts, before the session is restored. */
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

  /** Sets several fields in one MobX action. */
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
   * Restores the stored session and opens the first screen, or the sign-in screen if there is no valid session. If the
   * restore fails for another reason, such as a lost connection, no screen opens, and the promise resolves to the
   * failure. While a call is pending, further calls return its promise.
   * @param isWanted returns `false` once the user has left the calling screen, so that no other screen opens
   */
  initial(isWanted = () => true): Promise<unknown> {
    if (this.starting) return this.starting;
    const start = this.restore(isWanted).finally(() => {
      if (this.starting === start) this.starting = null;
    });
    this.starting = start;
    return start;
  }

  /** Abandons a pending call of `initial` or `onLogin`. The next call of `initial` begins from scratch. */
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
      // Not awaited, so that the user doesn't have to wait for the report.
      void report('init', failure);
      if (!isSessionLost(failure)) return failure;
      await this.backlistDevice();
    }
    return undefined;
  }

  /**
   * Completes a sign-in and opens the first screen. `done` is called just before that screen opens, or with the failure
   * if the sign-in has failed.
   */
  async onLogin(sessionRecord: SessionRecord, done?: (failure?: unknown) => void) {
    const {record, prepareFirst, openFirst, report} = this.facilities;
    const isLatest = this.startTurn();
    try {
      // Minimum times until `done` is called and until the first screen opens. They run while the profile loads.
      const untilDone = delay(500);
      const untilOpen = delay(700);
      const response = await this.loadSignedInUser(sessionRecord, isLatest, record.write(sessionRecord));
      // A later sign-in, a sign-out or a call of `initial` has replaced this sign-in, so `done` isn't called.
      if (!response) return;
      if (!response.success) return done?.(response);
      this.set({guidModal: true});
      const first = firstRoute(response.result);
      prepareFirst(first);
      await untilDone;
      done?.();
      await untilOpen;
      await openFirst(first);
    } catch (failure) {
      if (!isLatest()) return;
      // Not awaited, so that the user doesn't have to wait for the report.
      void report('login', failure);
      done?.(failure);
    }
  }

  /**
   * Aborts a pending restore or sign-in. Has to be called before each restore, sign-in and sign-out. Returns a function
   * that tells whether this call is still the latest.
   */
  private startTurn() {
    this.currentTurn.abort();
    this.currentTurn = new AbortController();
    const {signal} = this.currentTurn;
    return () => !signal.aborted;
  }

  /**
   * Loads the user's profile and chat data, and sets the store's fields unless the server refuses to send the profile.
   * Resolves to the response to the profile request. If `isCurrent` returns `false`, sets no fields and resolves to
   * `undefined`.
   * @param writing the pending write of a new session record, which is awaited, too
   */
  private async loadSignedInUser(sessionRecord: SessionRecord, isCurrent: () => boolean, writing?: Promise<void>) {
    const {getProfile, subscribe} = this.facilities;
    const token = sessionRecord.access_token;
    const [response] = await Promise.all([getProfile(token, this.currentTurn.signal), writing]);
    if (!isCurrent()) return undefined;
    if (!response.success) return response;
    const profile = response.result;
    const chat = await this.fetchChat(profile.cuscode, Number(profile.rank), token, true);
    if (!isCurrent()) return undefined;
    this.set(signedInFields(sessionRecord, profile, chat));
    subscribe();
    return response;
  }

  /** Fetches the chat data. Failures are ignored, as everything else works without the chat server. */
  private fetchChat(cuscode: string, rank: number, token: string, isAwaited: boolean): Promise<ChatResponses> {
    const {getChatGroups, getUnread} = this.facilities;
    const nothing = () => undefined;
    return Promise.all([
      getChatGroups(cuscode, rank, token, isAwaited).catch(nothing),
      getUnread(cuscode, token, isAwaited).catch(nothing),
    ]);
  }

  /** Fetches the chat data again if the chat server hasn't reported the user's groups yet. */
  async loadChatIfUnknown() {
    const {access_token, cuscode, rank, knowsChat} = this;
    if (!access_token || !cuscode || knowsChat) return;
    const fields = chatFields(await this.fetchChat(cuscode, Number(rank), access_token, false));
    if (fields.knowsChat && access_token === this.access_token) this.set(fields);
  }

  /**
   * Records that the server has ended the session of `token`, so that the user is asked to sign in again. Ignores the
   * tokens of earlier sessions. Also does nothing while `initial` is pending, as it handles ended sessions itself.
   */
  markSessionEnded(token: string | null, ended: SessionEnd) {
    if (token && token === this.access_token && !this.starting && !this.ended) this.set({ended});
  }

  /** Signs the user out. The stored session is removed even if the server can't be reached. */
  async onLogout() {
    const {record, signOut} = this.facilities;
    const token = this.access_token;
    await this.leave([record.remove, () => signOut(this.device_id, token)], {pdpa: false, unread: 0});
  }

  /**
   * Signs the user out without a request to the server, for example if the server has ended the session or no longer
   * lists the device.
   */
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
      // Not awaited, so that the user doesn't have to wait for the report.
      void report('logout', failure);
    }
    await openFirst('Login');
  }

  /** Reloads the fields in `changeableFields`. If that fails, they stay as they are. */
  async updateProfile() {
    try {
      const profile = await this.fetchOwnProfile();
      if (profile) this.set(changeableFields(profile));
    } catch {
      // The home screen tries again when it regains focus.
    }
  }

  /** Reloads the broker's holidays. */
  async onRefresh() {
    try {
      const profile = await this.fetchOwnProfile();
      if (profile) this.set({holiday: profile.holiday ?? []});
    } catch (failure) {
      await this.facilities.report('logout', failure);
    }
  }

  /**
   * Returns the user's profile; `undefined` if the server refuses it, or if the session has changed in the meantime.
   */
  private async fetchOwnProfile(): Promise<UserProfile | undefined> {
    const token = this.returnToken;
    const response = await this.facilities.getProfile(token);
    return response.success && token === this.returnToken ? response.result : undefined;
  }

  /** Reads the token from the stored record again. */
  async refreshToken() {
    const token = this.returnToken;
    const stored = await this.facilities.record.read();
    if (stored && token === this.returnToken) this.set({access_token: stored.access_token});
  }
}

export const sessionStore = new SessionStore();

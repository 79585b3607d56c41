import {randomBytes} from 'node:crypto';
import type {MotorPlan} from '@/core/records/plan';
import type {OpenRecord} from '@/core/types/records';
import {now, stamp} from '../clock';
import {notFound, Refusal, signInAgain} from '../http/refusal';
import {campaigns, heldCoupons} from '../seed/coupons';
import {seedJobs} from '../seed/jobs';
import {members} from '../seed/members';
import {type Notice, noticesOf} from '../seed/notices';
import {quotationNumber} from '../seed/quotationNumber';
import {chatRooms} from '../seed/rooms';
import {sampleAccounts} from '../seed/sampleAccounts';
import {wonRewards} from '../seed/wonRewards';
import type {Account, Device, Session} from './account';
import type {ChatRoom} from './chat';
import {FileStore} from './files';
import type {Job} from './job';
import type {Invoice} from './paid';
import type {Points, WonReward} from './points';
import {type PriceCheck, seedPriceChecks} from './priceChecks';
import {updateProgress} from './progress';
import type {Member} from './team';

const SESSION_DAYS = 30;

/** Sends a socket event to a user, for example when a customer has paid. */
export type Notify = (cuscode: string, event: string, payload: OpenRecord) => void;

export interface TextMessage {
  at: string;
  tel: string;
  text: string;
}

/** The state of the broker's servers. It starts with the seed data, and is lost when the mock server stops. */
export class World {
  readonly accounts: Account[] = sampleAccounts();
  readonly devices: Device[] = [];
  readonly rooms: ChatRoom[] = chatRooms();
  readonly files = new FileStore();
  readonly notices: Notice[] = this.accounts.flatMap(({profile}) => noticesOf(profile));
  readonly campaigns = campaigns();
  readonly coupons = heldCoupons();
  /** Text messages that the servers have sent. */
  readonly texts: TextMessage[] = [];
  /** One-time passwords for password resets, keyed by the user code or e-mail address that the user entered. */
  readonly codes = new Map<string, {code: string; checked: boolean}>();
  /** Motor plans from price comparisons, by their `plan_uuid`. */
  readonly plans = new Map<string, MotorPlan>();
  /** The date on which each user last saw the instalment reminder. */
  readonly reminders = new Map<string, string>();
  /** Pending payments, keyed by reference. */
  readonly invoices = new Map<string, Invoice>();
  /** The payment for which each transfer slip was used, by the hash of the slip. */
  readonly slips = new Map<string, string>();
  readonly won: WonReward[] = wonRewards();
  readonly points: Points[] = [
    ...['KV10001', 'KV50001'].map((cuscode) => ({cuscode, quo_num: 'KV-START', got: 3, used: 1})),
    // Each reward in `won` has cost one point.
    ...this.won.map(({cuscode, quo_num}) => ({cuscode, quo_num, got: 1, used: 1})),
  ];
  readonly priceChecks: PriceCheck[] = seedPriceChecks();
  /** Customers for whom a user has requested a life insurance offer from the staff. */
  readonly prospects: OpenRecord[] = [];
  readonly members: Member[] = members();
  readonly jobs: Job[];
  private readonly sessions = new Map<string, Session>();
  private lastQuotation = 0;
  private lastOrder = 0;

  constructor(readonly tell: Notify) {
    this.jobs = seedJobs(
      (cuscode) => this.find(cuscode)!,
      (sample) => this.nextQuotation(sample),
    );
  }

  /** Signs a user in, and returns the session token. */
  startSession(cuscode: string): string {
    const token = randomBytes(24).toString('hex');
    this.sessions.set(token, {cuscode, expires: now().getTime() + SESSION_DAYS * 86_400_000});
    return token;
  }

  endSession(token: string) {
    this.sessions.delete(token);
  }

  endSessions() {
    this.sessions.clear();
  }

  /** Returns the user of a token. Throws if the token is unknown or its session has ended. */
  userOf(token: string): Account {
    const session = this.sessions.get(token);
    const account = session && session.expires > now().getTime() && this.find(session.cuscode);
    if (!account) throw signInAgain();
    return account;
  }

  find(cuscode: string): Account | undefined {
    return this.accounts.find(({profile}) => profile.cuscode === cuscode);
  }

  jobsOf({profile}: Account): Job[] {
    const own = this.jobs.filter(({cuscode}) => cuscode === profile.cuscode);
    own.forEach(updateProgress);
    return own;
  }

  /** Returns a job of the user. Throws if the user has no job with this number. */
  jobOf(quoNum: unknown, account: Account): Job {
    const job = this.jobsOf(account).find(({quo_num}) => quo_num === String(quoNum));
    if (!job) throw notFound(`ใบเสนอราคา ${quoNum}`);
    return job;
  }

  /** Returns a job of the user. Throws if it has been submitted, as its plan and payment can no longer change. */
  saleOf(quoNum: unknown, account: Account): Job {
    const job = this.jobOf(quoNum, account);
    if (job.submitted) throw new Refusal('งานนี้ถูกแจ้งเข้าระบบแล้ว');
    return job;
  }

  /**
   * Returns the number for a new quotation. Seed jobs with a `sample` number are numbered separately, so that adding
   * one doesn't change the numbers of other jobs.
   */
  nextQuotation(sample?: number): string {
    if (sample === undefined) this.lastQuotation += 1;
    return quotationNumber(sample === undefined ? this.lastQuotation : 90_000 + sample);
  }

  /** Returns the number of the next price check. */
  nextOrder(): string {
    this.lastOrder += 1;
    return `ORN${String(this.lastOrder).padStart(5, '0')}`;
  }

  sendText(tel: string, text: string) {
    this.texts.push({at: stamp(), tel, text});
  }
}

import {randomBytes} from 'node:crypto';
import {now} from '../clock';
import {signInAgain} from '../http/refusal';
import {people} from '../seed/people';
import {chatRooms} from '../seed/rooms';
import type {Account, Device, Session} from './account';
import type {ChatRoom} from './chat';
import {FileStore} from './files';

const SESSION_DAYS = 30;

/** Everything that the broker's servers know. It starts from the seed data and lives until the stand-in ends. */
export class World {
  readonly accounts: Account[] = people();
  readonly devices: Device[] = [];
  readonly rooms: ChatRoom[] = chatRooms();
  readonly files = new FileStore();
  private readonly sessions = new Map<string, Session>();

  /** Signs a user in and returns his token. */
  startSession(cuscode: string): string {
    const token = randomBytes(24).toString('hex');
    this.sessions.set(token, {cuscode, expires: now().getTime() + SESSION_DAYS * 86_400_000});
    return token;
  }

  endSession(token: string) {
    this.sessions.delete(token);
  }

  /** The user of a token; refuses one that is unknown, ended or too old. */
  userOf(token: string): Account {
    const session = this.sessions.get(token);
    const account = session && session.expires > now().getTime() && this.find(session.cuscode);
    if (!account) throw signInAgain();
    return account;
  }

  find(cuscode: string): Account | undefined {
    return this.accounts.find(({profile}) => profile.cuscode === cuscode);
  }
}

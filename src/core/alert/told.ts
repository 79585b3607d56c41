import {messageOf} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';
import {openFlashMessage} from './dropDownHolder';

/** The answer to what the user has asked for. When he doesn't get it he is told why, and there is none. */
export async function told<T>(asked: Promise<ResponseEnvelope<T>>): Promise<ResponseEnvelope<T> | undefined> {
  const answer = await asked.catch((failure: unknown) => ({success: false as const, message: messageOf(failure)}));
  if (answer.success) return answer;
  if (answer.message) openFlashMessage({type: 'warn', header: answer.message});
  return undefined;
}

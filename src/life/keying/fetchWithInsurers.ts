import {toList} from '@/core/forms/given';
import {GET_LIFE_COMPANIES_KEY} from '@/core/net/endpoints';
import {joinResponses} from '@/core/net/joinResponses';
import {GET} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';

/** Loads the life insurers together with other data that a screen needs at the start. */
export async function fetchWithInsurers<T>(asked: Promise<ResponseEnvelope<T>>) {
  const [insurers, more] = await Promise.all([GET(GET_LIFE_COMPANIES_KEY), asked]);
  return joinResponses([insurers, more], {insurers: toList(insurers.result), more: more.result});
}

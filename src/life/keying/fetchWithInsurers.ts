import {toList} from '@/core/forms/given';
import {GET_LIFE_COMPANIES_KEY} from '@/core/net/endpoints';
import {joinResponses} from '@/core/net/joinResponses';
import {GET} from '@/core/net/request';
import type {ResponseEnvelope} from '@/core/types/records';

/** Loads the life insurers, and returns them together with the data of another request. */
export async function fetchWithInsurers<T>(dataRequest: Promise<ResponseEnvelope<T>>) {
  const [insurers, response] = await Promise.all([GET(GET_LIFE_COMPANIES_KEY), dataRequest]);
  return joinResponses([insurers, response], {insurers: toList(insurers.result), data: response.result});
}

import {listOf} from '@/core/forms/given';
import {GET_COVID_DEFAULT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {CovidDefaults} from '@/core/records/covid';
import type {ResponseEnvelope} from '@/core/types/records';

let known: ResponseEnvelope<CovidDefaults> | undefined;

/** The places, dates and relations that applications choose from: more than a megabyte, loaded once for all screens. */
export async function askApplicationLists(): Promise<ResponseEnvelope<CovidDefaults>> {
  if (known) return known;
  const answer = await GET(GET_COVID_DEFAULT);
  if (answer.success && listOf(answer.result?.address).length) known = answer;
  return answer;
}

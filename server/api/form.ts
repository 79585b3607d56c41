/*
 * Returns form definitions together with the handlers that belong to them. The first route picks
 * the key-in form or the application form by `isFlowKey`, while the search route sends the journey
 * handler and no select handler.
 */
import {GET_FROM_NON, GET_FROM_SEARCH_NON} from '@/core/net/endpoints';
import type {SentForm} from '@/core/records/job';
import {post, type Route} from '../http/routes';
import {applicationForm, searchForm} from '../seed/forms/application';
import {changeHandler, journeyHandler, selectHandler} from '../seed/forms/handlers';
import {keyInForm} from '../seed/forms/keyIn';

export const form: Route[] = [
  post(
    GET_FROM_NON,
    ({body}): SentForm => ({
      form: body.isFlowKey ? keyInForm(body.flow) : applicationForm(body),
      function_str: changeHandler,
      select_str: selectHandler,
    }),
    {flow: 'ประเภทประกัน'},
  ),
  post(GET_FROM_SEARCH_NON, ({body}): SentForm => ({form: searchForm(body.flow), function_str: journeyHandler}), {
    flow: 'ประเภทประกัน',
  }),
];

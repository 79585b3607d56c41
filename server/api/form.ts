import {GET_FROM_NON, GET_FROM_SEARCH_NON} from '@/core/net/endpoints';
import {post, type Route} from '../http/routes';
import {applicationForm, changeHandler, selectHandler} from '../seed/forms/application';
import {keyEntryForm} from '../seed/forms/keyEntry';
import {journeyHandler, searchForm} from '../seed/forms/search';

export const form: Route[] = [
  post(
    GET_FROM_NON,
    ({body}) => ({
      form: body.isFlowKey ? keyEntryForm() : applicationForm(body.flow, body.company || 'default'),
      function_str: changeHandler,
      select_str: selectHandler,
    }),
    {flow: 'ประเภทประกัน'},
  ),
  post(GET_FROM_SEARCH_NON, ({body}) => ({form: searchForm(body.flow), function_str: journeyHandler}), {
    flow: 'ประเภทประกัน',
  }),
];

import {GET_FROM_NON} from '@/core/net/endpoints';
import {post, type Route} from '../http/routes';
import {applicationForm, changeHandler, selectHandler} from '../seed/forms/application';

export const form: Route[] = [
  post(
    GET_FROM_NON,
    ({body}) => ({
      form: applicationForm(body.flow, body.company || 'default'),
      function_str: changeHandler,
      select_str: selectHandler,
    }),
    {flow: 'ประเภทประกัน'},
  ),
];

import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {canOnlyConfirmPlan, lifeHeaders, withFallbackMessage} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import {GENERATE_QUO_LIFE} from '@/core/net/endpoints';
import {isResponseLost, POST} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import type {LifeQuotationItem} from '@/core/records/life';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {recordSavedPlan} from '../application/savedPlans';
import {useUnlessPaid} from '../application/useUnlessPaid';
import {lifeQuotationBody, lifeQuotationItem, parseAssured} from './quotationBodies';
import {savePlan} from './savePlan';

/** Saves the plan of an issued quotation, and opens its application. */
function useConfirmPlan(props: ScreenProps, form: FormScreen) {
  const request = useRequest(props);
  /** The plan whose upload got no response. The server may have saved it, so it has to keep its number. */
  const uncertain = useRef<LifeQuotationItem>(undefined);

  const confirm = (item: LifeQuotationItem) => {
    const save = async () => {
      const response = await catchFailure(savePlan(item));
      uncertain.current = isResponseLost(response) ? item : undefined;
      return response;
    };
    return request(save, () => {
      form.markSent();
      route('LifePersonalInfoScene', {item, header: lifeHeaders.LifePersonalInfoScene});
    });
  };
  return {confirm, uncertain};
}

/**
 * Returns a function that issues the quotation of a package for the insured in the form, and shows it. Users who only
 * confirm a plan don't see the quotation: the plan is saved at once and its application opens.
 */
export function useIssueQuotation(props: ScreenProps, form: FormScreen) {
  const {item: choice, flow} = getParams<'LifeDetailScene'>(props);
  const request = useRequest(props);
  const {confirm, uncertain} = useConfirmPlan(props, form);
  const unlessPaid = useUnlessPaid(props);
  const onlyConfirms = canOnlyConfirmPlan();

  return () => {
    const assured = parseAssured(form.getLatest());
    const body = lifeQuotationBody(choice, assured);
    const issue = () =>
      request(
        () => POST(GENERATE_QUO_LIFE, body).then(withFallbackMessage),
        (issued) => {
          const item = lifeQuotationItem(choice, assured, body, issued);
          recordSavedPlan(item.quo_num, body);
          return onlyConfirms ? confirm(item) : route('LifeQuotationScene', {flow, item, header: 'ใบเสนอราคา'});
        },
      );
    if (!onlyConfirms) return issue();

    const earlier = uncertain.current;
    const isUnchanged = earlier && JSON.stringify(earlier.PDFObj) === JSON.stringify(body);
    return isUnchanged ? confirm(earlier) : unlessPaid(issue);
  };
}

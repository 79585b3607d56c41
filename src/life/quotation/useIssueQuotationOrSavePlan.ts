import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {addMessageIfMissing, lifeHeaders, shouldHideLifeQuotation} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import {GENERATE_QUO_LIFE} from '@/core/net/endpoints';
import {isResponseLost, POST} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import type {LifeQuotationItem, LifeQuotationRequest} from '@/core/records/life';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {recordSavedPlan} from '../application/savedPlans';
import {useUnlessPaid} from '../application/useUnlessPaid';
import {lifeQuotationBody, lifeQuotationItem, parseAssured} from './quotationBodies';
import {savePlanToWaitingList} from './savePlanToWaitingList';
import type {AssuredAnswers} from './useAssuredForm';

/**
 * Returns two functions: `confirm` saves the plan of an issued quotation and opens the application form, and
 * `findPossiblySaved` finds a plan that the server may have saved already.
 */
function useConfirmPlan(props: ScreenProps, form: FormScreen<AssuredAnswers>) {
  const request = useRequest(props);
  /**
   * The plan that was sent last, if no response arrived. As the server may have saved it, the next attempt reuses its
   * quotation number unless the data has changed.
   */
  const possiblySaved = useRef<LifeQuotationItem>(undefined);

  const confirm = (item: LifeQuotationItem) => {
    const save = async () => {
      const response = await catchFailure(savePlanToWaitingList(item));
      possiblySaved.current = isResponseLost(response) ? item : undefined;
      return response;
    };
    return request(save, () => {
      form.markSent();
      route('LifePersonalInfoScene', {item, header: lifeHeaders.LifePersonalInfoScene});
    });
  };
  /** Returns the plan that the server may have saved already, unless its data differs from `body`. */
  const findPossiblySaved = (body: LifeQuotationRequest) => {
    const isSame = JSON.stringify(possiblySaved.current?.PDFObj) === JSON.stringify(body);
    return isSame ? possiblySaved.current : undefined;
  };
  return {confirm, findPossiblySaved};
}

/**
 * Returns a function that issues a quotation with the form's answers, and shows it. For members, and for agents without
 * a life insurance licence, the function doesn't show it, but saves the plan and opens the application form.
 */
export function useIssueQuotationOrSavePlan(props: ScreenProps, form: FormScreen<AssuredAnswers>) {
  const {item: choice, flow} = getParams<'LifeDetailScene'>(props);
  const request = useRequest(props);
  const {confirm, findPossiblySaved} = useConfirmPlan(props, form);
  const unlessPaid = useUnlessPaid(props);

  const readForm = () => {
    const assured = parseAssured(form.getLatest());
    return {assured, body: lifeQuotationBody(choice, assured)};
  };
  const issue = ({assured, body}: ReturnType<typeof readForm>, handleIssued: (item: LifeQuotationItem) => unknown) =>
    request(
      () => POST(GENERATE_QUO_LIFE, body).then(addMessageIfMissing),
      (issued) => {
        const item = lifeQuotationItem(choice, assured, body, issued);
        recordSavedPlan(item.quo_num, body);
        return handleIssued(item);
      },
    );

  const issueAndShow = () =>
    issue(readForm(), (item) => route('LifeQuotationScene', {flow, item, header: 'ใบเสนอราคา'}));

  const issueAndConfirm = () => {
    const quotation = readForm();
    const earlier = findPossiblySaved(quotation.body);
    return earlier ? confirm(earlier) : unlessPaid(() => issue(quotation, confirm));
  };

  return shouldHideLifeQuotation() ? issueAndConfirm : issueAndShow;
}

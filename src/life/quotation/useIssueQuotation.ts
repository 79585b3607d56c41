import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {confirmsPlan, lifeHeaders, withMessage} from '@/core/lib/life/lifeSale';
import {getParams, route} from '@/core/navigation/navigate';
import {GENERATE_QUO_LIFE} from '@/core/net/endpoints';
import {isAnswerLost, POST} from '@/core/net/request';
import type {LifeQuotationItem} from '@/core/records/life';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {keepApplication} from '../application/keepApplication';
import {usePaidPlan} from '../application/usePaidPlan';
import {lifeQuotationBody, lifeQuotationItem, namedInsured} from './quotationBodies';
import {savePlan} from './savePlan';

/** Issues the quotation of a package for the insured as typed, and shows it. Who only confirms a plan saves it at once. */
export function useIssueQuotation(props: ScreenProps, form: FormScreen) {
  const {item: choice, flow} = getParams<'LifeDetailScene'>(props);
  const issue = useRequest(props);
  const save = useRequest(props);
  const unlessPaid = usePaidPlan(props);
  const confirms = confirmsPlan();

  /** What was sent to be saved, without an answer. It may have arrived, so the same plan keeps its number. */
  const unanswered = useRef<LifeQuotationItem>(undefined);
  const confirm = (item: LifeQuotationItem) =>
    save(
      async () => {
        const answer = await savePlan(item).catch((failure) => failure);
        unanswered.current = isAnswerLost(answer) ? item : undefined;
        return answer;
      },
      () => {
        form.markSent();
        route('LifePersonalInfoScene', {item, header: lifeHeaders.LifePersonalInfoScene});
      },
    );

  return () => {
    const assured = namedInsured(form.getLatest());
    const body = lifeQuotationBody(choice, assured);
    const known = unanswered.current;
    if (known && JSON.stringify(known.PDFObj) === JSON.stringify(body)) return confirm(known);
    const start = () =>
      issue(
        () => POST(GENERATE_QUO_LIFE, body).then(withMessage),
        (issued) => {
          const item = lifeQuotationItem(choice, assured, body, issued);
          keepApplication(item.quo_num, body);
          return confirms ? confirm(item) : route('LifeQuotationScene', {flow, item, header: 'ใบเสนอราคา'});
        },
      );
    return confirms ? unlessPaid(start) : start();
  };
}

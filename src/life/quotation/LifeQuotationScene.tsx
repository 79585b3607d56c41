/*
 * Shows the PDF of an issued quotation above the buttons for sharing it or going on. A chosen
 * action first passes through `unlessPaid`, which gets the quotation number and decides whether
 * `save` runs. `save` then stores the plan and opens the next screen. An item without a PDF
 * address leaves out the card but keeps the buttons.
 */
import {CardForm, ContentFoot, ContentNoScroll, ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {lifeHeaders} from '@/core/lib/life/lifeSale';
import {dispatch, getParams, route} from '@/core/navigation/navigate';
import {PdfView} from '@/platform/PdfView';
import {useUnlessPaid} from '../application/useUnlessPaid';
import {SAVE_ACTION, SharedQuotation} from './SharedQuotation';
import {savePlanToWaitingList} from './savePlanToWaitingList';

/** The screen with an issued life quotation, which the user can share, save for later, or turn into an application. */
const LifeQuotationScene = (props: ScreenProps) => {
  const {item} = getParams<'LifeQuotationScene'>(props);
  const request = useRequest(props);
  const unlessPaid = useUnlessPaid(props);
  // The action decides just where the user goes after the save: `SAVE_ACTION` leads to the waiting
  // list, any other value to the personal details.
  const save = (action: number) =>
    request(
      () => savePlanToWaitingList(item),
      () =>
        action === SAVE_ACTION
          ? dispatch('Wait', {item, flow: 'LIFE'}, true)
          : route('LifePersonalInfoScene', {item, header: lifeHeaders.LifePersonalInfoScene}),
    );
  return (
    <ContentNoScroll>
      <ContentScrollView>
        {item.quo_url && (
          <CardForm padding={0}>
            <PdfView source={item.quo_url} />
          </CardForm>
        )}
      </ContentScrollView>
      <ContentFoot>
        <SharedQuotation onRoute={(action) => unlessPaid(() => save(action), item.quo_num)} />
      </ContentFoot>
    </ContentNoScroll>
  );
};

export default screenWrapper()(LifeQuotationScene);

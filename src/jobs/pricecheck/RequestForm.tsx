import {useRef} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {Require} from '@/components/display/Require';
import {PicturePicker, type PicturePickerHandle} from '@/components/files/PicturePicker';
import {ContentScrollView, Row} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useLoad} from '@/components/screen/useLoad';
import {useRequest} from '@/components/screen/useRequest';
import {GET_DATA_FORM, GET_DEFAULT_KEY, SEND_CODE_NEW, SEND_CODE_TRANFER} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import type {PriceCheckFlow} from '@/core/records/priceCheck';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {ModalSuccess, type ModalSuccessHandle} from '@/dialogs/modals/jobs/ModalSuccess';
import {ModalCheckPrice, type ModalCheckPriceHandle} from '@/dialogs/modals/motor/ModalCheckPrice';
import {FormCards} from '@/forms/fields/FormCards';
import {form_code_new, form_code_tranfer} from '@/forms/motor/codes';
import {Text} from '@/platform/Text';
import {newWorkParts, takeoverParts} from './requestParts';
import {isPricedByApp, optionListAnswers, priceCheckFields} from './requestRules';
import {usePriceCheckForm} from './usePriceCheckForm';
import {type RequestScript, useSendPriceCheck} from './useSendPriceCheck';

interface RequestKind extends RequestScript {
  flow: PriceCheckFlow;
  form: readonly FormField[];
  /** Whether the form asks for the car's usage code. The app needs it to recognise cars that it can price itself. */
  hasCarCode: boolean;
}

/** The settings for code transfers and for new cover, keyed by the route of the form. */
const kinds: Readonly<Record<string, RequestKind>> = {
  CodeTranfer: {
    flow: 'CODE',
    form: form_code_tranfer,
    hasCarCode: false,
    script: SEND_CODE_TRANFER,
    parts: takeoverParts,
    needsStatus: true,
    list: 'code_tran',
  },
  CodeNew: {
    flow: 'NEW',
    form: form_code_new,
    hasCarCode: true,
    script: SEND_CODE_NEW,
    parts: newWorkParts,
    needsStatus: false,
    list: 'code_new',
  },
};

async function fetchPriceCheckLists(hasCarCode: boolean) {
  const [lists, defaults] = await Promise.all([GET(GET_DATA_FORM), hasCarCode ? GET(GET_DEFAULT_KEY) : undefined]);
  const refusal = [lists, defaults].find((response) => response?.success === false);
  return {
    success: !refusal && (!hasCarCode || !!defaults?.result),
    message: refusal?.message ?? '',
    result: {lists: lists.result, defaults: defaults?.result},
  };
}

const AUTO = 'เช็คเบี้ยออโต้';

/**
 * The form for requesting a price check for a car: from up to four insurers for new cover, or from one insurer for a
 * code transfer.
 */
const RequestForm = (props: ScreenProps) => {
  const kind = kinds[props.route.name];
  const picker = useRef<PicturePickerHandle>(null);
  const priceSearchDialog = useRef<ModalCheckPriceHandle>(null);
  const successDialog = useRef<ModalSuccessHandle>(null);
  const scrollView = useRef<ScrollViewInstance>(null);

  const screen = usePriceCheckForm(props, (field) => picker.current?.open(field));
  const {values: answers} = screen;
  const {result, load, ...loading} = useLoad(() => fetchPriceCheckLists(kind.hasCarCode), {
    onLoaded: ({lists, defaults}) => screen.set(optionListAnswers(lists, defaults)),
  });

  const request = useRequest(props);
  const sendOnce = useSendPriceCheck(kind);
  const sendToStaff = () =>
    request(
      () => sendOnce(answers),
      ({order_num}) => {
        screen.markSent();
        successDialog.current?.openModal(false, kind.flow, 'Code', 'โอนโค้ด/งานใหม่', order_num);
      },
    );
  const suggestPriceSearch = () =>
    priceSearchDialog.current?.openModal({
      title: `${answers.brand} สามารถเช็คเบี้ยได้ที่เมนู "${AUTO}"`,
      btn_title: AUTO,
      route_auto: 'AutoScene',
      params: {flow: 'AUTO', header: AUTO},
    });
  const send = () => (isPricedByApp(answers, result?.defaults ?? {}) ? suggestPriceSearch() : sendToStaff());

  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView} contentContainerStyle={styles.page}>
        {result ? (
          <FormCards
            cards={[{title: 'กรุณากรอกข้อมูลเพิ่มเช็คเบี้ย', form: priceCheckFields(kind.form, answers)}]}
            screen={screen}
            scrollView={scrollView}
            title="ยืนยัน"
            onNext={send}
          >
            <Row>
              <Text style={styles.hint}>กรุณาแนบเอกสารที่ 1</Text>
              <Require />
            </Row>
          </FormCards>
        ) : (
          <LoadState {...loading} onRetry={load} />
        )}
      </ContentScrollView>
      <PicturePicker ref={picker} onPicked={(picture, {ref = ''}) => screen.set({[ref]: picture})} />
      <ModalCheckPrice ref={priceSearchDialog} />
      <ModalSuccess ref={successDialog} />
    </KeyboardComponent>
  );
};

export default screenWrapper()(RequestForm);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  hint: {...fontStyle.Medium16, color: color.black},
});

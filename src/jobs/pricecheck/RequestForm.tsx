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
import {animationSlide} from '@/core/lib/animationSlide';
import {
  GET_DATA_FORM,
  GET_DEFAULT_KEY,
  GET_SERIES_BY_YEAR_KEY,
  SEND_CODE_NEW,
  SEND_CODE_TRANFER,
} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {PriceCheckFlow} from '@/core/records/priceCheck';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {ModalSuccess, type ModalSuccessHandle} from '@/dialogs/modals/jobs/ModalSuccess';
import {ModalCheckPrice, type ModalCheckPriceHandle} from '@/dialogs/modals/motor/ModalCheckPrice';
import {FormCards} from '@/forms/fields/FormCards';
import {useFormScreen} from '@/forms/fields/useFormScreen';
import {form_code_new, form_code_tranfer} from '@/forms/motor/codes';
import {Text} from '@/platform/Text';
import {newWorkParts, transferParts} from './requestParts';
import {
  initialPriceCheckAnswers,
  isPricedByApp,
  optionListAnswers,
  priceCheckFields,
  priceCheckPatch,
} from './requestRules';
import {type RequestScript, useSendPriceCheck} from './useSendPriceCheck';

interface RequestKind extends RequestScript {
  flow: PriceCheckFlow;
  form: readonly FormField[];
  /**
   * Whether the form also asks for the usage code of the car, by which the app recognizes cars that it can price
   * itself.
   */
  hasCarCode: boolean;
}

/** The kinds of price checks, keyed by the route of their form. */
const kinds: Readonly<Record<string, RequestKind>> = {
  CodeTranfer: {
    flow: 'CODE',
    form: form_code_tranfer,
    hasCarCode: false,
    script: SEND_CODE_TRANFER,
    parts: transferParts,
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
  const refused = [lists, defaults].find((answer) => answer?.success === false);
  return {
    success: !refused && (!hasCarCode || !!defaults?.result),
    message: refused?.message ?? '',
    result: {lists: lists.result, defaults: defaults?.result},
  };
}

const AUTO = 'เช็คเบี้ยออโต้';

/** A form to request a price check for a car: from one insurer to take over a policy, or from several for new cover. */
const RequestForm = (props: ScreenProps) => {
  const kind = kinds[props.route.name];
  const picker = useRef<PicturePickerHandle>(null);
  const priced = useRef<ModalCheckPriceHandle>(null);
  const success = useRef<ModalSuccessHandle>(null);
  const page = useRef<ScrollViewInstance>(null);
  const warn = (header: string) => props.openFlashMessage({type: 'warn', header});

  const {result, load, ...loading} = useLoad(() => fetchPriceCheckLists(kind.hasCarCode), {
    onLoaded: ({lists, defaults}) => screen.set(optionListAnswers(lists, defaults)),
  });

  const models = useRequest(props, {latestWins: true});
  /** Changes the brand once its models have loaded. If they fail to load, the old brand stays selected. */
  const changeBrand = (brand: string) =>
    models(
      () => POST(GET_SERIES_BY_YEAR_KEY, {brand}),
      (data_series) => screen.set({brand, model: '', data_series}),
    );
  const screen = useFormScreen(() => initialPriceCheckAnswers(sessionStore.cuscode), {
    onChange(change, {brand}) {
      if (change.ref === 'brand') {
        if (change.value !== brand) void changeBrand(String(change.value));
        return false;
      }
      if (change.field.type === 'RADIO') animationSlide();
      return priceCheckPatch(change);
    },
    onNoOptions({ref}) {
      if (ref !== 'model') return;
      const {brand} = screen.getLatest();
      warn(brand ? `ไม่พบรุ่นรถยนต์ของ ${brand}` : 'กรุณาเลือกยี่ห้อรถยนต์ก่อน');
    },
    onFile: (field) => picker.current?.open(field),
  });

  const {values: answers} = screen;

  const request = useRequest(props);
  const sendOnce = useSendPriceCheck(kind);
  const send = () => {
    const {brand} = answers;
    if (isPricedByApp(answers, result?.defaults ?? {}))
      return priced.current?.openModal({
        title: `${brand} สามารถเช็คเบี้ยได้ที่เมนู "${AUTO}"`,
        btn_title: AUTO,
        route_auto: 'AutoScene',
        params: {flow: 'AUTO', header: AUTO},
      });
    return request(
      () => sendOnce(answers),
      ({order_num}) => {
        screen.markSent();
        success.current?.openModal(false, kind.flow, 'Code', 'โอนโค้ด/งานใหม่', order_num);
      },
    );
  };

  return (
    <KeyboardComponent>
      <ContentScrollView ref={page} contentContainerStyle={styles.page}>
        {result ? (
          <FormCards
            cards={[{title: 'กรุณากรอกข้อมูลเพิ่มเช็คเบี้ย', form: priceCheckFields(kind.form, answers)}]}
            screen={screen}
            page={page}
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
      <ModalCheckPrice ref={priced} />
      <ModalSuccess ref={success} />
    </KeyboardComponent>
  );
};

export default screenWrapper()(RequestForm);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  hint: {...fontStyle.Medium16, color: color.black},
});

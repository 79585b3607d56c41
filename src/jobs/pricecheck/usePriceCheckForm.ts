import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {animationSlide} from '@/core/lib/animationSlide';
import {GET_SERIES_BY_YEAR_KEY} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormField} from '@/core/types/form';
import {type FormScreen, useAnswers, useFormFields} from '@/forms/fields/useFormScreen';
import type {RequestAnswers} from './requestAnswers';
import {initialPriceCheckAnswers, priceCheckPatch} from './requestRules';

/**
 * Manages the answers of a price check's form.
 * @param onFile called when the tile of a document or photo is pressed
 */
export function usePriceCheckForm(props: ScreenProps, onFile: (field: FormField) => void): FormScreen<RequestAnswers> {
  const request = useRequest(props, {latestWins: true});
  const answers = useAnswers(() => initialPriceCheckAnswers(sessionStore.cuscode));

  /** Changes the brand once its models have loaded. If they fail to load, the old brand stays selected. */
  const changeBrand = (brand: string) =>
    request(
      () => POST(GET_SERIES_BY_YEAR_KEY, {brand}),
      (data_series) => answers.set({brand, model: '', data_series}),
    );

  return useFormFields(answers, {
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
      const {brand} = answers.getLatest();
      props.openFlashMessage({type: 'warn', header: brand ? `ไม่พบรุ่นรถยนต์ของ ${brand}` : 'กรุณาเลือกยี่ห้อรถยนต์ก่อน'});
    },
    onFile,
  });
}

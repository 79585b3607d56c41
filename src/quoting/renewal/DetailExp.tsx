import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {CardInsurerFiles} from '@/components/cards/CardInsurerFiles';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CheckboxCustom} from '@/components/inputs/CheckboxCustom';
import {CardForm, ContentPinkLight, ContentScrollView} from '@/components/layout';
import {type ScreenProps, screenWrapper} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {RBInfoCodeDetail, type RBInfoCodeDetailHandle} from '@/components/sheets/RBInfoCodeDetail';
import {SelectForm} from '@/components/sheets/SelectForm';
import {findMissingByKeys} from '@/core/forms/missing';
import {getParams, route} from '@/core/navigation/navigate';
import {POST} from '@/core/net/request';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {AccorCustomer} from '@/dialogs/cards/jobs/AccorCustomer';
import {AccorCustomerNonMotor} from '@/dialogs/cards/jobs/AccorCustomerNonMotor';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {coverFields, discountFieldsUnlessCustomer} from '@/forms/motor/quotation';
import {tooHighDiscountMessage} from '@/forms/motor/tooHighDiscountMessage';
import {instalmentFields} from '@/forms/payment/useInstalmentTable';
import {Text} from '@/platform/Text';
import {buildRenewal, GARAGE, hasOffer, type OfferSwitch, type RenewalAnswers, renewalRequest} from './renewal';
import {canChooseCoverClass, useRenewalForm} from './useRenewalForm';

interface OfferBoxProps {
  name: OfferSwitch;
  label: string;
  screen: FormScreen<RenewalAnswers>;
}

/** A checkbox to accept another insurer's offer instead of the current insurer's. */
function OfferBox({name, label, screen}: OfferBoxProps) {
  const field = {ref: name, label, type: 'CHECKBOX'};
  const change = (_: string, isChecked: boolean) => screen.field.onChangeText?.(name, isChecked, field);
  return <CheckboxCustom item={field} value={screen.values[name]} onChangeText={change} />;
}

interface RenewalOptionsProps {
  screen: FormScreen<RenewalAnswers>;
  renewal: ReturnType<typeof buildRenewal>;
  hasClasses: boolean;
}

/** The fields for the quotation's cover, discount and instalments. */
function RenewalOptions({screen, renewal, hasClasses}: RenewalOptionsProps) {
  const discount = discountFieldsUnlessCustomer();
  return (
    <CardForm viewStyle={styles.options}>
      {renewal.isMotor && (
        <View>
          <FormFields form={coverFields(hasClasses)} screen={screen} />
        </View>
      )}
      {discount.length > 0 && (
        <View>
          <HeadLine title="ส่วนลดลูกค้า" />
          <FormFields form={discount} screen={screen} />
        </View>
      )}
      {renewal.canPayByInstalments && (
        <View>
          <HeadLine title="ใบเสนอราคา" />
          <FormFields form={instalmentFields(screen.values)} screen={screen} />
        </View>
      )}
    </CardForm>
  );
}

/** Shows an expiring policy, and issues the quotation for its renewal. */
const DetailExp = (props: ScreenProps) => {
  const {item} = getParams<'DetailExp'>(props);
  const {bill_exp, kpi_status, current_transfer_company, status} = item;
  const request = useRequest(props);
  const covers = useRef<RBInfoCodeDetailHandle>(null);
  const screen = useRenewalForm(props, item);
  const {values, getLatest} = screen;
  const renewal = buildRenewal(item, values);
  const {isMotor, flow, type_insure, isQuotable} = renewal;
  const hasThaisriOffer = hasOffer(item, 'thaiSri_change');
  const hasMuangthaiOffer = hasOffer(item, 'muangthai_change') && renewal.repair_type === GARAGE;

  const quote = () => {
    const [path, body] = renewalRequest(buildRenewal(item, getLatest()), getLatest());
    return request(
      () => POST(path, body),
      ({url, url_img, filename}) =>
        route('Quotation', {header: '', item: {...body, quo_url: url, quo_img: url_img, filename}, files: [url]}),
    );
  };

  const card = {item: renewal, onPress: () => covers.current?.open(renewal)};
  return (
    <KeyboardComponent>
      <ContentScrollView contentContainerStyle={styles.page}>
        {isMotor ? (
          <AccorCustomer {...card} />
        ) : (
          <AccorCustomerNonMotor {...card} flow={flow} type_insure={type_insure} />
        )}
        {kpi_status === 'yes' && (
          <CardForm>
            <OfferBox name="confirm_kpi" label="แจ้งงาน กรุงไทยพาณิชย์ เพื่อได้เบี้ยที่ถูกกว่า" screen={screen} />
          </CardForm>
        )}
        {renewal.isWithoutInstalments && (
          <ContentPinkLight>
            <Text style={styles.notice}>
              {`${current_transfer_company} ไม่สามารถผ่อนได้`}
              {(hasThaisriOffer || hasMuangthaiOffer) && ' \nหากต้องการแจ้งงานผ่อน สามารถโอนย้ายไป 2 บริษัท'}
            </Text>
            {hasThaisriOffer && <OfferBox name="thaiSri_change" label="ไทยศรีประกันภัย" screen={screen} />}
            {hasMuangthaiOffer && <OfferBox name="muangthai_change" label="เมืองไทยประกันภัย" screen={screen} />}
          </ContentPinkLight>
        )}
        {!isQuotable && status !== 'reject' && (
          <ContentPinkLight>
            <Text isBalanced style={styles.notice}>
              กรุณาติดต่อเจ้าหน้าที่คูฟเพื่อขอใบเสนอราคาต่ออายุ
            </Text>
          </ContentPinkLight>
        )}
        {bill_exp && <CardInsurerFiles files={[bill_exp]} shared />}
        {isQuotable && (
          <>
            <RenewalOptions screen={screen} renewal={renewal} hasClasses={canChooseCoverClass(item)} />
            <FormButton
              title="ออกใบเสนอราคา"
              disabledReason={
                tooHighDiscountMessage(values.discount, renewal.amount_inc_prb) ??
                findMissingByKeys(['condition_install'], instalmentFields(values), values)?.why
              }
              onNext={quote}
            />
          </>
        )}
      </ContentScrollView>
      <SelectForm {...screen.sheet} />
      <RBInfoCodeDetail ref={covers} />
    </KeyboardComponent>
  );
};

export default screenWrapper()(DetailExp);

const styles = StyleSheet.create({
  page: {gap: normalize(12)},
  options: {gap: normalize(12)},
  notice: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
});

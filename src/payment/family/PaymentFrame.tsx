import {useRef, useState} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {SubmittedJobCard} from '@/components/cards/SubmittedJobCard';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRowCoupon} from '@/components/inputs/LabelRowCoupon';
import {CardForm, ContentPinkLight, ContentScrollView, PADDING} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBackRoute} from '@/components/screen/useBackRoute';
import {SelectForm} from '@/components/sheets/SelectForm';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {isSet} from '@/core/forms/given';
import {isHandedIn} from '@/core/lib/jobs/status';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FormFields} from '@/forms/fields/FormFields';
import {Text} from '@/platform/Text';
import {heldBack, missingChoice} from './changePayment';
import {PaymentStep} from './PaymentStep';
import {PaymentSummary} from './PaymentSummary';
import type {PaymentSettings} from './paymentSettings';
import {TakingPart} from './TakingPart';
import {usePayment} from './usePayment';

/** A date that isn't broken at its dashes. */
const onOneLine = (date: string) => date.replaceAll('-', '\u2060-\u2060');

interface PaymentFrameProps extends ScreenProps {
  settings: PaymentSettings;
}

/** What the payment screens have in common: the choices, what they cost, and the part that takes the money. */
export function PaymentFrame(props: PaymentFrameProps) {
  const [opening, setOpening] = useState(1);
  return <OpenFrame key={opening} reopen={() => setOpening(opening + 1)} {...props} />;
}

/** The same from one load of the quotation to the next. */
function OpenFrame({settings, reopen, ...props}: PaymentFrameProps & {reopen: () => void}) {
  useBackRoute(getParams<'PaymentLifeScene'>(props).backTo);
  const {screen, load, user, hasTeleLimit, part, onOffer, onConfirm} = usePayment(settings, props, reopen);
  const {values} = screen;
  const {item, flow} = part;
  const {Customer, Choices, showsItem, day} = settings.line;
  const {isPay} = values;
  const scroll = useRef<ScrollViewInstance>(null);
  const choicesTop = useRef(0);

  if (!load.result)
    return (
      <ContentScrollView>
        <LoadState {...load} onRetry={load.load} />
      </ContentScrollView>
    );

  const customer = (
    <Customer item={showsItem ? item : load.result.values} flow={flow} type_insure={load.result.values.type_insure} />
  );
  if (isHandedIn(values.status))
    return (
      <ContentScrollView>
        <SubmittedJobCard status={values.status} flow={flow} />
        {customer}
      </ContentScrollView>
    );

  const offer = isPay ? undefined : settings.offer(values, user);
  const chosen = offer && values[offer.ref as 'select_coupon' | 'select_product'];
  const discount = (!isPay && settings.discount?.(values)) || [];
  const lessDiscount = discount.length ? heldBack(values, hasTeleLimit) : undefined;
  const noDiscount = isPay ? undefined : settings.discountRefusal?.(values);
  const {choice_fields = []} = values;
  const form = settings.form?.(choice_fields, values, user) ?? choice_fields;
  const missing = missingChoice(values, form, day);
  const isPaying = Boolean(isPay || values.confirmPayment);
  const reveal = (y: number) => scroll.current?.scrollTo({y: y - PADDING});

  return (
    <KeyboardComponent>
      <ContentScrollView ref={scroll}>
        {customer}
        <CardForm
          index={1}
          onLayout={({nativeEvent}) => {
            choicesTop.current = nativeEvent.layout.y;
          }}
        >
          <HeadLine title="กรุณากรอกรายละเอียด" />
          {isSet(values.IdCarCheck) && (
            <ContentPinkLight style={styles.notice}>
              <Text style={styles.plate}>{`ทะเบียน ${values.idcar}`}</Text>
              <Text style={styles.text}>มีประวัติการยกเลิกจากหน้าทวงหนี้ สามารถผ่อนได้สูงสุด 3 งวดเท่านั้น</Text>
            </ContentPinkLight>
          )}
          <Choices form={form} screen={screen} />
        </CardForm>
        <CardForm index={1}>
          <PaymentSummary blocks={settings.summary(values, user)} values={values} />
          {lessDiscount && <Text style={[styles.text, styles.less]}>{lessDiscount}</Text>}
          {offer && (
            <LabelRowCoupon
              item={{
                label: offer.label,
                value: chosen || (offer.ref === 'select_coupon' ? 'เลือกคูปอง' : 'เลือกของแถม'),
                valueStyle: chosen ? {...offer.valueStyle} : {color: color.gray},
              }}
              rowStyle={styles.offer}
              onPress={() => onOffer(offer.ref ?? '')}
            />
          )}
          <FormFields form={discount} screen={screen} />
          {noDiscount && <Text style={[styles.text, styles.offer]}>{noDiscount}</Text>}
        </CardForm>

        <PaymentStep key={String(isPaying)} onOpen={isPaying && values.date_warranty ? reveal : undefined}>
          {isPaying ? (
            <TakingPart {...{settings, screen, part}} />
          ) : (
            <CardForm index={1}>
              {missing ? (
                <Text style={styles.missing}>{` กรุณาเลือก${missing}เพื่อทำรายการต่อ`}</Text>
              ) : (
                <Text style={styles.text}>
                  {`โปรดตรวจสอบความถูกต้อง${day ?? 'วันคุ้มครอง'} `}
                  <Text style={styles.day}>{onOneLine(convertStrToFormat(values.date_warranty, 'date_war'))}</Text>
                  {'\nก่อนกดทำรายการ'}
                </Text>
              )}
              <NextButton
                title="ทำรายการต่อ"
                isComplete={!missing}
                onNext={onConfirm}
                showMissing={() => {
                  reveal(choicesTop.current);
                  openFlashMessage({type: 'warn', header: `กรุณาเลือก${missing}`});
                }}
              />
            </CardForm>
          )}
        </PaymentStep>
      </ContentScrollView>
      <SelectForm {...screen.sheet} />
    </KeyboardComponent>
  );
}

const styles = StyleSheet.create({
  offer: {marginTop: normalize(16)},
  less: {marginTop: normalize(8)},
  notice: {marginTop: normalize(10)},
  plate: {...fontStyle.Bold18, color: color.red_main},
  text: {...fontStyle.Regular18, color: color.gray_input, textAlign: 'center'},
  day: {...fontStyle.Bold18, color: color.black},
  missing: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
});

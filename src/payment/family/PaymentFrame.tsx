import {type ReactNode, useState} from 'react';
import {StyleSheet} from 'react-native';
import {SubmittedJobCard} from '@/components/cards/SubmittedJobCard';
import {KeyboardComponent} from '@/components/display/KeyboardComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, ContentPinkLight, ContentScrollView, PADDING} from '@/components/layout';
import {LoadState} from '@/components/lists/LoadState';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBackRoute} from '@/components/screen/useBackRoute';
import {SelectForm} from '@/components/sheets/SelectForm';
import {isSet} from '@/core/forms/given';
import {isSubmittedStatus} from '@/core/lib/jobs/status';
import {getParams} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {trackPartView} from '@/kit/base/partViews';
import {Text} from '@/platform/Text';
import {ConfirmChoices} from './ConfirmChoices';
import {missingChoiceLabel} from './changePayment';
import {PaymentChannel} from './PaymentChannel';
import {PaymentStep} from './PaymentStep';
import type {PaymentSettings} from './paymentSettings';
import {SummaryCard} from './SummaryCard';
import {usePayment} from './usePayment';

interface PaymentFrameProps extends ScreenProps {
  settings: PaymentSettings;
}

/** Content of a payment screen: the user's choices, the resulting amounts, and the component that takes the payment. */
export function PaymentFrame(props: PaymentFrameProps) {
  const [opening, setOpening] = useState(1);
  return <LoadedFrame key={opening} reopen={() => setOpening(opening + 1)} {...props} />;
}

/**
 * Loads a quotation and renders its payment, or a link to the job tracking if its job has already been submitted.
 * Remounted when the quotation has to be reloaded.
 */
function LoadedFrame({settings, reopen, ...props}: PaymentFrameProps & {reopen: () => void}) {
  useBackRoute(getParams<'PaymentLifeScene'>(props).backTo);
  const payment = usePayment(settings, props, reopen);
  const {load, screen, channelProps} = payment;
  const {item, flow} = channelProps;
  const {Customer, showsItem} = settings.line;

  if (!load.result)
    return (
      <ContentScrollView>
        <LoadState {...load} onRetry={load.load} />
      </ContentScrollView>
    );

  const {values} = load.result;
  const customer = <Customer item={showsItem ? item : values} flow={flow} type_insure={values.type_insure} />;
  const {status} = screen.values;
  if (isSubmittedStatus(status))
    return (
      <ContentScrollView>
        <SubmittedJobCard status={status} flow={flow} />
        {customer}
      </ContentScrollView>
    );
  return <PaymentForm settings={settings} payment={payment} customer={customer} />;
}

/** Key in `partViews` of the card with the user's choices. */
const CHOICES = 'choices';

interface PaymentFormProps {
  settings: PaymentSettings;
  payment: ReturnType<typeof usePayment>;
  /** The element that shows the customer's data. */
  customer: ReactNode;
}

function PaymentForm({settings, payment, customer}: PaymentFormProps) {
  const {screen, user, calculatedValues, hasTeleLimit, channelProps, onOffer, onConfirm} = payment;
  const {values} = screen;
  const {Choices, dayLabel} = settings.line;
  // Derived from the calculated values, as the calculation may still correct the latest choice.
  const form = settings.choiceFields(calculatedValues, user);
  const isPaying = Boolean(values.isPay || values.confirmPayment);

  const {scrollView, partViews, showMissing} = useScrollToMissing({missing: {card: CHOICES}});
  const scrollTo = (y: number) => scrollView.current?.scrollTo({y: y - PADDING});

  return (
    <KeyboardComponent>
      <ContentScrollView ref={scrollView}>
        {customer}
        <CardForm {...trackPartView(partViews, CHOICES)} index={1}>
          <HeadLine title="กรุณากรอกรายละเอียด" />
          {isSet(values.IdCarCheck) && (
            <ContentPinkLight style={styles.notice}>
              <Text style={styles.plate}>{`ทะเบียน ${values.idcar}`}</Text>
              <Text style={styles.text}>มีประวัติการยกเลิกจากหน้าทวงหนี้ สามารถผ่อนได้สูงสุด 3 งวดเท่านั้น</Text>
            </ContentPinkLight>
          )}
          <Choices form={form} screen={screen} />
        </CardForm>
        <SummaryCard settings={settings} user={user} screen={screen} hasTeleLimit={hasTeleLimit} onOffer={onOffer} />

        <PaymentStep key={String(isPaying)} onOpen={isPaying && values.date_warranty ? scrollTo : undefined}>
          {isPaying ? (
            <PaymentChannel settings={settings} screen={screen} channelProps={channelProps} />
          ) : (
            <ConfirmChoices
              values={values}
              missing={missingChoiceLabel(values, form, dayLabel)}
              dayLabel={dayLabel}
              onConfirm={onConfirm}
              showMissing={showMissing}
            />
          )}
        </PaymentStep>
      </ContentScrollView>
      <SelectForm {...screen.sheet} />
    </KeyboardComponent>
  );
}

const styles = StyleSheet.create({
  notice: {marginTop: normalize(10)},
  plate: {...fontStyle.Bold18, color: color.red_main},
  text: {...fontStyle.Regular18, color: color.gray_input, textAlign: 'center'},
});

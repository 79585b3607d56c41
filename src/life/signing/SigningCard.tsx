import {StyleSheet} from 'react-native';
import {HeadType} from '@/components/headers/HeadLine';
import {CardForm, ContentPinkLight} from '@/components/layout';
import {isSet} from '@/core/forms/given';
import type {LifeSigningRecord, SignMethod} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import type {ServerFlag} from '@/core/types/records';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {Life_sign} from '@/forms/life/lifeSign';
import {Text} from '@/platform/Text';
import {CardSign, type CardSignProps} from './CardSign';
import {AWAITING_MESSAGE, isAwaitingOnlineSignatures, needsSigningPlace} from './signingRules';

interface SigningCardProps extends Pick<CardSignProps, 'setSign' | 'openLoading' | 'onShare' | 'onSetAltSign'> {
  record: LifeSigningRecord;
  method: SignMethod;
  /** The form with the place where the application is signed. */
  form: FormScreen<{location: string}>;
  /** Whether the user is a life agent, who can sign as well. */
  isAgent: boolean;
  /** Whether the signatures are shown. `false` while a required place of signing is missing. */
  canSign: boolean;
  /** Whether the customer signs the printed document. */
  isOnPaper: boolean;
}

/** The card for signing an application. If the place of signing is required, the user has to enter it first. */
export function SigningCard({record, method, form, isAgent, canSign, isOnPaper, ...actions}: SigningCardProps) {
  /** Returns "-" for a signature, as `CardSign` doesn't display it; an empty string if it is missing or on paper. */
  const toSignature = (isSigned: ServerFlag) => (isSet(isSigned) && !isOnPaper ? '-' : '');
  return (
    <CardForm viewStyle={styles.card}>
      <HeadType title="ลงนามผู้เอาประกัน" />
      {needsSigningPlace(record, isAgent) && <FormFields form={Life_sign} screen={form} />}
      {canSign && (
        <CardSign
          {...actions}
          agent={isAgent}
          payer={isSet(record.require_payer)}
          sign_agent={toSignature(record.is_agent_sign)}
          sign_beneficiary={toSignature(record.is_main_sign)}
          sign_payer={toSignature(record.is_payer_sign)}
          sign_method={method}
          alt_sign={isOnPaper}
        />
      )}
      {isAwaitingOnlineSignatures(record) && (
        <ContentPinkLight>
          <Text style={styles.waiting}>{AWAITING_MESSAGE}</Text>
        </ContentPinkLight>
      )}
    </CardForm>
  );
}

const styles = StyleSheet.create({
  card: {gap: normalize(12)},
  waiting: {...fontStyle.Medium16, color: color.red_main, textAlign: 'center'},
});

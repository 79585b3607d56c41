/*
 * Shows the card for choosing a signing method and three signing cards for different methods and
 * signers. Each signing card keeps its own signatures and consent, so signing in one leaves the
 * others unchanged.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {CardForm, PADDING} from '@/components/layout';
import type {SignMethod} from '@/core/records/life';
import {CardSelectSign} from '@/life/signing/CardSelectSign';
import {CardSign} from '@/life/signing/CardSign';

/** The card for signing a life insurance application. Remembers who has signed. */
function Signing({sign_method, agent, payer}: {sign_method: SignMethod; agent: boolean; payer: boolean}) {
  // Maps a signer to the uri of the signature. The payer starts with '-', so that entry is filled
  // from the outset, while the agent and beneficiary are missing and are passed on as empty texts.
  // Signing again replaces that signer's uri and keeps the rest.
  const [signed, setSigned] = useState<Record<string, string>>({payer: '-'});
  // Passed down as alt_sign and changed only through onSetAltSign.
  const [agreed, setAgreed] = useState(false);
  return (
    <CardForm>
      <CardSign
        sign_method={sign_method}
        agent={agent}
        payer={payer}
        sign_agent={signed.agent ?? ''}
        sign_beneficiary={signed.beneficiary ?? ''}
        sign_payer={signed.payer ?? ''}
        alt_sign={agreed}
        setSign={(signer, {uri}) => setSigned({...signed, [signer]: uri})}
        onShare={() => console.info('share')}
        onSetAltSign={setAgreed}
      />
    </CardForm>
  );
}

/** Cards for selecting a signing method and for signing a life insurance application. */
export default () => (
  <SafeAreaProvider>
    <ScrollView contentContainerStyle={{gap: PADDING, padding: PADDING}}>
      <CardSelectSign onSelect={(method) => console.info(method)} />
      <Signing sign_method="offline" agent={false} payer={false} />
      <Signing sign_method="offline" agent payer />
      <Signing sign_method="online" agent payer />
    </ScrollView>
  </SafeAreaProvider>
);

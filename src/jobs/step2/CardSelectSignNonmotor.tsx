/*
 * Renders a pink tile and, next to it, the signature dialog that the tile opens. A press reaches
 * the dialog through a ref and passes the signer's code along. The drawn signature isn't stored
 * here: the dialog gets the parent's `setSign` directly, so the parent owns the result.
 */
import {useRef} from 'react';
import {Image, StyleSheet} from 'react-native';
import {ContentPinkLight, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {ModalNonSign} from '@/dialogs/modals/jobs/ModalNonSign';
import type {SignatureDialogHandle, SignatureDialogProps} from '@/dialogs/modals/signature/SignatureDialog';
import {Text} from '@/platform/Text';

/** Code for the policyholder, whose signature is stored as `sign_beneficiary`. */
const SIGNER = 'beneficiary';

/** A tile that opens the signature pad for the policyholder. */
export function CardSelectSignNonmotor({setSign}: Pick<SignatureDialogProps, 'setSign'>) {
  // The dialog is opened by a call, not by a prop, so no open flag is kept here. The ref is null
  // until the dialog has mounted, and `?.` then makes a press do nothing.
  const pad = useRef<SignatureDialogHandle>(null);
  return (
    <>
      <ContentPinkLight style={styles.tile}>
        <Touchable style={styles.area} onPress={() => pad.current?.open(SIGNER)}>
          <Image source={icon.sign} resizeMode="contain" style={styles.icon} />
          <Text style={styles.text}>แนบลายเซ็น*</Text>
        </Touchable>
      </ContentPinkLight>
      <ModalNonSign ref={pad} setSign={setSign} />
    </>
  );
}

const styles = StyleSheet.create({
  tile: {alignSelf: 'center', width: normalize(130), height: normalize(100), padding: 0},
  area: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: normalize(6)},
  icon: {width: normalize(35), height: normalize(35)},
  text: {fontSize: size.s18, color: color.black2, textAlign: 'center'},
});

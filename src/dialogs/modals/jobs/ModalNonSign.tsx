import {SignatureDialog, type SignatureDialogProps} from '@/dialogs/modals/signature/SignatureDialog';

/** Dialog for the signature of the policyholder on a non-motor job. */
export const ModalNonSign = (props: SignatureDialogProps) => (
  <SignatureDialog {...props} name="ModalNonSign" title="ลงลายมือชื่อผู้เอาประกัน" />
);

import {SignatureDialog, type SignatureDialogProps} from '@/dialogs/modals/signature/SignatureDialog';

/** The signature of the insured person of a non-motor job. */
export const ModalNonSign = (props: SignatureDialogProps) => (
  <SignatureDialog {...props} name="ModalNonSign" title="ลงลายมือชื่อผู้เอาประกัน" />
);

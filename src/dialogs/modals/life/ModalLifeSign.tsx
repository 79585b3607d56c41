import {SignatureDialog, type SignatureDialogProps} from '@/dialogs/modals/signature/SignatureDialog';

const signers: Record<string, string> = {
  beneficiary: 'ผูัเอาประกัน',
  payer: 'ผู้ชำระเบี้ย',
  agent: 'นายหน้าประกันชีวิต',
};

/** Dialog for a signature on a life insurance application: by the insured person, the premium payer or the agent. */
export const ModalLifeSign = ({signer = '', ...props}: SignatureDialogProps & {signer?: string}) => (
  <SignatureDialog {...props} name="ModalLifeSign" title={`ลงลายมือชื่อ${signers[signer] ?? 'ผู้เอาประกัน'}`} />
);

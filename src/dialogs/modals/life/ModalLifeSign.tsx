import {SignatureDialog, type SignatureDialogProps} from '@/dialogs/modals/signature/SignatureDialog';

const signers: Record<string, string> = {
  beneficiary: 'ผูัเอาประกัน',
  payer: 'ผู้ชำระเบี้ย',
  agent: 'นายหน้าประกันชีวิต',
};

/** A signature on a life application: of the insured person, of who pays the premium, or of the agent. */
export const ModalLifeSign = ({signer = '', ...props}: SignatureDialogProps & {signer?: string}) => (
  <SignatureDialog {...props} name="ModalLifeSign" title={`ลงลายมือชื่อ${signers[signer] ?? 'ผู้เอาประกัน'}`} />
);

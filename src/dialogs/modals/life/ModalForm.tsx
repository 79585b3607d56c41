import {type ReactNode, type Ref, useImperativeHandle} from 'react';
import {StyleSheet} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {normalize} from '@/core/scaling';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {CloseMark} from './CloseMark';

export interface ModalFormHandle extends ModalHandle {
  closeModal(): void;
}

interface ModalFormProps {
  ref?: Ref<ModalFormHandle>;
  /** `company_name` is the title of the dialog. `disabled` disables the confirm button. */
  state: {company_name?: string; disabled?: boolean};
  renderForm: () => ReactNode;
  /** Called when the user wants to close the dialog. The caller has to close it with `closeModal`. */
  close: () => void;
  /** Called when the user has confirmed the form. */
  onRoute: () => void;
}

/** Dialog with the form that `renderForm` returns, and a confirm button. */
export function ModalForm({ref, state, renderForm, close, onRoute}: ModalFormProps) {
  const dialog = useDialog('ModalForm');
  useImperativeHandle(ref, () => ({openModal: dialog.open, closeModal: dialog.close}));
  return (
    <DialogFrame dialog={dialog} onClose={close}>
      <DialogCard
        style={styles.panel}
        contentStyle={styles.content}
        foot={
          <FormButton
            title="ยืนยัน"
            disabledReason={state.disabled && 'กรุณากรอกข้อมูล'}
            style={styles.confirm}
            onNext={onRoute}
          />
        }
      >
        <HeadLine title={state.company_name} lineWidth="70%" right={<CloseMark onPress={close} />} />
        {renderForm()}
      </DialogCard>
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  panel: {width: normalize(350), minHeight: 0, borderRadius: normalize(5), backgroundColor: '#F0F0F0'},
  content: {alignItems: 'stretch', gap: normalize(12)},
  confirm: {alignSelf: 'center', width: normalize(150)},
});

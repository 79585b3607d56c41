import {useRef} from 'react';
import {ScrollView} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ModalPolicy, type ModalPolicyHandle} from '@/dialogs/modals/ModalPolicy';

/** A button for each dialog. */
export default function Dialogs() {
  const policy = useRef<ModalPolicyHandle>(null);
  return (
    <ScrollView contentContainerStyle={{padding: 16}}>
      <ButtonMain title="ModalPolicy" onPress={() => policy.current?.openModal()} />
      <ModalPolicy ref={policy} />
    </ScrollView>
  );
}

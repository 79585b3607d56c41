import {Asset} from 'expo-asset';
import {icon} from '@/core/theme/icons';
import {ModalgetReward} from '@/dialogs/modals/sales/ModalgetReward';
import {ModalTutorial} from '@/dialogs/modals/sales/ModalTutorial';
import {Modalwarning} from '@/dialogs/modals/sales/Modalwarning';
import {OpenedBox} from '@/sales/games/boxes/OpenedBox';
import {ControlledDialog, Sample} from '../Sample';

const prizes = [
  ['reward', 'บัตรน้ำมัน 500 บาท', icon.coupon],
  ['empty', 'ขอบคุณที่ร่วมสนุก', icon.sad],
] as const;

/** Dialogs of the reward games. */
export const GameDialogs = () => (
  <>
    <Sample name="ModalTutorial">{(ref) => <ModalTutorial ref={ref} />}</Sample>
    {prizes.map(([type, name, picture]) => (
      <Sample key={type} name={`ModalgetReward ${type}`} values={[Asset.fromModule(picture).uri, type, name]}>
        {(ref) => <ModalgetReward ref={ref} />}
      </Sample>
    ))}
    <Sample name="Modalwarning" values={['สิทธิ์ของคุณไม่พอในการลุ้นรางวัล', 2000]}>
      {(ref) => <Modalwarning ref={ref} />}
    </Sample>
    <Sample name="OpenedBox">
      {(ref) => (
        <ControlledDialog ref={ref}>
          {(visible, onClose) => (
            <OpenedBox
              visible={visible}
              onClose={onClose}
              id={1}
              reward={{
                id_reward: 1,
                type: 'reward',
                r_priority: 1,
                r_name: prizes[0][1],
                uri: Asset.fromModule(prizes[0][2]).uri,
              }}
            />
          )}
        </ControlledDialog>
      )}
    </Sample>
  </>
);

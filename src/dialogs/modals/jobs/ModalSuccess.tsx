import {type Ref, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {findMenuItemLabel} from '@/constants/menus/findMenuItemLabel';
import {getFlow} from '@/core/lib/jobs/flows';
import {dispatch} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {startReadingTimer} from '@/core/startReadingTimer';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {styles} from '@/dialogs/frame/modalStyles';
import {type Dialog, type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {LineContact} from '@/dialogs/modals/contact/contacts';
import {useInView} from '@/kit/base/useInView';
import {Text} from '@/platform/Text';

interface StaffContact {
  contacts?: {line?: string; line_name?: string};
}

type Values = [
  /** Whether the job has earned a play in the reward games. The dialog doesn't offer it to tele-sales staff. */
  reward: boolean,
  /** Code of the line of business. After a price check: "CODE" for a code transfer, "NEW" for new cover. */
  flow: string | undefined,
  /** Route name of the list in which the job or price check can be tracked. */
  route: RouteName,
  /** Label of the button that opens the list. */
  label: string,
  quo_num: string,
  /** Staff who help with the next steps of a life insurance application. */
  contacts: readonly StaffContact[],
];

export type ModalSuccessHandle = ModalHandle<Values>;

/** The data for `ModalSuccess`. If there is a coupon, `ModalPromotion` opens first and then passes the data on. */
export interface SuccessHandOff {
  luckyPoint: boolean;
  flow?: string;
  route: RouteName;
  route_name: string;
  quo_num: string;
}

const SECONDS = 5;
const PRICE_CHECKS = 'โอนโค้ด/งานใหม่';

/**
 * Counts down while the dialog is visible, then calls `onEnd`. The countdown pauses while the user is in another app or
 * browser tab. Opening another screen cancels it. Returns the seconds that are left, or `undefined` if there is no
 * countdown.
 */
function useCountdown({visible, values}: Dialog<Values>, isEnabled: boolean, onEnd: () => void) {
  const isInView = useInView(visible);
  const [count, setCount] = useState<number | undefined>(SECONDS);
  // biome-ignore lint/correctness/useExhaustiveDependencies: opening the dialog replaces `values` and resets the count
  useEffect(() => setCount(SECONDS), [values]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `onEnd` must not restart the one-second timer
  useEffect(() => {
    if (!visible || !isEnabled || count === undefined) return;
    if (!isInView) return setCount(undefined);
    return startReadingTimer(() => (count > 0 ? setCount(count - 1) : onEnd()), 1000);
  }, [visible, isInView, isEnabled, count, values]);
  return isEnabled ? count : undefined;
}

/**
 * Dialog that confirms the submission of a job or price check, and leads to the list where it can be tracked. The list
 * opens automatically after a countdown, except for life insurance.
 */
export function ModalSuccess({ref}: {ref?: Ref<ModalSuccessHandle>}) {
  const dialog = useDialog<Values>('ModalSuccess', ref);
  const {values, close} = dialog;
  const [reward, flow, routeName, label = '', quo_num = '', contacts = []] = values;
  const isLife = flow === 'LIFE';
  const canPlay = reward && !sessionStore.isTele;

  const openTrackingList = () => {
    close();
    if (routeName) dispatch(routeName, {flow: routeName === 'Code' ? flow : getFlow(flow || undefined)}, true);
  };
  const play = () => {
    close();
    dispatch('Game', {quo_num}, true);
  };

  const secondsLeft = useCountdown(dialog, !isLife, openTrackingList);

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        look="content_success"
        contentStyle={look.content}
        foot={
          <View style={look.row}>
            {canPlay && (
              <BunttonClear title="ลุ้นของรางวัล" touchStyle={look.button} textStyle={look.label} onPress={play} />
            )}
            <ButtonMain
              title={secondsLeft === undefined ? label : `${label} (${secondsLeft})`}
              touchStyle={look.button}
              textStyle={look.label}
              onPress={openTrackingList}
            />
          </View>
        }
      >
        <DialogPicture source={icon.filesuccess} size={100} />
        <Text style={styles.text_success}>
          {label === PRICE_CHECKS ? 'ส่งเช็คเบี้ยสำเร็จ' : 'แจ้งงานสำเร็จ'}
          {quo_num ? `\nเลขใบเสนอราคา ${quo_num}` : ''}
        </Text>
        {isLife && (
          <>
            {contacts.length > 0 && (
              <View style={look.row}>
                <LineContact text={contacts[0].contacts?.line_name ?? ''} url={contacts[0].contacts?.line} />
              </View>
            )}
            <View>
              <Text style={look.red}>กรุณาติดต่อเจ้าหน้าที่คูฟ</Text>
              <Text style={look.red}>เพื่อนำส่งเอกสารใบคำขอตัวจริงอีกครั้ง</Text>
            </View>
          </>
        )}
        <Text
          style={styles.text}
        >{`สามารถดูข้อมูลได้จากเมนู "${findMenuItemLabel(routeName, sessionStore) ?? label}"`}</Text>
        {canPlay && (
          <View>
            <Text style={look.prize}>"คุณได้รับ 1 สิทธิ์ ลุ้นของรางวัล"</Text>
            <Text style={look.red}>หลังจากเซลล์กดรับงาน</Text>
          </View>
        )}
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  content: {gap: normalize(12)},
  row: {flexDirection: 'row', width: '100%', gap: normalize(8)},
  button: {flex: 1},
  label: fontStyle.Bold20,
  prize: {...fontStyle.Bold20, color: color.red_main, textAlign: 'center'},
  red: {...fontStyle.Medium16, color: color.red_main, textAlign: 'center'},
});

import {useRoute} from '@react-navigation/native';
import {type ReactNode, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {ChangeTrackers} from '@/components/screen/useChangeTracking';
import {useOnGoBack} from '@/components/screen/useOnGoBack';
import {goBack} from '@/core/navigation/navigate';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {ModalwarningSubMit, type ModalwarningSubMitHandle} from '@/dialogs/modals/ModalwarningSubMit';
import {useWaitForFocus} from '@/kit/base/useInView';
import {Text} from '@/platform/Text';
import {usePageCloseWarning} from '@/platform/usePageEnd';
import {isUnsavedForm, needsLeaveConfirmation} from './stackMoves';

/**
 * Asks users for confirmation before they go back from a form and lose what they have typed there. Browsers also ask
 * before the user closes or reloads the page. Once the server has received the answers, call `markSent` of the form's
 * `useFormScreen`, so that the user can leave without being asked.
 */
function LeaveConfirmation({children}: {children: ReactNode}) {
  const screen = useRoute();
  const dialog = useRef<ModalwarningSubMitHandle>(null);
  const [changeTrackers] = useState(() => new Set<() => boolean>());
  const waitForFocus = useWaitForFocus();
  // What the user is doing, so that repeated back presses don't open the dialog a second time.
  const user = useRef<'typing' | 'asked' | 'leaving'>('typing');

  const wouldLoseInput = () =>
    isUnsavedForm(screen) && [...changeTrackers].some((hasUnsavedChanges) => hasUnsavedChanges());
  usePageCloseWarning(wouldLoseInput);
  useOnGoBack(() => {
    if (!wouldLoseInput() || user.current === 'leaving') return false;
    if (user.current === 'typing') dialog.current?.openModal();
    user.current = 'asked';
    return true;
  });
  const stay = () => {
    user.current = 'typing';
  };
  const leave = async () => {
    if (!(await waitForFocus())) return;
    user.current = 'leaving';
    goBack();
  };

  return (
    <>
      <ChangeTrackers value={changeTrackers}>{children}</ChangeTrackers>
      <ModalwarningSubMit
        ref={dialog}
        title_cancel="กรอกต่อ"
        title_confirm="ออกจากหน้านี้"
        disableClose
        onCancel={stay}
        onSubmit={leave}
      >
        <Text style={[fontStyle.Bold20, styles.text]}>ออกจากหน้านี้หรือไม่</Text>
        <Text style={[fontStyle.Regular16, styles.text, styles.loss]}>ข้อมูลที่กรอกไว้จะหายไปทั้งหมด</Text>
      </ModalwarningSubMit>
    </>
  );
}

/** Wraps a screen in a `LeaveConfirmation` if `needsLeaveConfirmation` returns `true` for its route. */
export const LeaveGuard = ({children}: {children: ReactNode}) =>
  needsLeaveConfirmation(useRoute().name) ? <LeaveConfirmation>{children}</LeaveConfirmation> : children;

const styles = StyleSheet.create({text: {textAlign: 'center'}, loss: {color: color.gray_input}});

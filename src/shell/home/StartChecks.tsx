import {type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {checkCurrentIns, checkDiffVersion} from '@/core/lib/account/homeChecks';
import type {RouteParams} from '@/core/navigation/routes';
import {sessionStore} from '@/core/session/sessionStore';
import {lazyDialog} from '@/dialogs/frame/lazyDialog';
import {ModalBiometrics, type ModalBiometricsHandle} from '@/dialogs/modals/account/ModalBiometrics';
import {ModalBoardcast, type ModalBoardcastHandle} from '@/dialogs/modals/account/ModalBoardcast';
import type {ModalFormAgentHandle} from '@/dialogs/modals/account/ModalFormAgent';
import {ModalUpdate, type ModalUpdateHandle} from '@/dialogs/modals/account/ModalUpdate';
import {ModalwarningIns, type ModalwarningInsHandle} from '@/dialogs/modals/payment/ModalwarningIns';
import {DialogQueue} from '@/kit/base/DialogQueue';
import {checkDevice, fetchAgentForm} from './accountChecks';
import {useShowTappedBroadcast} from './useShowTappedBroadcast';

type LoadingProps = Pick<ScreenProps, 'openLoading' | 'closeLoading' | 'openFlashMessage'>;

export interface CheckHandle {
  run: () => void;
}

interface CheckProps {
  ref: Ref<CheckHandle>;
}

/** Ends the session if this device is no longer registered. Otherwise may offer sign-in by fingerprint or face. */
function DeviceCheck({ref}: CheckProps) {
  const dialog = useRef<ModalBiometricsHandle>(null);
  const run = async () => {
    if (await checkDevice()) dialog.current?.openModal();
  };
  useImperativeHandle(ref, () => ({run}));
  return <ModalBiometrics ref={dialog} />;
}

/** Reminds the user of overdue motor instalments once a day, and announces a new version of the app. */
function InstalmentAndVersionCheck({ref}: CheckProps) {
  const reminder = useRef<ModalwarningInsHandle>(null);
  const update = useRef<ModalUpdateHandle>(null);
  const runChecks = async ({canRemind}: {canRemind: boolean}) => {
    const [{isNewVersion, arr_detail}, overdue] = await Promise.all([checkDiffVersion(), checkCurrentIns()]);
    const due = overdue || undefined;
    if (canRemind && due?.modal) reminder.current?.openModal(due.max_7, due.min_7, due.over_5);
    if (isNewVersion) update.current?.openModal(arr_detail);
  };
  useImperativeHandle(ref, () => ({run: () => runChecks({canRemind: true})}));
  return (
    <>
      {/* With `canRemind`, the reminder would always reopen if the device's date differs from the server's. */}
      <ModalwarningIns ref={reminder} onModalHide={() => runChecks({canRemind: false})} />
      <ModalUpdate ref={update} />
    </>
  );
}

// Loaded on demand, as this dialog only opens while the user's profile is incomplete.
const ModalFormAgent = lazyDialog(async () => (await import('@/dialogs/modals/account/ModalFormAgent')).ModalFormAgent);

/** Asks for the signature, province or district that the user's profile lacks. */
function AgentDataCheck({ref, ...screen}: CheckProps & LoadingProps) {
  const dialog = useRef<ModalFormAgentHandle>(null);
  const run = async () => {
    const form = await fetchAgentForm();
    if (form) dialog.current?.openModal(form);
  };
  useImperativeHandle(ref, () => ({run}));
  return <ModalFormAgent ref={dialog} {...screen} />;
}

interface StartChecksProps extends CheckProps, LoadingProps {
  /** The home screen's route parameters, which may contain the broadcast of a tapped push message. */
  params: RouteParams;
  latestNotification?: {title?: string; description?: string};
  /** Further dialogs of the home screen. They are never shown at the same time as a dialog of the checks. */
  children?: ReactNode;
}

/**
 * The checks of the home screen with their dialogs, and the dialog for broadcasts. The checks run in parallel, but only
 * one dialog is shown at a time.
 */
export function StartChecks({ref, params, latestNotification, children, ...screen}: StartChecksProps) {
  const device = useRef<CheckHandle>(null);
  const instalmentAndVersion = useRef<CheckHandle>(null);
  const agentData = useRef<CheckHandle>(null);
  const broadcast = useRef<ModalBoardcastHandle>(null);

  useImperativeHandle(ref, () => ({
    run() {
      device.current?.run();
      instalmentAndVersion.current?.run();
      agentData.current?.run();
      void sessionStore.loadChatIfUnknown();
    },
  }));
  useShowTappedBroadcast(params, latestNotification, (message) => broadcast.current?.openModal(message));

  return (
    // If several dialogs open together, they are shown in this order. On phones, the version dialog can't be closed, so
    // dialogs that are queued after it never appear.
    <DialogQueue>
      <DeviceCheck ref={device} />
      <InstalmentAndVersionCheck ref={instalmentAndVersion} />
      <AgentDataCheck ref={agentData} {...screen} />
      {children}
      <ModalBoardcast ref={broadcast} onModalHide={() => instalmentAndVersion.current?.run()} />
    </DialogQueue>
  );
}

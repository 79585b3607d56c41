import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {StatusModal} from '@/components/display/StatusModal';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {type DialogSettings, dialogSettings} from './dialogSettings';
import type {Dialog} from './useDialog';

export interface DialogFrameProps {
  dialog: Pick<Dialog, 'name' | 'visible' | 'close'>;
  /**
   * Called when the user presses the back button or anywhere outside the dialog, if `dialogSettings` allow this. Closes
   * the dialog by default. With `null`, nothing happens.
   */
  onClose?: (() => void) | null;
  /** Called when the closing animation has finished. */
  onHidden?: () => void;
  backdropColor?: string;
  /** Removes the margins above and below the children. Default for drawers. */
  isFullHeight?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The container of a dialog. Its `dialogSettings` define the animation and how users can close it. */
export function DialogFrame({
  dialog: {name, visible, close},
  onClose = close,
  style,
  children,
  ...props
}: DialogFrameProps) {
  const {closesOnOutsidePress, closesOnBack, animation, untinted}: DialogSettings = dialogSettings[name];
  return (
    <ModalFrame
      {...props}
      visible={visible}
      animation={animation}
      onBackdropPress={closesOnOutsidePress ? onClose : null}
      onBackButtonPress={closesOnBack ? onClose : null}
      style={[{paddingHorizontal: 0}, style]}
    >
      {!untinted && <StatusModal />}
      {children}
    </ModalFrame>
  );
}

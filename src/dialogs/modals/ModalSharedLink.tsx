import type {Ref} from 'react';
import {Image, StyleSheet} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {Text} from '@/platform/Text';

const kinds = [
  {kind: 'register', picture: icon.sh_regis, label: 'ส่งลิ้งค์เพื่อสมัครเลย'},
  {kind: 'member', picture: icon.sh_member, label: 'แนะนำบริษัทและสมัครเลย'},
] as const;

export type ModalSharedLinkHandle<User> = ModalHandle<[user: User]>;

interface ModalSharedLinkProps<User> {
  ref?: Ref<ModalSharedLinkHandle<User>>;
  /**
   * Called with the record that was passed to `openModal`, and the selected kind of link. The dialog stays open, so the
   * user can share the other link, too.
   */
  onShared: (user: User, kind: (typeof kinds)[number]['kind']) => void;
}

/** Dialog in which the user chooses which kind of sign-up link to share. */
export function ModalSharedLink<User>({ref, onShared}: ModalSharedLinkProps<User>) {
  const dialog = useDialog<[User]>('ModalSharedLink', ref);
  return (
    <DialogFrame dialog={dialog}>
      <Row alignItems="stretch" justifyContent="space-between" style={look.tiles}>
        {kinds.map(({kind, picture, label}) => (
          <Touchable key={kind} onPress={() => onShared(dialog.values[0] as User, kind)} style={look.tile}>
            <Image source={picture} style={look.picture} resizeMode="contain" />
            <Text style={look.label}>{label}</Text>
          </Touchable>
        ))}
      </Row>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  tiles: {width: width * 0.95},
  tile: {
    width: '48%',
    alignItems: 'center',
    gap: normalize(10),
    paddingVertical: normalize(20),
    paddingHorizontal: normalize(8),
    borderWidth: 1,
    borderColor: color.main,
    borderRadius: BORDER_RADIUS * 2,
    backgroundColor: '#fff',
  },
  picture: {width: normalize(70), height: normalize(70)},
  label: {...fontStyle.Bold16, color: color.gray_input, textAlign: 'center'},
});

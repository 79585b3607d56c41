import {type Ref, useRef, useState} from 'react';
import {Image, StyleSheet, View, type ViewInstance} from 'react-native';
import {BunttonClear} from '@/components/buttons/BunttonClear';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {EmptyComponent} from '@/components/display/EmptyComponent';
import {LoadNotice} from '@/components/lists/LoadNotice';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {delay} from '@/core/clock';
import type {PromotionCoupon} from '@/core/records/coupon';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {useCapture} from '@/dialogs/modals/capture/useCapture';
import {captureView} from '@/platform/captureView';
import {Glyph, type GlyphName} from '@/platform/Glyph';
import {imageFill} from '@/platform/imageFill';
import {Spinner} from '@/platform/Spinner';
import type {SuccessHandOff} from './ModalSuccess';

interface Coupon extends PromotionCoupon {
  /** Whether the coupon was opened from a tracked job. If so, a close button replaces the confirm button. */
  detail?: boolean;
}

type Values = [coupon: Coupon, handOff: SuccessHandOff];

export type ModalPromotionHandle = ModalHandle<Values>;

interface ModalPromotionProps {
  ref?: Ref<ModalPromotionHandle>;
  /** Called after the user has pressed the confirm button, to open `ModalSuccess` with the data in `handOff`. */
  onSuccess?: (handOff: SuccessHandOff) => void;
}

/**
 * Dialog with the coupon that a customer receives for a motor job with a high premium. The user can save the coupon as
 * an image. All users except members can also share it.
 */
export function ModalPromotion({ref, onSuccess}: ModalPromotionProps) {
  const dialog = useDialog<Values>('ModalPromotion', ref);
  const [{Coupon_image: uri, detail} = {} as Coupon, handOff] = dialog.values;
  const area = useRef<ViewInstance>(null);
  const {save, share, isBusy, notice} = useCapture(() => captureView(area), 'บันทึกรูปภาพสำเร็จ');
  const [picture, setPicture] = useState<{uri?: string; state: 'shown' | 'failed'}>();
  const loadState = picture?.uri === uri ? picture?.state : undefined;
  const state = uri ? (loadState ?? 'loading') : 'missing';

  const confirm = async () => {
    dialog.close();
    await delay();
    if (handOff) onSuccess?.(handOff);
  };
  const disabled = state !== 'shown' || isBusy;
  const button = {touchStyle: [look.button, disabled && look.waiting], textStyle: look.label, disabled};
  const glyph = (name: GlyphName<'Ionicons'>) => (
    <Glyph set="Ionicons" name={name} size={normalize(20)} color={color.red_main} />
  );

  return (
    <DialogFrame dialog={dialog} onClose={detail ? dialog.close : null}>
      <DialogCard
        look="content_success"
        style={look.card}
        foot={
          <>
            <View style={look.row}>
              <BunttonClear {...button} title="บันทึกภาพ" glyph={glyph('download-outline')} onPress={save} />
              {!sessionStore.isMember && (
                <BunttonClear
                  {...button}
                  title="แชร์ให้ลูกค้า"
                  glyph={glyph('share-social-outline')}
                  onPress={() => share('📄 QR Code สำหรับยืนยันการใช้คูปอง')}
                />
              )}
            </View>
            {detail ? (
              <LinkButton title="ปิด" onPress={dialog.close} />
            ) : (
              <ButtonMain title="ยืนยันแจ้งงาน" onPress={confirm} />
            )}
          </>
        }
      >
        {state === 'missing' && <EmptyComponent marginTop={0} label="ไม่มีรูปภาพ" />}
        {state === 'failed' && <LoadNotice onRetry={async () => setPicture(undefined)} />}
        {(state === 'loading' || state === 'shown') && (
          <View ref={area} collapsable={false} style={look.area}>
            {state === 'loading' && <Spinner color={color.red_main} style={StyleSheet.absoluteFill} />}
            <Image
              source={{uri}}
              alt="คูปอง"
              resizeMode="contain"
              style={imageFill}
              onLoad={() => setPicture({uri, state: 'shown'})}
              onError={() => setPicture({uri, state: 'failed'})}
            />
          </View>
        )}
        {notice}
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  card: {height: normalize(680)},
  // Fills the space above the buttons.
  area: {
    flexGrow: 1,
    width: '100%',
    minHeight: normalize(160),
    borderRadius: BORDER_RADIUS,
    backgroundColor: '#fff',
    overflow: 'hidden',
  },
  row: {flexDirection: 'row', width: '100%', gap: normalize(8)},
  button: {flex: 1},
  waiting: {opacity: 0.4},
  label: fontStyle.Bold18,
});

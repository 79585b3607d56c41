/*
 * Announces an update, with a list of changes if one is known, and offers a button that leads to
 * it. The caller passes the lines to `openModal`, which stores them in state before it opens the
 * dialog. The platform decides the rest: browsers reload the page and get a close button, phones
 * go to a store page and get none.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {Platform, StyleSheet} from 'react-native';
import {ContentPinkLight} from '@/components/layout';
import {settings} from '@/core/config';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {DialogButton} from '@/dialogs/frame/DialogButton';
import {DialogCard} from '@/dialogs/frame/DialogCard';
import {DialogFrame} from '@/dialogs/frame/DialogFrame';
import {DialogPicture} from '@/dialogs/frame/DialogPicture';
import {LinkButton} from '@/dialogs/frame/LinkButton';
import {styles} from '@/dialogs/frame/modalStyles';
import {type ModalHandle, useDialog} from '@/dialogs/frame/useDialog';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';
import {reloadWithoutWarning} from '@/platform/usePageEnd';

export type ModalUpdateHandle = ModalHandle<[lines: readonly string[]]>;

const inBrowser = Platform.OS === 'web';

/**
 * Every platform other than the web and iOS gets the Android store page. The dialog isn't closed
 * here, so on phones it stays open behind the store.
 */
const openUpdate = () => {
  if (inBrowser) reloadWithoutWarning();
  else void openLink(Platform.OS === 'ios' ? settings.storePageIos : settings.storePageAndroid);
};

/**
 * Dialog that announces a new version of the app. On phones, the user has to update the app. In browsers, the dialog
 * can be closed, as the website may not have been updated yet.
 */
export function ModalUpdate({ref}: {ref?: Ref<ModalUpdateHandle>}) {
  // `ref` isn't passed on here, because the component defines its own `openModal` below to handle
  // the lines first.
  const dialog = useDialog('ModalUpdate');
  const [lines, setLines] = useState<readonly string[]>([]);
  useImperativeHandle(ref, () => ({
    openModal(newLines) {
      // An empty or absent list keeps the lines from an earlier call. Opening with one line and
      // then with `[]` still shows that line, while a first call with `[]` shows no list at all.
      if (newLines?.length) setLines(newLines);
      dialog.open();
    },
  }));

  return (
    <DialogFrame dialog={dialog}>
      <DialogCard
        foot={
          <>
            <DialogButton title="อัปเดต" onPress={openUpdate} />
            {inBrowser && <LinkButton title="ปิด" onPress={dialog.close} />}
          </>
        }
      >
        <DialogPicture source={icon.new} />
        <Text style={styles.text_success}>มีอัปเดต แอปพลิเคชั่น ใหม่</Text>
        {lines.length > 0 && (
          <ContentPinkLight style={look.news}>
            <Text style={fontStyle.Bold18}>รายการอัพเดท</Text>
            {lines.map((line) => (
              <Text key={line} style={fontStyle.Regular16}>
                - {line}
              </Text>
            ))}
          </ContentPinkLight>
        )}
        <Text style={styles.text}>กรุณากดปุ่มด้านล่าง เพื่ออัปเดต</Text>
        <Text style={[styles.note, {color: color.red_main}]}>
          {inBrowser ? '* รายการที่ทำค้างไว้ในหน้านี้จะหายไป' : '* หากอัปเดตแล้วให้ ปิด-เปิด แอปพลิเคชั่นใหม่'}
        </Text>
      </DialogCard>
    </DialogFrame>
  );
}

const look = StyleSheet.create({
  news: {width: '100%', gap: normalize(2), marginVertical: normalize(10)},
});

/*
 * Opens dialogs and sheets on top of one another and shows drop-down alerts. The `shown` list
 * holds the names of the open layers; each frame is visible while its name is in the list, so
 * several can be open together. Buttons inside a frame may add another name, such as `inner` from
 * a dialog or `fade` from the sheet, without closing the frame they are in. Alerts bypass this
 * state and go through `alertLayers.show`, with `DropDownAlert` mounted on the page.
 */
import {StackActions, useNavigation} from '@react-navigation/native';
import {type ReactNode, useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {alertLayers} from '@/kit/base/alertLayers';
import {DropDownAlert} from '@/kit/base/DropDownAlert';
import {ModalFrame} from '@/kit/base/ModalFrame';
import {SheetFrame} from '@/kit/base/SheetFrame';
import {Text} from '@/platform/Text';
import {TextInput} from '@/platform/TextInput';
import {routed} from '../routed';

/**
 * Reads `styles`, a constant declared at the end of the module. This works because the lookup
 * happens on rendering, after the module has been evaluated.
 */
const Button = ({title, onPress}: {title: string; onPress: () => void}) => (
  <Pressable role="button" onPress={onPress} style={styles.button}>
    <Text style={[fontStyle.Bold16, {color: '#fff'}]}>{title}</Text>
  </Pressable>
);

const Card = ({title, children}: {title: string; children?: ReactNode}) => (
  <View style={styles.card}>
    <Text style={[fontStyle.Bold20, {textAlign: 'center'}]}>{title}</Text>
    {children}
  </View>
);

type Shown = 'fade' | 'zoom' | 'right' | 'locked' | 'sheet' | 'inner' | null;

/**
 * `as const` keeps each `type` as a literal instead of widening it to `string`. The types also
 * serve as the buttons' keys, so they must differ. Only the second alert has a `desc`.
 */
const alerts = [
  {type: 'success', header: 'บันทึกข้อมูลสำเร็จ'},
  {
    type: 'warn',
    header: 'ไม่สามารถบันทึกข้อมูลผู้เอาประกันภัยได้ในขณะนี้',
    desc: 'กรุณาตรวจสอบเลขบัตรประชาชนและเบอร์โทรศัพท์ แล้วลองใหม่อีกครั้ง',
  },
] as const;

/** Dialogs and sheets that open one another, and drop-down alerts. */
function Overlays() {
  const navigation = useNavigation();
  // A list instead of a single name, because a layer underneath has to stay open while another
  // covers it.
  const [shown, setShown] = useState<Shown[]>([]);
  // Returns a handler, so `open('fade')` can be passed as `onPress` without running during render.
  // The updater form adds to the latest list, even when several updates are batched.
  const open = (name: Shown) => () => setShown((names) => [...names, name]);
  // Removes every occurrence of the name, so a layer that was added twice still closes at once.
  // Other layers keep their place: closing `sheet` in `['sheet', 'fade']` leaves `['fade']`.
  const close = (name: Shown) => () => setShown((names) => names.filter((other) => other !== name));

  // The back button is rendered only if there is a screen to return to, which is the case after a
  // dialog has pushed `Sample`. The `inner` sheet comes before the dialogs in the tree although it
  // is opened from them, so the order of opening differs from the order of mounting. The `locked`
  // dialog gets no `onClose`; the button inside it is what takes its name off the list.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <DropDownAlert />
      {navigation.canGoBack() && <Button title="ย้อนกลับ" onPress={navigation.goBack} />}
      <Button title="กล่องข้อความ" onPress={open('fade')} />
      <Button title="กล่องที่ซูมเข้า" onPress={open('zoom')} />
      <Button title="ลิ้นชักด้านขวา" onPress={open('right')} />
      <Button title="กล่องที่ปิดเองไม่ได้" onPress={open('locked')} />
      <Button title="แผ่นด้านล่าง" onPress={open('sheet')} />
      {alerts.map((message) => (
        <Button key={message.type} title={message.header} onPress={() => alertLayers.show(message)} />
      ))}
      <SheetFrame visible={shown.includes('inner')} onClose={close('inner')}>
        <Text style={[fontStyle.Bold20, {paddingBottom: 40}]}>แผ่นที่อยู่เหนือกล่องข้อความ</Text>
      </SheetFrame>
      {(['fade', 'zoom', 'right'] as const).map((animation) => (
        <ModalFrame
          key={animation}
          visible={shown.includes(animation)}
          onClose={close(animation)}
          animation={animation}
        >
          <Card title="ยืนยันการแจ้งงานประกันภัยรถยนต์ภาคสมัครใจและ พ.ร.บ. พร้อมกัน">
            <TextInput autoFocus aria-label="ชื่อผู้เอาประกัน" style={styles.input} />
            <Button title="เปิดแผ่นซ้อน" onPress={open('inner')} />
            <Button title="เปิดหน้าอื่น" onPress={() => navigation.dispatch(StackActions.push('Sample'))} />
            <Button title="ปิดกล่อง" onPress={close(animation)} />
          </Card>
        </ModalFrame>
      ))}
      <ModalFrame visible={shown.includes('locked')}>
        <Card title="กรุณารอสักครู่">
          <Button title="เสร็จแล้ว" onPress={close('locked')} />
        </Card>
      </ModalFrame>
      <SheetFrame visible={shown.includes('sheet')} onClose={close('sheet')} height={520}>
        <Text style={fontStyle.Bold20}>เลือกจังหวัดที่จดทะเบียนรถ</Text>
        <Button title="เปิดกล่องซ้อน" onPress={open('fade')} />
      </SheetFrame>
    </ScrollView>
  );
}

/**
 * The page calls `useNavigation`, which throws outside a navigator, so the component is exported
 * through `routed`.
 */
export default routed(Overlays);

const styles = StyleSheet.create({
  page: {padding: 20, gap: 12},
  button: {padding: 12, borderRadius: 12, alignItems: 'center', backgroundColor: color.red_main},
  card: {maxWidth: '100%', minWidth: 240, padding: 20, gap: 12, borderRadius: 16, backgroundColor: '#fff'},
  input: {padding: 8, borderWidth: 1, borderColor: color.place, borderRadius: 8},
});

/*
 * Draws a full page with two stacked pictures, a confirmation text and a button that leads to the
 * profile. It has no state and takes no props: `VerifyIdentity` renders it in place of its form
 * once the request has succeeded, so it isn't opened by navigation.
 */
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ImageComponent} from '@/components/display/ImageComponent';
import {PADDING} from '@/components/layout';
import {dispatch} from '@/core/navigation/navigate';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {Text} from '@/platform/Text';

/** Tells the user that the identity check continues by SMS. */
export function VerificationStarted() {
  // The insets are added to the normal padding, which keeps the text and the button clear of the
  // status bar and the system's bottom bar.
  const {top, bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.page, {paddingTop: top + PADDING, paddingBottom: bottom + PADDING}]}>
      <View style={styles.middle} accessibilityLiveRegion="polite">
        <View>
          <ImageComponent source={image.success_verify} style={styles.picture} />
          <ImageComponent source={image.success_vbg} style={[styles.picture, styles.over]} />
        </View>
        <Text role="heading" style={styles.title}>
          ยืนยันข้อมูลเรียบร้อย
        </Text>
        <Text style={styles.text}>กรุณารอทำรายการให้สำเร็จผ่านทาง sms</Text>
      </View>
      <ButtonMain title="ปิดหน้าต่าง" onPress={() => dispatch('Profile', {}, true)} />
    </View>
  );
}

/**
 * `middle` takes all the height the button leaves, which keeps the button at the bottom. `over`
 * takes the second picture out of the layout, so it lies on the first, and as both use `picture`,
 * their sizes match.
 */
const styles = StyleSheet.create({
  page: {flex: 1, paddingHorizontal: PADDING, backgroundColor: '#fff'},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  picture: {width: normalize(260), height: normalize(260)},
  over: {position: 'absolute'},
  title: {...fontStyle.Bold28, marginTop: normalize(16), color: color.green, textAlign: 'center'},
  text: {...fontStyle.Regular18, color: color.gray, textAlign: 'center'},
});

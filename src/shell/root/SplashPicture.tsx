import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {appManifest} from '@/core/manifest';
import {isTablet, normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';
import {ImageBackground} from '@/platform/ImageBackground';
import {Text} from '@/platform/Text';

interface SplashPictureProps {
  /**
   * Whether the app's fonts have loaded. Until then, no text is rendered. Phones wouldn't measure it again when its
   * font has loaded, so it would be off-centre.
   */
  hasFonts?: boolean;
  children?: ReactNode;
}

/**
 * The splash screen, with the broker's name and the app's version on the brand's background. Until the images have
 * loaded, browsers show the logo and background that `public/index.html` defines for this `id`.
 */
export const SplashPicture = ({hasFonts = true, children}: SplashPictureProps) => (
  <ImageBackground
    id="splash"
    source={require('@/resource/images/img_bg.png')}
    style={styles.screen}
    resizeMode="cover"
  >
    <View style={styles.middle}>
      <Image source={require('@/resource/images/logo_kuv_white.png')} style={styles.logo} resizeMode="contain" />
      <Text style={styles.name}>{hasFonts ? 'KUV INSURANCE BROKER' : ' '}</Text>
      {children}
    </View>
    {hasFonts && (
      <View style={styles.foot}>
        <View style={styles.rule} />
        <Text style={styles.version}>{`VERSION ${appManifest.version}`}</Text>
      </View>
    )}
  </ImageBackground>
);

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', backgroundColor: '#d91824'},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  logo: {width: normalize(100), height: normalize(100), marginTop: -normalize(40)},
  name: {marginTop: normalize(20), color: '#fff', fontSize: size.s28},
  // Lower on tablets, so that the footer doesn't overlap the error message of `Splaz`.
  foot: {position: 'absolute', bottom: normalize(isTablet ? 14 : 40), alignItems: 'center'},
  rule: {width: normalize(50), height: 1, backgroundColor: '#fff'},
  version: {marginTop: normalize(10), color: '#fff', fontFamily: fontType.black, fontSize: size.label},
});

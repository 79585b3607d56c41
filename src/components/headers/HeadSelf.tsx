import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Portrait} from '@/components/display/Portrait';
import {Row} from '@/components/layout';
import {convertStrToFormat} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {ImageBackground} from '@/platform/ImageBackground';
import {Text} from '@/platform/Text';

interface OwnPositionProps {
  caption: string;
  figure: ReactNode;
  /** Rendered below the user's code and level. */
  children: ReactNode;
}

/** The user's image, code and level, with their rank or renewal rate on a badge. */
const OwnPosition = observer(({caption, figure, children}: OwnPositionProps) => {
  const {cuscode, rank_type, profile_img, isTele, isClient} = sessionStore;
  return (
    <Row justifyContent="flex-start" style={[styles.row, (isTele || isClient) && styles.room]}>
      <Portrait uri={profile_img} side={normalize(60)} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={styles.code} numberOfLines={1}>
          {cuscode} (ระดับ {rank_type})
        </Text>
        {children}
      </View>
      <ImageBackground source={require('@/resource/images/bg_rank.png')} resizeMode="contain" style={styles.badge}>
        <Text style={styles.caption}>{caption}</Text>
        <FitText style={styles.figure}>{figure}</FitText>
      </ImageBackground>
    </Row>
  );
});

const Line = () => <View style={styles.line} />;

/** The user's own rank, shown below the sales ranking. */
export const HeadSelf = observer(({currentPosition}: {currentPosition?: number | string}) => (
  <OwnPosition caption="อันดับ" figure={currentPosition}>
    <Line />
    <FitText minimumFontScale={0.7} style={styles.name}>
      {sessionStore.fullname}
    </FitText>
  </OwnPosition>
));

/**
 * The percentage of the user's expiring policies that were renewed, and the total premium of the renewed policies. Both
 * are `undefined` until the server has responded.
 */
interface RenewalFigures {
  percent?: number | string;
  total_amount?: number | string;
}

/** The user's own renewals, shown below the ranking of the renewal campaign. */
export const HeadSelfRenew = observer(({percent, total_amount}: RenewalFigures) => (
  <OwnPosition caption="ต่อแล้ว" figure={percent === undefined ? '-' : `${percent}%`}>
    <FitText minimumFontScale={0.7} style={[styles.name, {fontSize: size.s16}]}>
      {sessionStore.fullname}
    </FitText>
    <Line />
    <FitText style={styles.name}>
      ต่ออายุเดือนนี้ {total_amount === undefined ? '-' : convertStrToFormat(total_amount, 'money')} บาท
    </FitText>
  </OwnPosition>
));

const styles = StyleSheet.create({
  row: {gap: normalize(12), paddingTop: normalize(15), paddingHorizontal: normalize(15)},
  room: {paddingBottom: normalize(20)},
  photo: {borderWidth: normalize(3), borderColor: '#fff'},
  texts: {flex: 1},
  code: {
    fontFamily: fontType.bold,
    fontSize: size.s20,
    color: '#fff',
    textShadowColor: 'rgba(0, 0, 0, 0.3)',
    textShadowOffset: {width: 0, height: 2},
    textShadowRadius: 4,
  },
  line: {width: '70%', height: 1, backgroundColor: '#fff'},
  name: {fontFamily: fontType.medium, fontSize: size.s18, color: '#fff'},
  badge: {
    width: normalize(80),
    height: normalize(80),
    alignItems: 'center',
    justifyContent: 'center',
  },
  caption: {fontFamily: fontType.bold, fontSize: size.s22, color: color.red_coupon, textAlign: 'center'},
  figure: {
    maxWidth: '66%',
    fontFamily: fontType.black,
    fontSize: size.s30,
    color: color.red_coupon,
    textAlign: 'center',
  },
});

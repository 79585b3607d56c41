import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {AnimatedView} from '@/components/display/AnimatedView';
import {ImageComponent} from '@/components/display/ImageComponent';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {PrizeRays} from '@/dialogs/modals/sales/PrizeRays';
import {Gift} from './Gift';
import {appearing, flyingOff, rising, settling, shaking} from './motion';

interface GiftStageProps {
  /** Shown on the seal of the box. */
  number: number;
  /** Image that comes out of the open box. Until it is set, the box is closed and shakes. */
  content?: ImageSourcePropType;
  isPrize: boolean;
}

/** A gift box in a spotlight, shaking or open. */
export const GiftStage = ({number, content, isPrize}: GiftStageProps) => (
  <View>
    <View style={styles.ground}>
      <Image source={require('@/resource/images/giftLight.png')} style={styles.light} />
      {isPrize && <PrizeRays style={styles.rays} />}
    </View>
    {content ? (
      <AnimatedView animation={settling} style={[styles.gift, styles.standing]}>
        <Image source={require('@/resource/images/giftBack.png')} style={styles.over} />
        <AnimatedView animation={rising} style={styles.content}>
          <ImageComponent source={content} resizeMode="cover" style={styles.picture} />
        </AnimatedView>
        <Gift isOpen number={number} width={normalize(140)} />
        <AnimatedView animation={flyingOff} style={[styles.over, styles.gone]}>
          <Image source={require('@/resource/images/giftLid.png')} style={styles.picture} />
        </AnimatedView>
      </AnimatedView>
    ) : (
      <AnimatedView animation={appearing} style={styles.gift}>
        <AnimatedView animation={shaking} style={styles.standing}>
          <Gift number={number} width={normalize(205)} />
        </AnimatedView>
      </AnimatedView>
    )}
  </View>
);

const HEIGHT = normalize(256);
const RAYS = normalize(300);
const CONTENT = normalize(150);

const styles = StyleSheet.create({
  // Clips only the spotlight and the rays, but not the lid of the box, which flies beyond the edge of the dialog.
  ground: {
    height: HEIGHT,
    alignItems: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: 2 * BORDER_RADIUS,
    borderTopRightRadius: 2 * BORDER_RADIUS,
    backgroundColor: 'rgb(52, 52, 52)',
  },
  light: {width: HEIGHT * 1.25, height: HEIGHT},
  rays: {position: 'absolute', top: normalize(-60), width: RAYS, height: RAYS},
  picture: {width: '100%', height: '100%'},
  gift: {position: 'absolute', bottom: normalize(16), alignSelf: 'center'},
  standing: {transformOrigin: 'bottom'},
  content: {position: 'absolute', bottom: normalize(74), alignSelf: 'center', width: CONTENT, height: CONTENT},
  over: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  gone: {opacity: 0},
});

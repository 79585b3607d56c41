import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {ImageComponent} from '@/components/display/ImageComponent';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize} from '@/core/scaling';
import {appearing, flyingOff, rising, settling, shaking, turning} from './boxMotion';
import {Moving} from './Moving';
import {SealNumber} from './SealNumber';

interface GiftStageProps {
  /** On the box's seal. */
  number: number;
  /** What comes out of the box. Until it is known, the box shakes. */
  content?: ImageSourcePropType;
  isPrize: boolean;
}

/** A box in its light, shaking or open. */
export const GiftStage = ({number, content, isPrize}: GiftStageProps) => (
  <View>
    <View style={styles.ground}>
      <Image source={require('@/resource/images/giftLight.png')} style={styles.light} />
      {isPrize && (
        <Moving by={turning} style={styles.rays}>
          <Image source={require('@/resource/images/giftRays.png')} style={styles.picture} />
        </Moving>
      )}
    </View>
    {content ? (
      <>
        <Moving by={settling} style={styles.open}>
          <Image source={require('@/resource/images/giftBack.png')} style={styles.picture} />
        </Moving>
        <Moving by={rising} style={styles.content}>
          <ImageComponent source={content} resizeMode="cover" style={styles.picture} />
        </Moving>
        <Moving by={settling} style={styles.open}>
          <Image source={require('@/resource/images/giftFront.png')} style={styles.picture} />
          <SealNumber value={number} box={OPEN} />
          <Moving by={flyingOff} style={styles.lid}>
            <Image source={require('@/resource/images/giftLid.png')} style={styles.picture} />
          </Moving>
        </Moving>
      </>
    ) : (
      <Moving by={appearing} style={styles.closed}>
        <Moving by={shaking} style={styles.shaken}>
          <Image source={require('@/resource/images/gift.png')} style={styles.picture} />
          <SealNumber value={number} box={CLOSED} />
        </Moving>
      </Moving>
    )}
  </View>
);

const HEIGHT = normalize(256);
const RAYS = normalize(300);
const CONTENT = normalize(150);
/** The width of the box. It steps back to make room for what it held. */
const CLOSED = normalize(205);
const OPEN = normalize(140);

const sized = (width: number) => ({width, height: width * 0.85, transformOrigin: 'bottom'}) as const;

const styles = StyleSheet.create({
  // What flies off may leave the stage, its light may not.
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
  closed: {position: 'absolute', bottom: normalize(20), alignSelf: 'center'},
  shaken: sized(CLOSED),
  open: {...sized(OPEN), position: 'absolute', bottom: normalize(14), alignSelf: 'center'},
  content: {position: 'absolute', bottom: normalize(90), alignSelf: 'center', width: CONTENT, height: CONTENT},
  lid: {...StyleSheet.absoluteFill, opacity: 0},
});

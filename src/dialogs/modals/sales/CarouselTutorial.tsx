/*
 * Shows a short picture guide as a carousel with a row of dots below it. The carousel reports a
 * slide change to `setCurrent`, and the new index re-renders the dots. Both parts take their
 * measures from the same two constants, so the frame and the slides stay the same size.
 */
import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {Carousel} from '@/components/display/Carousel';
import {SlideDots} from '@/components/display/SlideDots';
import {normalize, verticalScale, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {GestureRoot} from '@/platform/GestureRoot';
import {Text} from '@/platform/Text';

/**
 * The carousel needs its size as numbers, so 80% of the width is calculated here: 320 for a width
 * of 400.
 */
const WIDTH = width * 0.8;
const HEIGHT = verticalScale(300);

/**
 * The dots take their count from this array, so adding a slide needs no other change. The numbers
 * in the titles are plain text and have to follow the order by hand.
 */
const slides = [
  {title: '1. เลือก', picture: image.gameTutorail1},
  {title: '2. ลุ้นนนน~~~ ', picture: image.gameTutorail2},
  {title: '3. เฮ 🎉', picture: image.gameTutorail3},
];

/** Three images that explain the box game, in which the user opens a box to win a prize. */
export function CarouselTutorial({classicDesign = true}: {classicDesign?: boolean}) {
  // Starts at 0 to match the first slide. It only drives the dots; the carousel isn't controlled
  // by it.
  const [current, setCurrent] = useState(0);
  return (
    <GestureRoot style={styles.frame}>
      <Carousel
        data={slides}
        width={WIDTH}
        height={HEIGHT}
        layout="row"
        isElastic={!classicDesign}
        onChange={setCurrent}
        renderItem={({title, picture}) => (
          <View style={styles.slide}>
            <Text style={styles.title}>{title}</Text>
            <Image source={picture} resizeMode="contain" style={styles.picture} alt="" />
          </View>
        )}
      />
      <SlideDots
        count={slides.length}
        current={current}
        color={color.red_solf_coupon}
        currentColor={color.red_main}
        style={styles.dots}
      />
    </GestureRoot>
  );
}

/**
 * The title takes 13% of the height and the picture 80%, which leaves 7% for the dots: with a
 * height of 300, that is 39, 240 and 21. The dots are positioned absolutely, so they lie over the
 * bottom of the frame without taking space from the carousel.
 */
const styles = StyleSheet.create({
  frame: {width: WIDTH, height: HEIGHT},
  slide: {alignItems: 'center'},
  title: {...fontStyle.Bold20, height: HEIGHT * 0.13, color: color.red_main},
  picture: {width: '100%', height: HEIGHT * 0.8},
  dots: {position: 'absolute', bottom: 0, alignSelf: 'center', gap: normalize(4)},
});

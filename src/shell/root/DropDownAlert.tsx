import {useEffect, useRef, useState} from 'react';
import {Animated, Image, Pressable, StyleSheet, View} from 'react-native';
import {dropDownHolder, type FlashMessage} from '@/core/alert/dropDownHolder';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

const SHOWN = 2000;
const MOVE = 250;

/** The app's one alert. It drops down from the top over everything else and leaves by itself. */
export function DropDownAlert() {
  const [message, setMessage] = useState<FlashMessage | null>(null);
  const place = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    dropDownHolder.setDropDown((next) => setMessage({...next}));
    return () => dropDownHolder.setDropDown(null);
  }, []);

  useEffect(() => {
    if (!message) return;
    const slide = (toValue: number) => Animated.timing(place, {toValue, duration: MOVE, useNativeDriver: true});
    slide(1).start();
    const timer = setTimeout(() => slide(0).start(({finished}) => finished && setMessage(null)), SHOWN);
    return () => clearTimeout(timer);
  }, [message, place]);

  if (!message) return null;
  const isSuccess = message.type === 'success';
  const translateY = place.interpolate({inputRange: [0, 1], outputRange: [-normalize(140), 0]});
  return (
    <Animated.View
      style={[styles.container, {backgroundColor: isSuccess ? color.green : 'orange', transform: [{translateY}]}]}
    >
      <Pressable role="alert" style={styles.row} onPress={() => setMessage(null)}>
        {isSuccess && <Image source={require('@/resource/icons/success.png')} style={styles.icon} />}
        <View style={styles.texts}>
          <Text style={styles.title}>{message.header}</Text>
          {!!message.desc && <Text style={styles.message}>{message.desc}</Text>}
        </View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: {position: 'absolute', top: 0, left: 0, right: 0, zIndex: 999, paddingTop: normalize(34)},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: normalize(20),
    paddingVertical: normalize(10),
  },
  icon: {width: normalize(32), height: normalize(32)},
  texts: {flex: 1},
  title: {marginLeft: normalize(6), fontFamily: fontType.medium, fontSize: size.hlabel, color: '#fff'},
  message: {marginLeft: normalize(12), fontFamily: fontType.medium, fontSize: size.s18, color: '#fff'},
});

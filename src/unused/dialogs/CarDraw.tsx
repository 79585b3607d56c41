import type {ReactNode} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {image} from '@/core/theme/images';
import {imageFill} from '@/platform/imageFill';
import {Text} from '@/platform/Text';

const conditions = [
  '- นับเบี้ยประกันตั้งแต่ 2,000 บาทขึ้นไป ทุกประเภท',
  '- นับสะสมตั้งแต่วันที่ 1 ก.ย. 65 - 30 ก.ย. 65',
  '- เฉพาะสมาชิกคูฟเท่านั้น',
  '- ประกาศรางวัล วันที่ 11 ต.ค. 65 (งานเปิดตัวบริษัท)',
  '- บริษัทขอสงวนสิทธิ์เปลี่ยนแปลงโดยไม่ต้องแจ้ง ให้ทราบล่วงหน้า',
];

interface EntryCountProps {
  prefix: string;
  point: number;
}

/** A line about the prize draw such as "You have 3 entries", with the number in red. */
export const EntryCount = ({prefix, point}: EntryCountProps) => (
  <Text style={look.head}>
    {prefix}
    <Text style={look.point}>{point}</Text>
    {' สิทธิ์'}
  </Text>
);

interface CarDrawProps {
  /** Rendered above the prize. */
  head: ReactNode;
  /** Rendered between the prize and the conditions. */
  children?: ReactNode;
}

/** The poster for a prize draw with a car as the prize. */
export const CarDraw = ({head, children}: CarDrawProps) => (
  <View style={look.card}>
    <Image source={image.bg_promotion} resizeMode="stretch" style={look.picture} />
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={look.content}>
      <View style={look.box}>
        {head}
        <Text style={look.prize}>ลุ้นรับ รถยนต์ Suzuki Celerio</Text>
        <Text style={look.text}>(มูลค่า 420,000 บาท)</Text>
        <Image source={image.promotion_car} resizeMode="contain" style={look.car} />
        {children}
        <Text style={look.caption}>เงื่อนไข</Text>
        {conditions.map((condition) => (
          <Text key={condition} style={look.condition}>
            {condition}
          </Text>
        ))}
      </View>
    </ScrollView>
    <Image source={image.text_line} resizeMode="contain" style={look.ribbon} />
  </View>
);

const look = StyleSheet.create({
  card: {flexShrink: 1, width: width * 0.95},
  picture: {...imageFill, borderRadius: BORDER_RADIUS * 3},
  content: {
    flexGrow: 1,
    minHeight: normalize(550),
    justifyContent: 'center',
    padding: normalize(16),
    paddingBottom: normalize(48),
  },
  box: {alignItems: 'center', padding: normalize(16), borderRadius: BORDER_RADIUS * 2, backgroundColor: '#fff'},
  head: {...fontStyle.Bold24, color: color.gray_input},
  point: {...fontStyle.Black28, color: color.red_coupon},
  prize: {...fontStyle.Bold20, color: color.gray_input, textAlign: 'center'},
  text: {...fontStyle.Medium16, color: color.gray},
  car: {width: '100%', height: normalize(140), marginVertical: normalize(12)},
  caption: {...fontStyle.Bold16, alignSelf: 'flex-start', color: color.gray_input},
  condition: {...fontStyle.Regular14, alignSelf: 'flex-start', color: color.gray},
  ribbon: {position: 'absolute', left: 0, right: 0, bottom: -normalize(20), width: '100%', height: normalize(56)},
});

/*
 * Answers a search around a position with made-up places. The position decides which groups have
 * entries, but distances and addresses come from the order in the lists, not from the coordinates.
 */
import type {Place, PlaceGroup} from '@/core/records/place';
import {WEB} from '../world/files';

/**
 * The order matters: it is the order of the groups returned, and a later group starts 0.4 km
 * further away.
 */
const kinds = [
  {
    type: 'hospital',
    type_th: 'โรงพยาบาล',
    names: [
      'โรงพยาบาลรวมใจ',
      'โรงพยาบาลบ้านสวน',
      'คลินิกหมอครอบครัว',
      'โรงพยาบาลส่งเสริมสุขภาพตำบลบ้านทุ่งดอกคูน สาขาตลาดเก่า',
      'ศูนย์การแพทย์ริมน้ำ',
      'โรงพยาบาลเด็กดวงดาว',
    ],
    phone: '02-100-0201',
  },
  {type: 'police', type_th: 'สถานีตำรวจ', names: ['สถานีตำรวจนครบาลริมคลอง', 'ป้อมตำรวจสี่แยก'], phone: '191'},
  {type: 'garage', type_th: 'อู่ในเครือ', names: ['อู่ช่างสมบูรณ์', 'ศูนย์ซ่อมสีอาร์ต'], phone: ''},
];

/**
 * Malformed text gives NaN, which fails these comparisons, so the search returns an empty list.
 */
const isInThailand = ([latitude, longitude]: number[]) =>
  latitude > 5.6 && latitude < 20.5 && longitude > 97.3 && longitude < 105.7;
/**
 * Measures in degrees; half a degree of latitude is about 55 km.
 */
const isInBangkok = ([latitude, longitude]: number[]) => Math.hypot(latitude - 13.75, longitude - 100.5) < 0.5;

/**
 * Returns the places near a position, grouped by type, nearest first. There are garages only around Bangkok, and no
 * places far outside Thailand.
 */
export function places(location: string): PlaceGroup[] {
  const position = location.split(',').map(Number);
  if (!isInThailand(position)) return [];
  // The second police station has `kind` 1 and `index` 1: 0.8 + 0.4 + 1.3 = 2.5 km. Outside
  // Bangkok, the garage group remains, with no places.
  return kinds.map(
    ({type, type_th, names, phone}, kind): PlaceGroup => ({
      type,
      type_th,
      places: (type === 'garage' && !isInBangkok(position) ? [] : names).map(
        (name, index): Place => ({
          name,
          formatted_phone_number: phone,
          distance: `${(0.8 + kind * 0.4 + index * 1.3).toFixed(1)} กม.`,
          formatted_address: `${12 + index} ถนนประชาร่วมใจ กรุงเทพมหานคร`,
          url: `${WEB}/directions?from=${encodeURIComponent(location)}&to=${encodeURIComponent(name)}`,
        }),
      ),
    }),
  );
}

import {WEB} from '../world/files';

const kinds = [
  {
    type: 'hospital',
    type_th: 'โรงพยาบาล',
    names: ['โรงพยาบาลรวมใจ', 'โรงพยาบาลบ้านสวน', 'คลินิกหมอครอบครัว'],
    phone: '02-100-0201',
  },
  {type: 'police', type_th: 'สถานีตำรวจ', names: ['สถานีตำรวจนครบาลริมคลอง', 'ป้อมตำรวจสี่แยก'], phone: '191'},
  {type: 'garage', type_th: 'อู่ในเครือ', names: ['อู่ช่างสมบูรณ์', 'ศูนย์ซ่อมสีอาร์ต'], phone: ''},
];

/** Places around a position; the nearest of each kind first. */
export const places = (location: string) =>
  kinds.map(({type, type_th, names, phone}, kind) => ({
    type,
    type_th,
    places: names.map((name, index) => ({
      name,
      formatted_phone_number: phone,
      distance: `${(0.8 + kind * 0.4 + index * 1.3).toFixed(1)} กม.`,
      formatted_address: `${12 + index} ถนนประชาร่วมใจ กรุงเทพมหานคร`,
      url: `${WEB}/directions?from=${encodeURIComponent(location)}&to=${encodeURIComponent(name)}`,
    })),
  }));

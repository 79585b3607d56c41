import type {CarBrand, CarDetails} from '@/core/records/car';
import {now} from '../clock';
import {namedLogo} from './insurers';

interface Model {
  series: string;
  subSeries: readonly string[];
  /** Price of the first sub-series when new, in baht. */
  price: number;
  kind: 'เก๋ง' | 'กระบะ' | 'รถตู้';
}

interface Brand {
  no: number;
  brand: string;
  models: readonly Model[];
  electric?: boolean;
  /** Whether only the broker's staff can get insurance premiums for the brand. */
  type_check?: boolean;
}

const model = (series: string, price: number, kind: Model['kind'] = 'เก๋ง', ...subSeries: string[]): Model => ({
  series,
  price,
  kind,
  subSeries: subSeries.length ? subSeries : ['1.5 S AT', '1.8 G AT', '1.8 Hybrid'],
});

const pickup = (series: string, price: number) =>
  model(series, price, 'กระบะ', 'Single Cab 2.4 MT', 'Smart Cab 2.4 AT', 'Double Cab 2.8 AT 4WD');

const electric = (series: string, price: number) => model(series, price, 'เก๋ง', 'Standard Range', 'Long Range');

/** Fictional car brands. The app assumes that cars of brand 4 lose value faster than other cars. */
export const brands: readonly Brand[] = [
  {no: 1, brand: 'SIAMA', models: [model('ARUNA', 649_000), model('KHWAN', 879_000), pickup('THEP', 819_000)]},
  {no: 2, brand: 'NAKARA', models: [model('LINN', 599_000), model('MAYA', 999_000), model('VELA', 1_290_000, 'รถตู้')]},
  {no: 3, brand: 'KOBURI', models: [model('SORA', 729_000), pickup('RIKI', 769_000)]},
  {no: 4, brand: 'HANSA', models: [model('LUND 3', 2_490_000), model('LUND 5', 3_690_000)]},
  {no: 5, brand: 'TAMAKI', models: [model('NEO', 549_000), model('ORI', 689_000)]},
  {no: 6, brand: 'MERIDIA', models: [pickup('KRAFT', 899_000), model('TRAIL', 1_399_000)]},
  {no: 7, brand: 'CASPIO', models: [model('GRAND', 5_900_000)], type_check: true},
  {no: 8, brand: 'VOLTEN', models: [electric('V1', 999_000), electric('V3', 1_499_000)], electric: true},
  {no: 9, brand: 'FAIJAI', models: [electric('MINI', 499_000), electric('PLUS', 799_000)], electric: true},
];

/** Brands for which only the staff can get premiums. Users type in their models for manually entered quotations. */
export const specialBrands = brands.filter(({type_check}) => type_check).map(({brand}) => brand);

export const brandRows = (power: string) =>
  brands
    .filter(({electric: isElectric = false}) => isElectric === (power === 'EV'))
    .map(({no, brand, type_check = false}): CarBrand => ({no, brand, icon: namedLogo(brand), type_check}));

export const modelYears = () => Array.from({length: 15}, (_, age) => now().getFullYear() - age);

/** Splits an id such as "1-2024-0-2" into its numbers: brand, year, series and sub-series. */
const parts = (id: number | string) => String(id).split('-').map(Number);

export const yearRows = (brandNo: string) =>
  modelYears().map((year) => ({id_year: `${brandNo}-${year}`, year: String(year)}));

const modelsOf = (brandNo: number) => brands.find(({no}) => no === brandNo)?.models ?? [];

export const seriesRows = (idYear: string) =>
  modelsOf(parts(idYear)[0]).map(({series}, index) => ({id_series: `${idYear}-${index}`, series}));

export function subSeriesRows(idSeries: string) {
  const [brandNo, , at] = parts(idSeries);
  return (modelsOf(brandNo)[at]?.subSeries ?? []).map((sub_series, index) => ({
    id_subseries: `${idSeries}-${index}`,
    id_sub_series: `${idSeries}-${index}`,
    sub_series,
  }));
}

const modelOf = (brand: unknown, series: unknown): Model | undefined =>
  brands.find((each) => each.brand === brand)?.models.find((each) => each.series === series);

const usageCode: Record<Model['kind'], string> = {เก๋ง: '110', กระบะ: '320', รถตู้: '210'};

export const usageOf = (brand: unknown, series: unknown) => usageCode[modelOf(brand, series)?.kind ?? 'เก๋ง'];

/** Returns the value of a car in baht: 85 % of its price when new, a tenth less each year, rounded to 10,000. */
const worth = (price: number, age: number) => Math.round((price * 0.85 * 0.9 ** age) / 10_000) * 10_000;

/**
 * Returns the details of a car twice: first with its value last year, then with its value this year. Returns an empty
 * list for an unknown model.
 */
export function carValueRows(idSubSeries: number | string): CarDetails[] {
  const [brandNo, year, at, sub] = parts(idSubSeries);
  const found = modelsOf(brandNo)[at];
  if (!found) return [];
  const age = now().getFullYear() - year;
  const price = found.price * (1 + sub * 0.12);
  return [age, Math.max(0, age)].map(
    (each, index): CarDetails => ({
      price: worth(price, Math.max(0, each - (index ? 0 : 1))),
      typecar: found.kind,
    }),
  );
}

/*
 * Answers the app's successive choices of brand, year, series and subseries with rows from the car
 * seed data. Each choice supplies the id for the next request, and nothing is stored between
 * calls.
 */
import {
  FIND_DETAIL_CAR,
  GET_BRAND_ALL,
  GET_NOCAR,
  GET_SERIES_BY_YEAR,
  GET_SERIES_BY_YEAR_KEY,
  GET_SUBSERIES_BY_SERIES,
  GET_YEAR_BY_BRAND,
  GET_YEAR_KEY,
} from '@/core/net/endpoints';
import {get, post, type Route} from '../http/routes';
import {brandRows, brands, carValueRows, modelYears, seriesRows, subSeriesRows, usageOf, yearRows} from '../seed/cars';

/**
 * GET_SERIES_BY_YEAR_KEY receives a brand name instead of a year id, so it builds the id itself:
 * brand number 3 and year 2020 give "3-2020". An unknown brand counts as number 0.
 */
export const car: Route[] = [
  get(GET_BRAND_ALL, ({query}) => brandRows(query.power)),
  get(GET_YEAR_BY_BRAND, ({query}) => yearRows(query.id_brand), {id_brand: 'ยี่ห้อรถ'}),
  get(GET_SERIES_BY_YEAR, ({query}) => seriesRows(query.id_year), {id_year: 'ปีรถ'}),
  get(GET_SUBSERIES_BY_SERIES, ({query}) => subSeriesRows(query.id_series), {id_series: 'รุ่นรถ'}),
  get(GET_YEAR_KEY, () => modelYears().map((year) => ({id_year: String(year), year: String(year)}))),
  post(
    GET_SERIES_BY_YEAR_KEY,
    ({body}) => seriesRows(`${brands.find(({brand}) => brand === body.brand)?.no ?? 0}-${body.year ?? ''}`),
    {brand: 'ยี่ห้อรถ'},
  ),
  post(GET_NOCAR, ({body}) => usageOf(body.brands, body.series), {brands: 'ยี่ห้อรถ', series: 'รุ่นรถ'}),
  post(FIND_DETAIL_CAR, ({body}) => carValueRows(body.id_subseries), {id_subseries: 'รุ่นย่อย'}),
];

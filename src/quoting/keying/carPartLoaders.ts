import {toList} from '@/core/forms/given';
import {findBrandKey} from '@/core/lib/motor/answers';
import {GET_SERIES_BY_YEAR_KEY, GET_SUBSERIES_BY_SERIES, GET_YEAR_KEY} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {FieldOption} from '@/core/types/form';
import type {ResponseEnvelope} from '@/core/types/records';
import type {KeyAnswers} from './keyAnswers';

type Options = readonly FieldOption[];

/** Settings for loading the options of a car's next field, such as the series once the year has been selected. */
interface CarPartLoader {
  /** Key of the fetched options in the form values, such as `data_series`. */
  nextListKey: 'data_years' | 'data_series' | 'data_sub_series';
  fetchNextList(option: FieldOption, values: KeyAnswers): Promise<ResponseEnvelope<Options>>;
  /** Returns the form values that change when the options have been fetched, including the options themselves. */
  getPatch(list: Options): Partial<KeyAnswers>;
}

/** A response without options, which lets the user type the series or the sub-series. */
const emptyList: ResponseEnvelope<Options> = {success: true, message: '', result: []};

/**
 * The loaders, keyed by the field that the user has just filled in. Lists that still have to be fetched are
 * `undefined`, as an empty list means that the user types the name.
 */
export const carPartLoaders: Readonly<Record<string, CarPartLoader>> = {
  brand: {
    nextListKey: 'data_years',
    fetchNextList: () => GET(GET_YEAR_KEY),
    getPatch: (data_years) => ({
      data_years,
      data_series: undefined,
      data_sub_series: undefined,
      year: '',
      series: '',
      sub_series: '',
    }),
  },
  year: {
    nextListKey: 'data_series',
    fetchNextList: async ({label = ''}, {brand, data_brands_sprcial}) =>
      findBrandKey(brand, data_brands_sprcial) ? emptyList : POST(GET_SERIES_BY_YEAR_KEY, {year: label, brand}),
    getPatch: (list) => ({data_series: toList(list), data_sub_series: undefined, series: '', sub_series: ''}),
  },
  series: {
    nextListKey: 'data_sub_series',
    async fetchNextList({label, value}, {data_series}) {
      // The user may have typed the name of a listed series. For other names, there are no sub-series to fetch.
      const isNamed = ({series}: FieldOption) => String(series).toLowerCase() === String(label).toLowerCase();
      const named = toList(data_series).filter(isNamed);
      const listed = named.find(({id_series}) => id_series === value) ?? named.at(0);
      return listed ? GET(GET_SUBSERIES_BY_SERIES(String(listed.id_series), '')) : emptyList;
    },
    getPatch: (list) => ({data_sub_series: toList(list), sub_series: ''}),
  },
};

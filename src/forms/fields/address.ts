import {uniqueKey} from '@/core/lib/text/text';
import type {OpenRecord} from '@/core/types/records';

/** One sub-district of the server's address table. A postcode can cover several districts, and names return elsewhere. */
export interface PostalRecord {
  province: string;
  province_code?: string;
  /** The district. */
  amphoe: string;
  amphoe_code?: string;
  /** The sub-district. */
  district: string;
  district_code?: string;
  zipcode: string;
}

/** Where a screen keeps an address and the option lists behind it. */
export interface AddressKeys {
  province: string;
  amphoe: string;
  district: string;
  amphoes: string;
  districts: string;
}

export const addressKeys = (suffix = ''): AddressKeys => ({
  province: `province${suffix}`,
  amphoe: `amphoe${suffix}`,
  district: `district${suffix}`,
  amphoes: `data_amphoes${suffix}`,
  districts: `data_districts${suffix}`,
});

/** What a typed postcode changes: it fills the places and their lists. Until it is complete and known, they are empty. */
export function addressOfPostcode(
  table: readonly PostalRecord[],
  zipcode: string,
  keys: AddressKeys = addressKeys(),
): OpenRecord {
  const covered = table.filter((record) => String(record.zipcode) === zipcode);
  return {
    [keys.amphoe]: covered.at(0)?.amphoe ?? '',
    [keys.amphoes]: uniqueKey('amphoe', covered),
    ...addressOfAmphoe(table, covered.at(0)?.amphoe_code, zipcode, keys),
  };
}

/**
 * What a picked district changes: its sub-districts are offered, and the first with the typed postcode is chosen. The
 * province follows, since some postcodes lie in two and it can't be picked by hand. The district is told by its code:
 * other provinces have districts of the same name.
 */
export function addressOfAmphoe(
  table: readonly PostalRecord[],
  amphoeCode: string | undefined,
  zipcode: string,
  keys: AddressKeys = addressKeys(),
): OpenRecord {
  const inside = amphoeCode ? table.filter((record) => record.amphoe_code === amphoeCode) : [];
  const chosen = inside.find((record) => String(record.zipcode) === zipcode) ?? inside.at(0);
  return {
    [keys.province]: chosen?.province ?? '',
    [keys.district]: chosen?.district ?? '',
    [keys.districts]: uniqueKey('district', inside),
  };
}

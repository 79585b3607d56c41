/**
 * Declares the types of the address library's postcode search for TypeScript.
 */
declare module 'thai-address-database' {
  interface Place {
    district: string;
    amphoe: string;
    province: string;
    zipcode: string;
  }
  export function searchAddressByZipcode(pattern: string, most?: number): Place[];
}

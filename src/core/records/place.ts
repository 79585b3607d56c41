/** A hospital, a police station or another place near the user. */
export interface Place {
  name: string;
  formatted_phone_number?: string | null;
  formatted_address?: string;
  /** Formatted distance. */
  distance?: string;
  /** URL of directions to the place. */
  url?: string;
}

/** Places of one type. */
export interface PlaceGroup {
  /** Type of the places, such as "hospital" or "police". */
  type: string;
  type_th: string;
  places?: readonly Place[] | null;
}

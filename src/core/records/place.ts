/** A hospital, a police station or another place near the user. */
export interface Place {
  name: string;
  formatted_phone_number?: string | null;
  formatted_address?: string;
  /** How far it is, as it is shown. */
  distance?: string;
  /** The address that shows the way there. */
  url?: string;
}

/** The places of one kind. */
export interface PlaceGroup {
  /** "hospital", "police" or another kind. */
  type: string;
  type_th: string;
  places?: readonly Place[] | null;
}

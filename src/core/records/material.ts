import type {OpenRecord} from '@/core/types/records';

/** An insurer in the strip above the campaign files. */
export interface CampaignInsurer extends OpenRecord {
  company_name: string;
  /** Address of the logo. */
  icon?: string;
}

/** A premium sheet or a brochure. */
export interface CampaignFile extends OpenRecord {
  campaign_name: string;
  /** Its address. */
  file1?: string | null;
  /** "ประกันรถ" or "non-motor". */
  type_insure?: string;
  /** The line of a non-motor file. */
  sub_type_insure?: string;
}

/** A video of the user manual. */
export interface GuideVideo {
  video_id: number | string;
  title: string;
  img_url: string;
  ytb_link: string;
}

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

/** An insurer in the strip above the campaign files. */
export interface CampaignInsurer {
  company_name: string;
  /** Address of the logo. */
  icon?: string;
}

/** A premium sheet or a brochure. */
export interface CampaignFile {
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

/** An insurer whose campaign files the user can view. */
export interface CampaignInsurer {
  company_name: string;
  /** URL of the logo. */
  icon?: string;
}

/** A campaign file of an insurer, such as a premium table or a brochure. */
export interface CampaignFile {
  campaign_name: string;
  /** URL of the file. */
  file1?: string | null;
  /** "ประกันรถ" (car insurance) or "non-motor". */
  type_insure?: string;
  /** Line of business of a non-motor file. */
  sub_type_insure?: string;
}

/** A tutorial video about the app. */
export interface GuideVideo {
  video_id: number | string;
  title: string;
  img_url: string;
  ytb_link: string;
}

/** A push message as the device hands it over. */
export interface PushMessage {
  id?: string;
  title?: string;
  body?: string;
  /** What the server sent along: `route_name`, `route_info`, `link`, `header` and whatever the screen reads. */
  data: Record<string, string>;
}

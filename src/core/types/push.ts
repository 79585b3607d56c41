/** A received push message. */
export interface PushMessage {
  id?: string;
  title?: string;
  body?: string;
  /** Data from the server: `route_name`, `route_info`, `link`, `header` and fields for the screen that a tap opens. */
  data: Record<string, string>;
}

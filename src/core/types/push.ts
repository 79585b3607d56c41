/** A received push message. */
export interface PushMessage {
  id?: string;
  title?: string;
  body?: string;
  /** Data from the server: `route_name`, `route_info`, `link`, `header` and any fields that the target screen uses. */
  data: Record<string, string>;
}

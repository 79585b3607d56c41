import type {PushMessage} from '@/core/types/push';

/** The app receives no push messages in browsers. `token` rejects, so the sign-in sends "WEB" instead. */
export const pushMessaging = {
  prepareToken: async () => {},
  token: (): Promise<string> => Promise.reject(new Error('Browsers have no push messages.')),
  follow: async (_topics: readonly string[], _allTopics: readonly string[]) => {},
  onForeground: (_handler: (message: PushMessage) => void) => () => {},
  onTapped: (_handler: (message: PushMessage) => void) => {},
  launchMessage: async (): Promise<PushMessage | null> => null,
  show: async (_message: PushMessage) => {},
  dismiss: async (_id: string) => {},
  removeDelivered: async () => {},
  cancelScheduled: async () => {},
};

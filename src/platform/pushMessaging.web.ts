import type {PushMessage} from '@/core/types/push';

/** A browser gets no push messages; the user signs in without a token. */
export const pushMessaging = {
  prepareToken: async () => {},
  token: (): Promise<string> => Promise.reject(new Error('There are no push messages here.')),
  follow: async (_topics: readonly string[], _possible: readonly string[]) => {},
  onForeground: (_handler: (message: PushMessage) => void) => () => {},
  onTapped: (_handler: (message: PushMessage) => void) => {},
  launchMessage: async (): Promise<PushMessage | null> => null,
  show: async (_message: PushMessage) => {},
  dismiss: async (_id: string) => {},
  removeDelivered: async () => {},
  cancelScheduled: async () => {},
};

import {socketManager} from '@/core/net/socketManager';

/** Opens the chat where a payment has closed the app's socket. One that waits for a payment is left alone. */
export function openChatSocket() {
  if (!socketManager.getSocket()) socketManager.initSocket('/groupChat');
}

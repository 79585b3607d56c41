import {socketManager} from '@/core/net/socketManager';

/** Opens the chat in place of any other socket. The screens of the chat share theirs, so that each opens at once. */
export const openChatSocket = () => socketManager.ensureSocket('/groupChat');

import {socketManager} from '@/core/net/socketManager';

/** Connects to the group chat. An open chat socket is reused, so that the chat screens open without reconnecting. */
export const openChatSocket = () => socketManager.ensureSocket('/groupChat');

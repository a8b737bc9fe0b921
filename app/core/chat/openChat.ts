import { navigateTo } from '@/core/navigation/navigationService';
import { Storage } from '@/core/storage/Storage';

import { IntercomService } from './IntercomService';

/** Opens the chat with the care team; the first time, its introduction comes before it. */
export const openChat = async () => {
  if (await Storage._retrieveDataItem('chat_info_shown')) void IntercomService.displayMessenger();
  else navigateTo('IntercomChatInfo');
};

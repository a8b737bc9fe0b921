import { useEffect, useState } from 'react';

import { IntercomService } from './IntercomService';

/** The conversations with the care team that hold something unread. */
export const useUnreadChatCount = () => {
  const [count, setCount] = useState(0);
  useEffect(() => {
    IntercomService.getUnreadConversationCount().then(setCount, () => undefined);
    return IntercomService.notificationCountListenerAdd((change) => setCount(change.count)).remove;
  }, []);
  return count;
};

import { useSend } from '@/core/requests/useSend';

/** Only a refresh that was asked for shows: a spinner at every reload would push the list down. */
export const useRefreshing = (onRefresh: () => Promise<unknown>) => {
  const { send, isSending } = useSend();
  return { isRefreshing: isSending, refresh: () => void send(() => onRefresh()) };
};

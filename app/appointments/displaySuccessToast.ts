import { showToast } from '@/core/messages/showToast';

export const displaySuccessToast = (content: string, stays?: number) =>
  showToast({ type: 'success', position: 'top', content }, stays);

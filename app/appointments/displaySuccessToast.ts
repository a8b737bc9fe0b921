import { showToast } from '@/shell/shared/showToast';

export const displaySuccessToast = (content: string, stays?: number) =>
  showToast({ type: 'success', position: 'top', content }, stays);

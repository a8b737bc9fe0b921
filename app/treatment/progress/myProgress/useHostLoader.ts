import { useEffect } from 'react';

export type SetLoading = (isLoading: boolean) => void;

/** Keeps the page's loader up while a part of it waits, and no longer than the part is there. */
export const useHostLoader = (setLoading: SetLoading, isLoading: boolean) =>
  useEffect(() => {
    if (!isLoading) return;
    setLoading(true);
    return () => setLoading(false);
  }, [isLoading, setLoading]);

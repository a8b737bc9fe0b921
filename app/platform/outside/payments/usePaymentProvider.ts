import { useEffect, useMemo, useRef, useState } from 'react';

import { standInAddress } from '../standIns';
import type { CardToken } from './providerMessages';

export type PaymentProvider = {
  /** Shows the card form. Gives nothing where the person closes it. */
  askForCard: (clientToken: string) => Promise<CardToken | undefined>;
  /** Shows the bank's check of a pending payment, until it is answered or closed. */
  verify: (resumeToken: string) => Promise<unknown>;
};

export type OpenPage = { url: string; close: (card?: CardToken) => void };

/** The payment provider's pages as questions with answers. `ProviderPage` draws the one that is open. */
export const usePaymentProvider = (language: string) => {
  const [page, setPage] = useState<OpenPage>();
  const open = useRef<OpenPage>(undefined);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
      open.current?.close();
    };
  }, []);

  const provider = useMemo((): PaymentProvider => {
    const show = (path: string, token: string) =>
      new Promise<CardToken | undefined>((resolve) => {
        if (isGone.current) return resolve(undefined);
        open.current = {
          url: `${standInAddress('payments')}/${path}?token=${encodeURIComponent(token)}&language=${language}`,
          close: (card) => {
            setPage(undefined);
            resolve(card);
          },
        };
        setPage(open.current);
      });
    return {
      askForCard: (clientToken) => show('card', clientToken),
      verify: (resumeToken) => show('verify', resumeToken),
    };
  }, [language]);

  return { provider, page };
};

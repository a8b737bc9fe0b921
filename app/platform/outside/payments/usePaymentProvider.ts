import { useEffect, useMemo, useRef, useState } from 'react';

import { paymentPage } from './paymentPage';
import type { ProviderAnswer } from './providerMessages';

/** All that the app learns of a card. */
type CardToken = { paymentMethodToken: string; paymentMethod: string };

export type PaymentProvider = {
  /** Shows the card form. Gives nothing where the person closes it. */
  askForCard: (clientToken: string) => Promise<CardToken | undefined>;
  /** Shows the bank's check of a pending payment. Its end may have a token of its own. Gives nothing where it is closed. */
  verify: (bankToken: string) => Promise<{ resumeToken: string } | undefined>;
  /** Until then the page stays open: some providers check a card only in the page that took it. */
  close: () => void;
};

export type OpenPage = {
  url: string;
  /** The page has answered, and waits for what the server makes of it. */
  isAnswered: boolean;
  answer: (answer: ProviderAnswer) => void;
  close: () => void;
};

/** The payment provider's page as questions with answers. `ProviderPage` draws it. */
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
    const ask = (question: 'card' | 'verify', token: string) =>
      new Promise<ProviderAnswer | undefined>((resolve) => {
        if (isGone.current) return resolve(undefined);
        // What follows a "#" is sent to no server, and stands in none's log.
        const task = new URLSearchParams({ [question]: token, language }).toString();
        const asked: OpenPage = {
          url: `${paymentPage()}#${task}`,
          isAnswered: false,
          answer: (answer) => {
            // The card once more is no answer to what the bank is asked.
            if (question === 'verify' && answer.paymentMethodToken) return;
            setPage((shown) => shown && { ...asked, isAnswered: true });
            resolve(answer);
          },
          close: () => {
            setPage(undefined);
            resolve(undefined);
          },
        };
        open.current = asked;
        setPage(asked);
      });
    return {
      askForCard: async (clientToken) => {
        const card = await ask('card', clientToken);
        if (!card?.paymentMethodToken) return undefined;
        return { paymentMethodToken: card.paymentMethodToken, paymentMethod: card.paymentMethod };
      },
      verify: (bankToken) => ask('verify', bankToken),
      close: () => open.current?.close(),
    };
  }, [language]);

  return { provider, page };
};

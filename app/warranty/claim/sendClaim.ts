import { showMessage } from '@/core/messages/showMessage';
import { sendOnce, tellEnd } from '@/core/requests/sendOnce';
import { takingTurns } from '@/core/requests/takingTurns';
import { translations } from '@/localization/translations';

import type { ClaimType } from '../warrantyConstants';
import { submitWarrantyClaim } from '../warrantyRequests';
import { getFormData } from './claimRules';
import type { Claim } from './claimRules';

const inTurn = takingTurns('warranty claims');

/**
 * No request tells whether a claim has come. Where its answer was lost, people know by the email that
 * confirms it, and for as long as it may still arrive the same claim is not sent again.
 */
export const sendClaim = (type: ClaimType, claim: Claim, productName: string) =>
  inTurn(async () => {
    const end = await sendOnce({
      name: `claim ${claim.DEVICE_VARIANT?.product?.sku} ${claim.ORDER_ID}`,
      what: type,
      isMade: async () => false,
      send: () => submitWarrantyClaim(type, getFormData(claim, productName)),
    });
    if (end.was === 'made' || end.was === 'failed') return tellEnd(end);
    showMessage({
      title: translations.not_confirmed_yet,
      description: translations.warranty_claim_not_confirmed,
    });
    return undefined;
  });

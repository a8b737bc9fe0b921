import { loadNumberingPlans } from '@/core/validation/phoneNumber';

/** For a screen that checks phone numbers. */
export const withNumberingPlans = async <Code>(code: Promise<Code>) =>
  (await Promise.all([code, loadNumberingPlans()]))[0];

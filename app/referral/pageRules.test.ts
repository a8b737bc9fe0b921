/*
 * Pins down which users see which referral page and what they may do there, and where the
 * explanation of the programme is found for a market.
 */
import { getsNewPage, hasRewardsCard, mayRedeem, programmeAddress } from './pageRules';
import { JP_REFERRAL_MECHANISM_LINK } from './referralConstants';

// After the user come the expected results for the new page, the rewards card and redeeming. The
// two Taiwan rows differ in the partner tag alone, and just the first result changes.
test.each([
  [{ countryId: 'SG', crmCode: 'C', tags: ['INFLUENCER'] }, true, true, true],
  [{ countryId: 'SG', bankDetails: {} }, true, false, false],
  [{ countryId: 'HK', referralAddress: {} }, true, false, false],
  [{ countryId: 'TW' }, true, true, false],
  [{ countryId: 'TW', tags: ['AFFILIATE_MEMBER'] }, false, true, false],
  [{ countryId: 'TH' }, false, false, true],
])('%j: new page %s, rewards card %s, may redeem %s', (user, ...expected) => {
  expect([getsNewPage(user), hasRewardsCard(user), mayRedeem(user)]).toEqual(expected);
});

test('the programme is explained in the language of the market', () => {
  expect(programmeAddress({ countryId: 'HK', language: 'zh_HK' })).toMatch(
    /\/hk-zh\/referrals-mechanism$/,
  );
  // Malaysia with Thai has no website locale, so the address falls back to sg-en.
  expect(programmeAddress({ countryId: 'MY', language: 'th' })).toMatch(/\/sg-en\//);
  expect(programmeAddress({ countryId: 'JP' })).toBe(JP_REFERRAL_MECHANISM_LINK);
});

/**
 * Flags and links with which journeys skip the first-run screens.
 */
export const stored = { isOnboardingDisplayed: 'true', privacy_policy_accepted: 'true' };

export const linkTo = (screen: string) => `/?deep_link_value=${screen}`;

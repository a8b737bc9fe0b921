/** The page with the payment provider's forms; empty in a build that takes no cards. */
export const paymentPage = () => process.env.EXPO_PUBLIC_PAYMENT_PAGE_URL ?? '';

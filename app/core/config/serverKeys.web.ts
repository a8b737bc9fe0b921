/** A web build holds no server keys: what needs one is left to the phones. */
export const serverKeys = { MOENGAGE_API_KEY_DEBUG: '', MOENGAGE_API_KEY_RELEASE: '' };

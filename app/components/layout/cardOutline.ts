import { Colors } from '@/core/constants/Colors';

/** The edge of a card that has no colour of its own to set it off from the page. */
export const cardOutline = { borderWidth: 1, borderColor: Colors.GRAY_92, borderRadius: 12 };

export type Country = {
  /** Two letters, as in ISO 3166-1. */
  cca2: string;
  /** Digits without "+"; none for places without a telephone network of their own. */
  callingCode: string[];
};

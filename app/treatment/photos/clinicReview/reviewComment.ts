/** The server reads these words, in every language. */
export type Feeling = 'not satisfied' | 'neutral' | 'satisfied';

/** What goes with the review; nothing until it may be sent. Only the satisfied need not say why. */
export const reviewComment = (feeling: Feeling | undefined, typed: string) => {
  const words = typed.trim();
  if (feeling && words) return `${feeling}-${words}`;
  return feeling === 'satisfied' ? feeling : undefined;
};

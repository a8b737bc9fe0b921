/** The server reads these words, in every language. */
const feelings = ['not satisfied', 'neutral', 'satisfied'] as const;
export type Feeling = (typeof feelings)[number];

/** What goes with the review; nothing until it may be sent. Only the satisfied need not say why. */
export const reviewComment = (feeling: Feeling | undefined, typed: string) => {
  const words = typed.trim();
  if (feeling && words) return `${feeling}-${words}`;
  return feeling === 'satisfied' ? feeling : undefined;
};

/** What such a comment was made of. */
export const opinionIn = (comment = '') => {
  const feeling = feelings.find((each) => comment.startsWith(each));
  return { feeling, typed: feeling ? comment.slice(feeling.length + 1) : '' };
};

import { decodeHTML } from 'entities/decode';

type Run = { text: string; isBold: boolean };

type Block = {
  runs: Run[];
  /** A list item's bullet or number. */
  marker?: string;
  /** How many lists it stands in. */
  depth: number;
};

// What these hold is no text.
const hidden = /<!--[\s\S]*?(?:-->|$)|<(script|style|template|title)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;
const paragraph = /^(?:p|div|h[1-6])$/;
const bolds = /^(?:b|strong|h[1-6])$/;
const pieces = /<(\/?)([a-z][a-z\d]*)\b(?:"[^"]*"|'[^']*'|[^'">])*>|[^<]+|</gi;

/**
 * A short text with tags from outside as blocks to draw. Paragraphs, lists and bold text are
 * read; of every other tag only the text inside is kept, and nothing of what it would do.
 */
export const readRichText = (html: string): Block[] => {
  const blocks: Block[] = [];
  const lists: { isOrdered: boolean; items: number }[] = [];
  let block: Block | undefined;
  let bold = 0;

  const begin = (marker?: string) => {
    block = { runs: [], marker, depth: lists.length };
    blocks.push(block);
    return block;
  };

  const write = (text: string) => {
    const last = block?.runs.at(-1)?.text ?? ' ';
    const added = decodeHTML(/\s$/.test(last) ? text.replace(/^ /, '') : text);
    if (added) (block ?? begin()).runs.push({ text: added, isBold: bold > 0 });
  };

  const open = (tag: string) => {
    if (tag === 'ul' || tag === 'ol') {
      lists.push({ isOrdered: tag === 'ol', items: 0 });
      block = undefined;
    } else if (tag === 'li') {
      const list = lists.at(-1);
      if (list) list.items += 1;
      begin(list?.isOrdered ? `${list.items}.` : '•');
    } else if (paragraph.test(tag)) {
      // The first paragraph of a list item stands beside its bullet.
      if (block?.runs.length !== 0) block = undefined;
    } else if (tag === 'br') write('\n');
    if (bolds.test(tag)) bold += 1;
  };

  const close = (tag: string) => {
    if (tag === 'ul' || tag === 'ol') lists.pop();
    if (bolds.test(tag)) bold = Math.max(0, bold - 1);
    if (paragraph.test(tag) || ['li', 'ul', 'ol'].includes(tag)) block = undefined;
  };

  for (const [piece, slash, name] of html.replace(hidden, '').matchAll(pieces)) {
    if (!name) write(piece.replace(/\s+/g, ' '));
    else if (slash) close(name.toLowerCase());
    else open(name.toLowerCase());
  }
  return blocks.filter(({ runs }) => runs.some(({ text }) => text.trim()));
};

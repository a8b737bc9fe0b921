import { Children, isValidElement } from 'react';
import type { ReactNode } from 'react';

type Texts = { children?: ReactNode; text?: string };

/** What is read there. A `CustomText` has its words in `text`, marked with tags. */
export const plainText = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) => {
      if (!isValidElement<Texts>(part)) return String(part);
      const { children, text = '' } = part.props;
      return plainText(children) || text.replace(/<\/?.>/g, '');
    })
    .join('');

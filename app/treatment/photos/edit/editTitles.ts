import { fieldOf, textOr } from '@/core/records/readRecord';
import type { Treatment } from '@/core/records/Treatment';
import { labelOfName } from '@/core/treatment/alignerLabels';

import { alignerTitle, UNNAMED_PHOTO } from '../shared/photoTitles';

/** The title with this date in the place of its own. */
export const withDate = (title: string, date: string) => {
  const bar = title.lastIndexOf('|');
  return `${bar < 0 ? title : title.slice(0, bar).trim()} | ${date}`;
};

type Photo = { aligner?: number; treatment?: Treatment; position: number };

/** What the photo is called after the server has answered a change of its date. */
export const buildTitleLeftFromResponse = (
  reply: unknown,
  { aligner, treatment, position }: Photo,
) => {
  const number = Number(
    fieldOf(reply, 'aligner_in_effect') ??
      fieldOf(reply, 'current_aligner') ??
      aligner ??
      treatment?.aligner_in_effect,
  );
  const title = alignerTitle(position, Number.isFinite(number) ? number : undefined);
  if (title) return title;
  return labelOfName(textOr(fieldOf(reply, 'name'), '')) || UNNAMED_PHOTO;
};

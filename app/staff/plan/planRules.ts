import { ALIGNERS_ORDERED, INITIATED, PENDING } from '@/core/constants/statuses';
import type { TreatmentPlan } from '@/core/records/Treatment';

const videoTitles = [
  ['top_view', 'Top View'],
  ['bottom_view', 'Bottom View'],
  ['left_view', 'Left View'],
  ['right_view', 'Right View'],
  ['front_view', 'Front View'],
  ['treatment_plan', 'Treatment Plan'],
] as const;

export type VideoTile = { title: string; link: string };

/** A tile for each video that the plan names, even without an address. */
export const getNumberOfVideos = (plan: TreatmentPlan): VideoTile[] =>
  videoTitles
    .filter(([field]) => field in plan)
    .map(([field, title]) => ({ title, link: plan[field] ?? '' }));

export const isYetToStart = (status: string) =>
  status === PENDING || status === INITIATED || status === ALIGNERS_ORDERED;

export const progressOf = (current: number, total: number) =>
  total > 0 ? Math.min(1, Math.max(0, current / total)) : 0;

import { buildSetting } from '@/core/config/buildSettings';

/** The tabs of the progress screen. */
export const CURRENT_SCREEN = {
  BEFORE_AFTER: 'before_after',
  PHOTO_JOURNAL: 'photo_journal',
  SUMMARY: 'summary',
  TEETH_SIMULATION: 'teeth_simulation',
} as const;

/** Its sections. */
export const LABEL = {
  ALIGNER_TREATMENT: 'aligner_treatment',
  REFINEMENT_PROGRESS: 'refinement_progress',
} as const;

/** An address that contains this is a photo in our storage. */
export const S3_URL_DOMAIN_SUBSTRING = buildSetting('S3_URL_DOMAIN_SUBSTRING');

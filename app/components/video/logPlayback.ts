import { logEvent } from '@/core/analytics/analytics';
import { events } from '@/core/analytics/events';

export type PlaybackOrigin = {
  /** The screen the player stands in, where starts are counted. */
  comingFrom?: 'WarrantyTroubleshooting' | 'MyProgress' | 'LumSmartGuide';
  treatmentType?: string;
  trackingDetails?: Record<string, unknown>;
};

/** Records that somebody started a video there. */
export const logPlayback = ({ comingFrom, treatmentType, trackingDetails }: PlaybackOrigin) => {
  if (comingFrom === 'WarrantyTroubleshooting')
    logEvent(events.warranty_activation_troubleshoot_played.id);
  if (comingFrom === 'MyProgress')
    logEvent(events.teeth_simulation_played.id, { treatment_selected: treatmentType });
  if (comingFrom === 'LumSmartGuide')
    logEvent(events.lumSmart_s2_photo_instructions_video_played.id, { ...trackingDetails });
};

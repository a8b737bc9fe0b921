import { bugReports } from '@/platform/outside/bugReports/bugReports';

/** Pictures in problem reports: none while card details may be on the screen. */
export const allowAttachments = (isAllowed: boolean) =>
  bugReports.setAttachments({
    screenshot: isAllowed,
    extraScreenshot: isAllowed,
    galleryImage: isAllowed,
    screenRecording: isAllowed,
  });

import { createChannel } from '../shared/createChannel';
import { isRecord } from '../shared/records';

export type InstallConversion = { data: Record<string, unknown> };

export const conversions = createChannel<InstallConversion>();

/** For what the service knows of the installation's origin. */
export const reportInstall = (data: unknown) => {
  if (isRecord(data)) conversions.send({ data });
};

import { createQueue } from '../../shared/createQueue';
import { isRecord } from '../../shared/records';

export type InstallConversion = { data: Record<string, unknown> };

export const conversions = createQueue<InstallConversion>();

/** For what the service knows of the installation's origin. */
export const reportInstall = (data: unknown) => {
  if (isRecord(data)) conversions.send({ data });
};

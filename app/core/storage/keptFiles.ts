import * as files from '@/platform/files/files';

/** Keeps a picture, given as base64, until it is deleted. Gives its address, or nothing where that failed. */
export const writeFile = async (fileName: string, base64: string): Promise<string | undefined> => {
  try {
    return await files.writeBase64File({ fileName, base64 });
  } catch {
    return undefined;
  }
};

/** Where that fails, the file stays: nobody waits for it. */
export const deleteFile = (uri: string): Promise<void> => files.deleteFile(uri).catch(() => {});

import { apiCall } from '@/core/requests/apiCall';
import type { Answer } from '@/core/requests/apiCall';
import { uploadImage } from '@/core/requests/photos/uploadImage';
import { withAlert } from '@/core/requests/onFailure';
import * as types from '@/core/store/ActionTypes';
import dayjs from '@/localization/dayjs';
import type { Id } from '@/core/records/Id';
import type { Treatment } from '@/core/records/Treatment';

import { readChangedTreatment } from './treatmentRequests';

/** What is told of photos when they are sent. */
export type TreatmentImageRecord = {
  /** Where they belong; also a folder of their storage. */
  img_src: 'MY_PROGRESS' | 'SWITCH' | 'ONBOARDING' | 'FINAL_IMAGE';
  skip?: false;
  /** The poses, in the order of the files. */
  labels?: readonly string[];
  upload_source?: 'CAMERA' | 'STORAGE';
  aligner?: number;
  replace?: boolean;
  replace_ids?: readonly Id[];
  /** Of a photo that replaces one: it was taken anew. */
  retake?: boolean;
  late_aligner_switch?: boolean;
  /** The storage key of the photo as it was before it was edited. */
  original_key?: string;
};

/** The photo of a switch is put off until then, in UTC with a final "Z". */
type PostponedImageRecord = { img_src: 'SWITCH'; skip: true; skip_to: string };

/** Storage keys may be so long, and the end of a name is what tells photos apart. */
const LONGEST_NAME = 242;

export const generateFileName = (name: string) => name.slice(-LONGEST_NAME);

/** To the hundredth of a second, for which the date library has no pattern. */
export const generateTimeStamp = () => dayjs().format('YYYYMMDDHHmmssSSS').slice(0, -1);

const send = (data: PostponedImageRecord | (TreatmentImageRecord & { image_urls: string[] })) =>
  apiCall(
    {
      API_CALL: { method: 'PUT', data },
      TYPES: {
        requestType: types.UPLOAD_PHOTO_INIT,
        successType: types.UPDATE_TREATMENT_DATA_SUCCESS,
        failureType: types.UPLOAD_PHOTO_FAIL,
      },
      url: '/treatment/v4/image',
      extraPayload: withAlert,
    },
    readChangedTreatment,
  );

/**
 * Uploads photos, given as file addresses by name, and files them with the treatment. Where they do
 * not reach storage nothing is filed, and the answer is an error; `onRefused` is called
 * when no alert has told of that.
 */
export function treatmentImageUpload(
  record: PostponedImageRecord,
): Promise<Answer<{ data?: Treatment }>>;
export function treatmentImageUpload(
  record: TreatmentImageRecord,
  files: Readonly<Record<string, string>>,
  treatmentId: Id,
  onRefused?: () => void,
): Promise<Answer<{ data?: Treatment }>>;
export async function treatmentImageUpload(
  record: PostponedImageRecord | TreatmentImageRecord,
  files: Readonly<Record<string, string>> = {},
  treatmentId: Id = '',
  onRefused?: () => void,
) {
  if (record.skip) return send(record);
  const folder = `images/treatments/${treatmentId}/${record.img_src}`;
  const uploaded = await uploadImage(
    Object.fromEntries(
      Object.entries(files).map(([name, path]) => [
        `${folder}/${generateTimeStamp()}_${generateFileName(name)}`,
        path,
      ]),
    ),
    false,
    onRefused,
  );
  if (uploaded.length === 0) return { error: true } as const;
  return send({ ...record, image_urls: uploaded.map(({ s3Key }) => s3Key) });
}

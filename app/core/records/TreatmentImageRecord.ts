import type { Id } from './Id';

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

import { randomUUID } from 'node:crypto';

import { at, now, nowIso, timeOn } from '../clock';
import type { Course, Treatment } from '../course';
import { isStored, signedAddress, storePhoto } from '../photoStorage';
import { paintSmile } from '../pictures';
import type { Person } from '../people';
import { instantIn, oneOfIn, textIn, textsIn } from '../readers';
import { fieldsOf, perPerson, refuse } from '../service';
import type { Call, Service } from '../service';
import { signedIn } from '../sessions';
import { courseOf, coursesOf, currentCourse, patientOf } from '../treatments';

type Photo = {
  id: string;
  key: string;
  treatment_id: string;
  /** The folder of its key: why it was taken. */
  img_src: string;
  aligner: number;
  labels: string[];
  upload_source: string;
  original_key?: string;
  date_of_upload: string;
  original_date: string;
};

const sourceOf = (aligner: number, { treatment_status, no_of_aligner }: Treatment) => {
  if (aligner === 1) return 'ONBOARDING';
  return treatment_status === 'COMPLETED' && aligner === no_of_aligner ? 'FINAL_IMAGE' : 'SWITCH';
};

/** Every switch so far has its photo, a little straighter than the one before. */
const earlierPhotos = (person: Person): Photo[] =>
  coursesOf(person).flatMap(({ treatment, switches }) =>
    switches.slice(0, treatment.treatment_status === 'COMPLETED' ? undefined : -1).map((each) => {
      const key = `images/treatments/${treatment.id}/SWITCH/aligner-${each.aligner}.png`;
      const atStart = treatment.opportunity_type === 'REFINEMENT' ? 0.3 : 1;
      const crowded = atStart * (1 - (each.aligner - 1) / treatment.no_of_aligner);
      storePhoto(key, () => ({ bytes: paintSmile(crowded), type: 'image/png' }));
      const taken = timeOn(each.date, '21:00');
      return {
        id: `photo-${treatment.id}-${each.aligner}`,
        key,
        treatment_id: treatment.id,
        img_src: sourceOf(each.aligner, treatment),
        aligner: each.aligner,
        labels: ['FRONT'],
        upload_source: 'CAMERA',
        date_of_upload: taken,
        original_date: taken,
      };
    }),
  );

/** Where a review has taken place, the photos that it was of. */
const reviewedPhotos = (person: Person): Photo[] =>
  coursesOf(person).flatMap(({ treatment }) => {
    const [review] = treatment.photo_upload_specifications;
    if (review?.last_instruction !== 'REQUEST_RESUBMISSION') return [];
    const taken = at(-1, '21:00');
    return review.photo_view_list.map((view, index) => {
      const key = `images/treatments/${treatment.id}/SWITCH/sent-back-${view}.png`;
      storePhoto(key, () => ({ bytes: paintSmile(0.8 - index / 10), type: 'image/png' }));
      return {
        id: `photo-${treatment.id}-${view}`,
        key,
        treatment_id: treatment.id,
        img_src: 'SWITCH',
        aligner: treatment.current_aligner,
        labels: [view],
        upload_source: 'CAMERA',
        date_of_upload: taken,
        original_date: taken,
      };
    });
  });

const photos = perPerson((person) => [...earlierPhotos(person), ...reviewedPhotos(person)]);

export const lastUploadOf = (person: Person) =>
  photos
    .of(person)
    .map(({ date_of_upload }) => date_of_upload)
    .sort()
    .at(-1);

const shown = ({ key, original_key, ...photo }: Photo, { treatment }: Course) => {
  const set = treatment.clubbed_set_aligner_count;
  const lumStage = photo.aligner > set;
  return {
    ...photo,
    url: signedAddress('GET', key),
    media: signedAddress('GET', key),
    created_date: photo.date_of_upload,
    ...(original_key && { original_key, original_url: signedAddress('GET', original_key) }),
    aligner_number: photo.aligner,
    aligner_in_effect: photo.aligner,
    name: lumStage ? `LUM ${photo.aligner - set}` : `SET ${photo.aligner}`,
  };
};

const photosFor = (reader: Person, treatmentId: string, accept: (photo: Photo) => boolean) => {
  const owner = patientOf(reader, treatmentId);
  const course = courseOf(owner, treatmentId);
  return photos
    .of(owner)
    .filter((photo) => photo.treatment_id === treatmentId && accept(photo))
    .map((photo) => shown(photo, course));
};

const switchPhotos = (person: Person, { params }: Call) =>
  photosFor(
    person,
    params.id ?? '',
    ({ img_src, aligner }) => img_src === 'SWITCH' && aligner === Number(params.aligner),
  );

const sources = ['MY_PROGRESS', 'SWITCH', 'ONBOARDING', 'FINAL_IMAGE'] as const;

/** "reference" is how the first of the treatments began, "final" how the last ended; else everything. */
const photosOfType = (reader: Person, ids: string[], type: string | null) => {
  if (!type) return [...new Set(ids)].flatMap((id) => photosFor(reader, id, () => true));
  const one = (kind: string, source: string, id?: string) =>
    id && type.includes(kind)
      ? photosFor(reader, id, ({ img_src }) => img_src === source).slice(-1)
      : [];
  const found = [
    ...one('reference', 'ONBOARDING', ids[0]),
    ...one('final', 'FINAL_IMAGE', ids.at(-1)),
  ];
  const last = ids.at(-1);
  if (found.length > 0 || type !== 'final' || !last) return found;
  // From the review after the last aligner until the final photo, the latest one stands for it.
  const isReviewed = courseOf(patientOf(reader, last), last).treatment.off_boarding_info !== null;
  return photosFor(reader, last, ({ labels }) => isReviewed && labels.includes('FRONT')).slice(-1);
};

type Upload = { keys: string[]; labels: string[]; img_src: string; upload_source: string };

const uploadedNow = () => {
  const uploaded = nowIso();
  return { date_of_upload: uploaded, original_date: uploaded };
};

/** Treatment and aligner stay. An edit also keeps id and date, and notes what it was made from. */
const replacePhoto = (
  person: Person,
  fields: Record<string, unknown>,
  { keys, img_src, upload_source }: Upload,
) => {
  const [id] = textsIn(fields, 'replace_ids');
  const photo =
    photos.of(person).find((each) => each.id === id) ??
    refuse(404, 'The photo to replace was not found');
  const unedited = typeof fields.original_key === 'string' ? fields.original_key : photo.key;
  Object.assign(
    photo,
    { key: keys[0], upload_source },
    img_src === 'SWITCH'
      ? { original_key: unedited }
      : { id: randomUUID(), original_key: undefined, ...uploadedNow() },
  );
};

const addPhotos = (
  person: Person,
  { treatment }: Course,
  asked: unknown,
  { keys, labels, img_src, upload_source }: Upload,
) => {
  const aligner = Number(asked ?? (img_src === 'ONBOARDING' ? 1 : treatment.current_aligner));
  if (!(aligner >= 1 && aligner <= Math.max(treatment.aligner_in_effect, 1)))
    refuse(400, 'That aligner has not been worn');
  const [series] = treatment.photo_upload_specifications;
  const isForReview =
    img_src === 'SWITCH' &&
    series !== undefined &&
    series.number_of_photos_required > 1 &&
    keys.length > 1;
  if (isForReview && labels.join() !== series.photo_view_list.join())
    refuse(400, `labels must be ${series.photo_view_list.join(', ')}`);
  const uploaded = uploadedNow();
  const added = keys.map((key, index) => ({
    id: randomUUID(),
    key,
    treatment_id: key.split('/')[2] ?? treatment.id,
    img_src,
    aligner,
    labels: keys.length === labels.length ? labels.slice(index, index + 1) : labels,
    upload_source,
    ...uploaded,
  }));
  // New photos take the place of those that were sent back.
  const isSentBack = (photo: Photo) =>
    isForReview &&
    series.last_instruction === 'REQUEST_RESUBMISSION' &&
    photo.treatment_id === treatment.id &&
    photo.img_src === 'SWITCH' &&
    photo.aligner === aligner;
  photos.set(person, [...photos.of(person).filter((photo) => !isSentBack(photo)), ...added]);

  if (img_src === 'SWITCH') treatment.switch_photo_upload_skipped = false;
  if (img_src === 'FINAL_IMAGE') treatment.final_image = signedAddress('GET', keys[0] ?? '');
  if (isForReview)
    Object.assign(series, {
      last_submission_status: 'PENDING',
      last_instruction: null,
      details: null,
    });
};

export const service: Service = {
  routes: {
    'PUT /control-panel/v1/treatment/v4/image': signedIn((person, { body }) => {
      const fields = fieldsOf(body);
      const img_src = oneOfIn(fields, 'img_src', sources);
      const course = currentCourse(person);
      if (fields.skip === true) {
        instantIn(fields, 'skip_to');
        course.treatment.switch_photo_upload_skipped = true;
        return { body: { data: course.treatment } };
      }
      const keys = textsIn(fields, 'image_urls');
      const labels = textsIn(fields, 'labels');
      if (keys.length === 0) refuse(400, 'image_urls must hold the photos');
      const missing = keys.find((key) => !isStored(key));
      if (missing) refuse(400, `No photo was uploaded as ${missing}`);
      const upload_source = fields.upload_source === 'STORAGE' ? 'STORAGE' : 'CAMERA';
      const upload = { keys, labels, img_src, upload_source };
      if (fields.replace === true) replacePhoto(person, fields, upload);
      else addPhotos(person, course, fields.aligner, upload);
      return { body: { data: course.treatment } };
    }),
    'PUT /control-panel/v1/treatment/image': signedIn(async (person, { body }) => {
      const image =
        body instanceof FormData && [...body.values()].find((part) => part instanceof File);
      if (!image) return refuse(400, 'A photo is missing');
      const { treatment } = currentCourse(person);
      const key = `images/treatments/${treatment.id}/MY_PROGRESS/${randomUUID()}`;
      storePhoto(key, { bytes: Buffer.from(await image.arrayBuffer()), type: image.type });
      photos.of(person).push({
        id: randomUUID(),
        key,
        treatment_id: treatment.id,
        img_src: 'MY_PROGRESS',
        aligner: treatment.current_aligner,
        labels: ['FRONT'],
        upload_source: 'CAMERA',
        ...uploadedNow(),
      });
      return { body: { data: treatment } };
    }),
    'GET /control-panel/v1/treatment/v2/images': signedIn((person, { query }) => ({
      body: photosOfType(
        person,
        (query.get('treatmentIds') ?? '').split(',').filter(Boolean),
        query.get('type'),
      ),
    })),
    'PUT /control-panel/v1/treatment/images/:id': signedIn((person, { params, body }) => {
      const photo =
        photos.of(person).find(({ id }) => id === params.id) ?? refuse(404, 'Photo not found');
      const date = textIn(fieldsOf(body), 'original_date');
      if (Number.isNaN(Date.parse(date)) || Date.parse(date) > now())
        refuse(400, 'original_date must be a past date');
      photo.original_date = photo.date_of_upload = new Date(date).toISOString();
      return { body: shown(photo, courseOf(person, photo.treatment_id)) };
    }),

    'GET /control-panel/v1/chat/treatment/:id/:aligner/SWITCH': signedIn((person, call) => ({
      body: switchPhotos(person, call).length,
    })),
    'GET /control-panel/v1/chat/treatment/:id/images/:aligner': signedIn((person, call) => ({
      body: switchPhotos(person, call),
    })),
    'GET /control-panel/v1/chat/media/list/:id': signedIn((person, { params }) => ({
      body: { list: photosFor(person, params.id ?? '', () => true).reverse() },
    })),
    'PUT /control-panel/v1/chat/failed-image': signedIn((person, { query }) => {
      patientOf(person, query.get('id') ?? '');
      return { body: { data: { reported: true } } };
    }),
  },
};

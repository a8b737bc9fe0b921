/*
 * Takes in leads from callers who are not signed in. The integration routes check an HMAC over the
 * request, then find the lead by its email address and write to it; only registering makes a lead
 * that is missing, so it has to come before an upload or an update. An upload stores one picture
 * and, while the assessment is unfinished, shows it on the lead. An update with the stage
 * photos_submitted takes the photo keys in and moves the lead or its opportunity on. All changes
 * to the lead's own fields from a caller pass through one function that drops status and
 * opportunity.
 */
import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';

import { nowIso } from '../clock';
import { leadWithEmail, photoViews, setLeadWithEmail } from '../leads';
import type { Lead } from '../leads';
import { isStored, signedAddress, storePhoto } from '../photoStorage';
import { oneOfIn, textIn } from '../readers';
import { fieldsOf, refuse } from '../service';
import type { Call, Service } from '../service';
import { encryptedAppSetting } from './outside/appSettings';

type Fields = Record<string, unknown>;

/** Nobody signs in here: the caller shows that it has the key, over exactly these bytes. */
const checkSignature = ({ headers }: Call, signed: Buffer | string) => {
  // The setting may be wrapped in double quotes, which are not part of the key: "abc" with its
  // quotes gives abc.
  const key = encryptedAppSetting('OBT_ASSESSMENT_API_KEY').replace(/^"|"$/g, '');
  const expected = Buffer.from(`sha1=${createHmac('sha1', key).update(signed).digest('hex')}`);
  const given = Buffer.from(headers['x-sf-integration-auth'] ?? '');
  // timingSafeEqual throws when the lengths differ, so the length is compared first. A missing
  // header is an empty buffer and ends here as a 401 too.
  if (given.length !== expected.length || !timingSafeEqual(given, expected))
    refuse(401, 'Invalid signature');
};

const leadIn = (fields: Fields) =>
  leadWithEmail(textIn(fields, 'email')) ?? refuse(404, 'Lead not found');

/**
 * The texts are dropped: this is called only so that textIn can refuse a field.
 */
const demandTexts = (fields: Fields, ...names: string[]) =>
  names.forEach((name) => textIn(fields, name));

/** What only the clinic's people decide is never taken from a caller. */
const write = (lead: Lead, { status: _status, opportunity: _case, ...fields }: Fields) =>
  Object.assign(lead, fields, { updated_at: nowIso() });

const register = (fields: Fields) => {
  demandTexts(fields, 'name', 'phone', 'phone_isd_code', 'phone_number', 'country_code');
  oneOfIn(fields, 'lead_stage', ['hello_page']);
  const email = textIn(fields, 'email');
  // Registering an address again lays the new fields over the lead it finds and keeps its status.
  // Only a lead made here starts as New, because write drops any status among the fields.
  const lead = write(leadWithEmail(email) ?? { status: 'New' }, fields);
  setLeadWithEmail(email, lead);
  return lead;
};

const folderOf = (lead: Lead) => `images/leads/${Buffer.from(`${lead.email}`).toString('hex')}/`;

/**
 * The number in the field name is the view's place in photoViews plus one, so the first view goes
 * to picture_upload_1. The order of photoViews therefore decides which field holds which photo.
 */
const showPhoto = (lead: Lead, view: string, key: string) =>
  write(lead, {
    [view]: signedAddress('GET', key),
    [`picture_upload_${photoViews.indexOf(view) + 1}`]: key,
  });

/** A new photo in the place of a rejected one goes back to review, and with the last of them the case. */
const takePhotos = (lead: Lead, fields: Fields) => {
  // Only keys that differ from those on the lead count as changed, so sending the same key again
  // clears no rejection mark.
  const changed = photoViews
    .map((view, index) => {
      const name = `picture_upload_${index + 1}`;
      return { view, name, mark: `photo${index + 1}_rejected`, key: textIn(fields, name) };
    })
    .filter(({ name, key }) => key !== lead[name]);
  // Every changed key is checked before the first is written, so one bad key leaves the lead and
  // its marks as they were.
  if (changed.some(({ key }) => !key.startsWith(folderOf(lead)) || !isStored(key)))
    refuse(400, 'A photo was not uploaded for this lead');

  const { opportunity } = lead;
  for (const { view, key, mark } of changed) {
    showPhoto(lead, view, key);
    if (opportunity) opportunity[mark] = false;
  }
  // Status is set directly because write would drop it. With an opportunity, the case moves on
  // only when no mark is left: if photos 1 and 2 were rejected, a new photo 1 alone leaves it in
  // Pending_Sales.
  if (!opportunity) lead.status = 'Qualified';
  else if (
    opportunity.case_acceptance === 'Pending_Sales' &&
    photoViews.every((_, index) => !opportunity[`photo${index + 1}_rejected`])
  )
    Object.assign(opportunity, { case_acceptance: '', opp_photo_rejection_reason: '' });
};

const update = (body: Fields) => {
  const lead = leadIn(fieldsOf(body.identifier));
  const fields = fieldsOf(body.lead);
  if (
    oneOfIn(fields, 'lead_stage', ['smile_assessment', 'photos_submitted']) === 'photos_submitted'
  )
    takePhotos(lead, fields);
  else demandTexts(fields, 'age_category', 'describe_your_teeth', 'invisible_braces_concern');
  // This has to follow takePhotos, which compares the sent keys with those still on the lead.
  // Written earlier, the fields would make every photo look unchanged.
  return write(lead, fields);
};

const upload = async (call: Call) => {
  const form =
    call.body instanceof FormData ? call.body : refuse(400, 'The body must be multipart');
  const { image, ...texts } = Object.fromEntries(form);
  // The signed text is the JSON of the text parts in the order they were sent, so the caller has
  // to serialise them in that same order.
  checkSignature(call, JSON.stringify(texts));
  demandTexts(texts, 'obt_drop_off', 'lead_source', 'country_code');
  const view = oneOfIn(texts, 'imageType', photoViews);
  const lead = leadIn(texts);
  if (!(image instanceof File) || !image.type.startsWith('image/') || image.size === 0)
    return refuse(400, 'image must be a picture');

  // The random part gives each upload a key of its own, so a retaken photo differs from the one on
  // the lead and takePhotos sees it as changed.
  const key = `${folderOf(lead)}${view}-${randomUUID()}`;
  storePhoto(key, { bytes: Buffer.from(await image.arrayBuffer()), type: image.type });
  // A finished assessment's photos change only when they are submitted.
  if (lead.obt_drop_off !== 'Completed')
    write(showPhoto(lead, view, key), { obt_drop_off: texts.obt_drop_off });
  const s3Urls = { 'image-0': { signedUrl: signedAddress('GET', key), key } };
  return { status: 201, body: { data: { s3Urls } } };
};

/** The key is in every copy of the app, so a reply tells nothing about the person. */
const receiptOf = ({ lead_stage, updated_at }: Lead) => ({ data: { lead_stage, updated_at } });

export const service: Service = {
  routes: {
    'POST /integrations/salesforce/userdetails': (call) => {
      // The signature is taken over the bytes as they arrived, since writing the parsed body out
      // again could change spacing or order.
      checkSignature(call, call.rawBody);
      return { status: 201, body: receiptOf(register(fieldsOf(call.body))) };
    },
    'PUT /integrations/salesforce/userdetails': (call) => {
      checkSignature(call, call.rawBody);
      return { body: receiptOf(update(fieldsOf(call.body))) };
    },
    'POST /integrations/s3/userdetails/image': upload,
    /** ?email=: the lead as it is held, also of somebody without an account. */
    'GET /dev/lead': ({ query }) => ({ body: leadIn(Object.fromEntries(query)) }),
  },
};

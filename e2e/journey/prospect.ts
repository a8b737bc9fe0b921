import type { Page } from 'playwright-core';

import type { leadStates } from '../../backend/leads';
import { askBackend } from '../app';
import { introduced } from '../appointments/steps';
import { atRest, click } from '../steps';

export const LEAD = 'GET /dleads/v2/integrations/salesforce/userdetails/my';
export const UPDATE = 'PUT /dleads/v1/integrations/salesforce/opportunities/*';
export const OWNER = 'POST /call-booking/api/availability/bookingCalendar';

/** It gives way at once, so there is no address to wait for. */
export const ROUTER = '/development/routes/AlignerAcquisition';

type LeadState = keyof typeof leadStates;

export const setLead = async (state: LeadState, lead: object = {}) => {
  await askBackend('POST', '/dev/lead-state', { person: 'nadia', state });
  await askBackend('POST', '/dev/lead', { person: 'nadia', lead });
};

/** Nadia, at this point of her way, as she opens the journey. */
export const nadia = (state: LeadState, lead?: object) => ({
  signedInAs: 'nadia',
  stored: introduced,
  path: ROUTER,
  setUp: () => setLead(state, lead),
});

export const openRouter = async (page: Page) => {
  await atRest();
  await page.goto(`${process.env.APP_ADDRESS}${ROUTER}`);
};

export const outsidePage = (page: Page) => page.getByRole('dialog').frameLocator('iframe');

export const closeOutsidePage = (page: Page) => click(page.getByRole('dialog').getByRole('button'));

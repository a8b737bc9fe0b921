import type { Treatment } from '@/core/records/Treatment';

import { headerIcons, homeSections, secondTileRow } from './homeLayout';
import type { HomeFacts } from './homeLayout';

const now = Date.parse('2026-03-10T10:00:00Z');

type Changes = Partial<Omit<HomeFacts, 'user'>> & { user?: Partial<HomeFacts['user']> };

const facts = ({ user, ...changes }: Changes = {}): HomeFacts => ({
  isSignedIn: true,
  user: { id: 'u', firstName: 'Wira', lastName: '', roles: ['PATIENT'], countryId: 'SG', ...user },
  treatment: { id: 't', treatment_status: 'INPROGRESS', start_date: '2026-01-01' },
  current_referral: {},
  countryCode: 'SG',
  skyTrail: false,
  isSkyTrailWearTimeEnabled: false,
  isChatRemoved: false,
  hasRetainerPage: true,
  isShopExternal: false,
  now,
  ...changes,
});

const treated = (treatment_status: string, more: Treatment = {}): Changes => ({
  treatment: { id: 't', treatment_status, ...more },
});

const tiles = 'orderHistory referralBanner sectionLine firstTiles secondTiles retainer';
const timer = 'sectionLine secondTiles timerWidget orderHistory referralBanner retainer';
const slider = 'alignerSlider referralBanner orderHistory retainer sectionLine secondTiles';
const both = slider.replace(' ', ' timerWidget ');
const withWearTime = { skyTrail: true, isSkyTrailWearTimeEnabled: true };

test.each<[string, Changes, string]>([
  ['in treatment', {}, timer],
  [
    'with the last photos to send',
    treated('COMPLETED', { is_app_off_boarding_pending: true }),
    timer,
  ],
  ['with the website', { skyTrail: true }, slider],
  ['with the website and its wear time', withWearTime, both],
  ['finished, with the website', { ...withWearTime, ...treated('COMPLETED') }, slider],
  ['finished', treated('COMPLETED'), tiles],
  ['off-boarded', treated('INPROGRESS', { off_boarding_info: { status: 'COMPLETED' } }), tiles],
  ['before the fitting', { skyTrail: true, ...treated('PENDING') }, tiles],
  ['waiting for the aligners', treated('ALIGNERS_ORDERED'), tiles],
  ['starting tomorrow', treated('INPROGRESS', { start_date: '2026-03-11T10:00:00Z' }), tiles],
  ['whose treatment is not loaded', { treatment: null }, tiles],
  ['who is a doctor, and has looked at a patient', { user: { roles: ['DOCTOR'] } }, tiles],
])('the page of somebody %s', (_, changes, expected) => {
  expect(homeSections(facts(changes)).join(' ')).toBe(`${expected} shopRail trending`);
});

const campaign = (end_date_phase_two?: string): Changes => ({
  current_referral: {
    referral_campaign: { start_date_phase_one: '2026-03-01', end_date_phase_two },
  },
});
const running = campaign(new Date(now).toISOString());
const finished = treated('COMPLETED');

test.each<[string, Changes, string | undefined]>([
  ['up to the last moment of a campaign', running, 'campaignCard'],
  ['after it', campaign(new Date(now - 1).toISOString()), undefined],
  ['in a campaign without an end', { ...campaign(), ...finished }, 'referralCard'],
  ['outside Singapore', { ...running, ...finished, user: { countryId: 'HK' } }, 'referralCard'],
  ['in Indonesia', { ...running, ...finished, user: { countryId: 'ID' } }, undefined],
  ['for a customer', { ...running, user: { roles: ['PATIENT', 'CUSTOMER'] } }, undefined],
  ['before the offer has come', finished, undefined],
])('the referral card %s', (_, changes, expected) => {
  expect(homeSections(facts(changes)).find((section) => section.endsWith('Card'))).toBe(expected);
});

test.each<[Changes, string[]]>([
  [{ user: { countryId: 'JP' } }, []],
  [{ user: { countryId: undefined }, countryCode: 'JP' }, []],
  [{ countryCode: 'JP' }, ['secondTiles', 'shopRail']],
  [{ isShopExternal: true }, ['secondTiles']],
])('what the market keeps of the shop: %j', (changes, expected) => {
  const ofShop = ['secondTiles', 'shopRail'];
  expect(homeSections(facts(changes)).filter((each) => ofShop.includes(each))).toEqual(expected);
});

test.each<[Changes, string[]]>([
  [{}, ['WarrantyRedirection', 'Shop']],
  [{ user: { isVidivUser: true } }, ['WarrantyRedirection', 'ReferAFriend']],
  [{ user: { isVidivUser: true }, ...finished }, ['ReferAFriend', 'WarrantyRedirection']],
])('the second row of tiles: %j', (changes, expected) => {
  const given = facts(changes);
  const row = secondTileRow(given.user, homeSections(given));
  expect(row.map(({ screen }) => screen)).toEqual(expected);
});

test.each<[Changes, string[]]>([
  [{ skyTrail: true }, ['survey', 'gift', 'chat']],
  [{ skyTrail: true, treatment: null }, ['gift']],
  [{ isSignedIn: false, treatment: null }, []],
  [treated('INITIATED'), ['chat']],
  [{ user: { countryId: 'ID' }, isChatRemoved: true }, []],
])('the icons of the header: %j', (changes, expected) => {
  const shown = Object.entries(headerIcons(facts(changes))).filter(([, isShown]) => isShown);
  expect(shown.map(([name]) => name)).toEqual(expected);
});

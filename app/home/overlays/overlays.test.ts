import { hasService } from '@/platform/outside/services';

import { getCameraTabPosition, getDeviceAdjustment, popupGeometry } from './featureGeometry';
import { dueOverlay } from './overlayRules';
import type { OverlayFacts } from './overlayRules';

jest.mock('@/platform/outside/services', () => ({ hasService: jest.fn(() => true) }));

const user = { id: 'u', firstName: 'Yu-Ting', lastName: '' };
const tags = ['SURVEY'];
const everything: OverlayFacts = {
  user,
  treatment: { id: 't' },
  skyTrail: true,
  countryCode: 'TW',
  hasCampaignCard: false,
  askedSurvey: undefined,
  activities: [{ id: 'first', tags }, { id: 'last', tags }, { id: 'no survey' }],
  past: [],
};

test.each<[Partial<OverlayFacts>, string | number | undefined]>([
  [{ hasCampaignCard: true }, 'referralGuide'],
  [{ hasCampaignCard: true, past: ['referralGuide'] }, 'smileJourney'],
  [{ past: ['smileJourney'] }, 'last'],
  [{ user: { ...user, lineId: 'linked' } }, 'last'],
  [{ countryCode: 'SG', askedSurvey: { id: 'asked' } }, 'asked'],
  [{ countryCode: 'SG', past: ['survey'] }, 'cameraFeature'],
  [{ countryCode: 'SG', activities: [], past: ['cameraFeature'] }, undefined],
  [{ countryCode: 'SG', activities: [], treatment: null }, undefined],
  [{ skyTrail: false, askedSurvey: { id: 'asked' } }, undefined],
])('the overlay that is due with %j', (changes, expected) => {
  const due = dueOverlay({ ...everything, ...changes });
  expect(due?.kind === 'survey' ? due.surveyDetails.id : due?.kind).toBe(expected);
});

test('LINE is offered only by an app that can sign in with it', () => {
  jest.mocked(hasService).mockReturnValueOnce(false);
  expect(dueOverlay(everything)?.kind).toBe('survey');
});

const phone = { width: 400, height: 800, columnWidth: 400 };

test("the camera's tab lies above the bottom edge, and further right beside the shop's", () => {
  expect(getCameraTabPosition(phone, 34, false)).toEqual({ x: 200, y: 738 });
  expect(getCameraTabPosition({ ...phone, width: 1000 }, 0, true)).toEqual({ x: 550, y: 772 });
});

test('the card points at the hole and never covers it', () => {
  const place = (y: number, adjustment: number, cardHeight: number) =>
    popupGeometry(phone, { x: 250, y }, { highlightSize: 78, adjustment, cardHeight });
  const { ring, card, arrow } = place(734, 0, 170);
  expect(ring).toMatchObject({ left: 216, top: 700, width: 68 });
  expect(card.left + card.width - arrow.paddingRight - 9).toBeCloseTo(250);
  expect(card.top).toBe(520);
  expect(place(734, getDeviceAdjustment('android', 2400, 1080), 170).card.top).toBe(475);
  expect(place(734, getDeviceAdjustment('ios', 2400, 1080), 170).card.top).toBe(520);
  expect(place(734, 0, 260).card.top + 260).toBeLessThan(ring.top);
  expect(place(100, 0, 170).card.top).toBe(24);
});

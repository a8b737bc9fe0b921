import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { logEvent } from '@/core/analytics/analytics';
import { Storage } from '@/core/storage/Storage';
import { translations } from '@/localization/translations';

import { Bubble } from './Bubble';
import { ReferralCampaignGuide } from '../referral/ReferralCampaignGuide';

jest.mock('@/core/analytics/analytics', () => ({ logEvent: jest.fn() }));

const { next, done_only, skip_capital, ok } = translations;

test.each([
  [{ buttonContent: 'Enter' }, [skip_capital, next]],
  [{ doneText: true, buttonContent: 'Enter' }, ['Enter']],
  [{ doneText: true, buttonContent: '' }, [done_only]],
])('with %j the buttons are %j', (props, names) => {
  render(<Bubble buttonPressHandler={jest.fn()} {...props} />);

  names.forEach((name) => expect(screen.getByRole('button', { name })).toBeTruthy());
  expect(screen.getAllByRole('button')).toHaveLength(names.length);
});

test('the campaign guide is put away for good', async () => {
  const guideHandler = jest.fn();
  const dates = { startDate: '1st May 2026', endDate: '2nd June 2026', prize: '$500' };
  render(
    <ReferralCampaignGuide
      {...{ guideHandler, ...dates }}
      scroll={createRef()}
      comingFrom="Home"
    />,
  );

  fireEvent.press(screen.getByRole('button', { name: ok }));
  await new Promise(process.nextTick);

  expect(await Storage._retrieveDataItem('referral_campaign_guide_shown')).toBe(true);
  expect(logEvent).toHaveBeenLastCalledWith('referral_card_tooltip_dismissed', {
    icon_screen: 'Home',
    card_type: 'Limited Referral Card',
  });
  expect(guideHandler).toHaveBeenCalledWith(false);
});

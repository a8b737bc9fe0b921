import { render, waitFor } from '@testing-library/react-native';

import { Segment, SegmentProvider } from './Segment';
import { startSegmentClient } from './segmentClient';

jest.mock('./segmentClient', () => ({ startSegmentClient: jest.fn() }));

test('an app that was closed in the middle of a sign-out forgets the person before its first event', async () => {
  let userId: string | undefined = 'wira-hash';
  const sentAs: unknown[] = [];
  jest.mocked(startSegmentClient).mockResolvedValue({
    userInfo: { get: () => ({ userId }) },
    reset: async () => (userId = undefined),
    screen: async () => sentAs.push(userId),
  } as never);

  Segment.screen('Home');
  render(<SegmentProvider>{null}</SegmentProvider>);

  await waitFor(() => expect(sentAs).toStrictEqual([undefined]));
});

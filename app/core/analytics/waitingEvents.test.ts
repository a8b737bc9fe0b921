type Chunk = <Item>(items: Item[], most: number, kilobytes: number) => Item[][];

/** As phones load it. */
const { chunk }: { chunk: Chunk } = jest.requireActual('@segment/analytics-react-native/src/util');

test('events that have waited for weeks go out in a few requests, not in one each', () => {
  // Each letter has three bytes.
  const events = Array.from({ length: 1000 }, (_, id) => ({ id, text: 'ฟ'.repeat(333) }));
  const requests = chunk(events, 1000, 500);
  expect(requests.flat()).toEqual(events);
  expect(requests.length).toBeLessThan(4);
  for (const request of requests)
    expect(Buffer.byteLength(JSON.stringify(request))).toBeLessThan(500 * 1024);
});

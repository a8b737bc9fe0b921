import { backendForTests } from './testBackend';
import { fetchOverHttp } from './testClient';

const backend = backendForTests();

test('a video is read in parts, as players do', async () => {
  const address = `${backend.address}/videos/teeth-simulation.mp4`;
  const ask = async (range?: string) => {
    const answer = await fetchOverHttp(address, { headers: range ? { range } : {} });
    const bytes = Buffer.from(await answer.arrayBuffer());
    return { status: answer.status, bytes, range: answer.headers.get('content-range') };
  };
  const { bytes: whole } = await ask();
  const size = whole.length;

  expect(await ask('bytes=4-7')).toEqual({
    status: 206,
    bytes: Buffer.from('ftyp'),
    range: `bytes 4-7/${size}`,
  });
  expect((await ask(`bytes=${size - 10}-`)).bytes).toEqual(whole.subarray(-10));
  expect((await ask('bytes=-10')).bytes).toEqual(whole.subarray(-10));
  expect((await ask(`bytes=${size}-`)).status).toBe(416);
});

test('only videos are served', async () => {
  const { status } = await fetchOverHttp(`${backend.address}/videos/..%2Fserver.ts`);
  expect(status).toBe(404);
});

import { createQueue } from './createQueue';

test('who began to listen again goes on when the earlier time ends', () => {
  const heard: string[] = [];
  const listener = (value: string) => heard.push(value);
  const queue = createQueue<string>();
  const stopEarlier = queue.listen(listener);
  const stop = queue.listen(listener);
  stopEarlier();
  queue.send('link');
  expect(heard).toEqual(['link']);

  stop();
  queue.send('late');
  expect(heard).toEqual(['link']);
});

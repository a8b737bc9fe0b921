import { downloadName } from './downloadPhoto';
import { buildTitleLeftFromResponse, withDate } from './editTitles';
import { boundsOf, initialDate, positionsOf, wheelsAt } from './photoDates';

const start = new Date(2024, 0, 15, 10);
const now = new Date(2024, 2, 3, 9);
const running = { treatment_status: 'INPROGRESS', start_date: start.toISOString() };

describe('a photo’s date', () => {
  const end = new Date(2024, 1, 20);
  const completed = { ...running, treatment_status: 'COMPLETED', end_date: end.toISOString() };
  const late = new Date(2024, 2, 1);

  test.each([
    ['is its own within the treatment', running, late.toISOString(), late],
    ['is the start where it has none', running, 'soon', start],
    ['is the end of a treatment completed before it', completed, late.toISOString(), end],
    ['is its own where the treatment is not known', undefined, late.toISOString(), late],
  ])('%s', (_, treatment, uploaded, expected) => {
    expect(initialDate(uploaded, treatment, now)).toEqual(expected);
  });

  test('the wheels offer the days of the treatment, and its first day is its start', () => {
    const bounds = boundsOf(running, now);
    const today = wheelsAt(positionsOf(now, bounds), bounds);
    expect(today.values).toEqual({ year: [2024], month: [0, 1, 2], day: [1, 2, 3] });
    expect(today.date).toEqual(new Date(2024, 2, 3));

    const first = wheelsAt({ year: 0, month: 0, day: 0 }, bounds);
    expect([first.values.day[0], first.values.day.at(-1), first.date]).toEqual([15, 31, start]);
  });

  test('a wheel keeps its place, not its value, when its list changes', () => {
    const bounds = { earliest: new Date(2022, 6, 1), latest: now };
    const september = positionsOf(new Date(2022, 8, 30), bounds);
    expect(wheelsAt({ ...september, year: 1 }, bounds).date).toEqual(new Date(2023, 2, 30));
    expect(wheelsAt({ ...september, year: 2 }, bounds).date).toEqual(new Date(2024, 2, 3));
  });

  test('a treatment that ends before it starts still has a year to offer', () => {
    const { values } = wheelsAt(
      { year: 3, month: 3, day: 0 },
      { earliest: start, latest: new Date(2023, 5, 1) },
    );
    expect(values.year).toEqual([2024]);
  });
});

test.each([
  [{ aligner_in_effect: 6, current_aligner: 2 }, 0, 'Aligner #6'],
  [{}, 1, '1st Refinement #3'],
  [{ current_aligner: '2' }, 4, '4th Refinement #2'],
  [{ name: 'SET 12' }, -1, 'Aligner #12'],
  [{ name: 'SET null' }, -1, 'Treatment Photo'],
  [{ name: 'LUM 2' }, -1, 'Lum stage #2'],
  [{ name: 'Retainer' }, -1, 'Retainer'],
  [{}, -1, 'Treatment Photo'],
])('the reply %j for treatment %s titles the photo "%s"', (reply, position, title) => {
  expect(buildTitleLeftFromResponse(reply, { aligner: 3, position })).toBe(title);
});

test.each(['Aligner #5 | 3 Jan 2024', 'Aligner #5'])('"%s" takes another date', (title) => {
  expect(withDate(title, '5 Jan 2024')).toBe('Aligner #5 | 5 Jan 2024');
});

test.each([
  ['https://photos.example.com/a.PNG?name=b.jpg', '.png'],
  ['file:///cache/a.jpeg#top', '.jpeg'],
  ['https://photos.example.com/a', '.jpg'],
  ['https://photos.example.com/a.heic', '.jpg'],
])('%s is downloaded as %s', (address, extension) => {
  expect(downloadName(address, 17)).toBe(`dorvik_photo_17${extension}`);
});

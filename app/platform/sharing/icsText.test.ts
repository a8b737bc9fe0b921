import { icsText } from './icsText';

test('writes an event that calendars read', () => {
  const text = icsText({
    title: 'Scan; check-up, 30 min',
    startDate: '2030-01-02T03:04:05.000Z',
    endDate: new Date('2030-01-02T03:34:05.000Z'),
    location: '1 Long Road\nSingapore',
    notes: '矯正'.repeat(40),
  });
  const lines = text.split('\r\n');
  expect(lines).toEqual(
    expect.arrayContaining([
      'DTSTART:20300102T030405Z',
      'DTEND:20300102T033405Z',
      'SUMMARY:Scan\\; check-up\\, 30 min',
      'LOCATION:1 Long Road\\nSingapore',
    ]),
  );
  expect(Math.max(...lines.map((line) => Buffer.byteLength(line)))).toBeLessThanOrEqual(75);
  expect(text.replace(/\r\n /g, '')).toContain(`DESCRIPTION:${'矯正'.repeat(40)}\r\n`);
});

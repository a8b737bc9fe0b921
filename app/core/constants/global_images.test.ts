import { readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

import { global_images } from './global_images';

const folder = path.resolve(__dirname, '../../assets/images/global_images');
const source = readFileSync(path.join(__dirname, 'global_images.ts'), 'utf8');
const registered = [...source.matchAll(/(?:(\w+): )?require\('[^']*\/([^/']+)'\)/g)].map(
  (match) => ({
    key: match[1] ?? '',
    file: match[2] ?? '',
  }),
);
const fileOf = (key: string) => registered.find((entry) => entry.key === key)?.file;

describe('global_images', () => {
  it('gives every key a packaged file of its own, and packages no other', () => {
    // A Mac leaves ".DS_Store" in a folder that somebody looks at.
    const files = readdirSync(folder).filter((name) => !name.startsWith('.'));
    expect(Object.keys(global_images)).toHaveLength(181);
    // Compared letter by letter: a phone's file system tells capitals apart, a computer's may not.
    expect(registered.map((entry) => entry.file).sort()).toEqual([...files].sort());
  });

  it('keeps the formats that the screens count on', () => {
    const starts: Record<string, string> = {
      png: '89504e47',
      jpg: 'ffd8ff',
      gif: '474946383961',
      webp: '52494646',
    };
    for (const { file } of registered) {
      const start = starts[path.extname(file).slice(1)] ?? 'unknown format';
      expect(`${file} ${readFileSync(path.join(folder, file)).toString('hex', 0, 8)}`).toMatch(
        new RegExp(`^${file.replaceAll('.', '\\.')} ${start}`),
      );
    }
    const animated = registered.filter(({ file }) => file.endsWith('.gif')).map(({ key }) => key);
    expect(animated.sort()).toEqual([
      'app_loader',
      'referral_gift_gif',
      'referral_leaderboard_gif',
      'referral_prize_booster',
      'warranty_success_gif',
    ]);
    for (const key of animated) {
      const bytes = readFileSync(path.join(folder, fileOf(key) ?? ''));
      expect(bytes.includes('NETSCAPE2.0')).toBe(true); // the block that makes a GIF loop
    }
  });

  it('stays small enough to ship', () => {
    const total = readdirSync(folder).reduce(
      (sum, file) => sum + statSync(path.join(folder, file)).size,
      0,
    );
    expect(total).toBeLessThan(6 * 1024 * 1024);
  });
});

import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { fontWeights } from '../../app/platform/fonts/fontWeights';
import { appId } from '../../settings/appId';

const FAMILY = 1;
const POSTSCRIPT_NAME = 6;
const TYPOGRAPHIC_FAMILY = 16;

/** What a font file calls itself, by the number of each name. */
const namesIn = (file: string): Map<number, string> => {
  const font = readFileSync(file);
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  const table = tables.find((at) => font.toString('latin1', at, at + 4) === 'name');
  if (!table) return new Map();
  const start = font.readUInt32BE(table + 8);
  const texts = start + font.readUInt16BE(start + 4);
  return new Map(
    Array.from({ length: font.readUInt16BE(start + 2) }, (_, index) => {
      const entry = start + 6 + index * 12;
      const text = texts + font.readUInt16BE(entry + 10);
      const utf16 = Buffer.from(font.subarray(text, text + font.readUInt16BE(entry + 8)));
      return [font.readUInt16BE(entry + 6), utf16.swap16().toString('utf16le')];
    }),
  );
};

/** Each family is registered at the start, by a definition that names a file of the project. */
const familiesOnAndroid = (project: string) => {
  const main = join(project, 'android/app/src/main');
  const application = readFileSync(
    join(main, 'java', ...appId.split('.'), 'MainApplication.kt'),
    'utf8',
  );
  const resource = (name: string) => join(main, 'res/font', name);
  return [...application.matchAll(/addCustomFont\(this, "(.+?)", R\.font\.(\w+)\)/g)]
    .filter(([, , definition]) => {
      const [, file] =
        /@font\/(\w+)/.exec(readFileSync(resource(`${definition}.xml`), 'utf8')) ?? [];
      return existsSync(resource(`${file}.ttf`));
    })
    .map(([, family]) => family);
};

/** An iPhone reads the files that the app lists, and knows each by the family or font name inside. */
const familiesOnIphones = (project: string) => {
  const ios = join(project, 'ios');
  const list = /<key>UIAppFonts<\/key>\s*<array>([^]*?)<\/array>/.exec(
    readFileSync(join(ios, 'Dorvik/Info.plist'), 'utf8'),
  );
  const xcode = readFileSync(join(ios, 'Dorvik.xcodeproj/project.pbxproj'), 'utf8');
  return [...xcode.matchAll(/path = "(.+?\.ttf)"/g)]
    .map(([, path = '']) => path)
    .filter((path) => list?.[1]?.includes(`<string>${basename(path)}</string>`))
    .filter((path) => xcode.includes(`${basename(path)} in Resources`))
    .flatMap((path) => {
      const names = namesIn(join(ios, path));
      return [names.get(TYPOGRAPHIC_FAMILY) ?? names.get(FAMILY), names.get(POSTSCRIPT_NAME)];
    });
};

/** The families of the app's styles that a phone would not find, and draw in its own font. */
export const missingFonts = (project: string): string[] =>
  Object.entries({
    Android: familiesOnAndroid(project),
    iPhones: familiesOnIphones(project),
  }).flatMap(([phones, families]) =>
    Object.keys(fontWeights)
      .filter((family) => !families.includes(family))
      .map((family) => `the font "${family}" on ${phones}`),
  );

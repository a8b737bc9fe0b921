import { extensionOf, safeFileName } from './fileNames';

test.each([
  ['plan.pdf', 'plan.pdf'],
  ['../../shared_prefs/app.xml', '_.._shared_prefs_app.xml'],
  ['..', 'file'],
  ['矯正計画 1.pdf', '矯正計画 1.pdf'],
  ['plan [2].pdf', 'plan _2_.pdf'],
])('%s is saved as %s', (name, saved) => expect(safeFileName(name)).toBe(saved));

test.each([
  ['https://photos.example/a.b/photo.JPG?size=1.5', 'jpg'],
  ['https://photos.example/photo', ''],
  ['file:///cache/photo.jpeg#1', 'jpeg'],
])('%s ends in "%s"', (uri, extension) => expect(extensionOf(uri)).toBe(extension));

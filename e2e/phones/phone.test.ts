import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, before, test } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';
import { Script } from 'node:vm';

import { startBackend } from '../../backend/server';
import { backendPort } from '../../settings/settings';
import { eventually } from '../eventually';
import { appScript } from './bundles';
import { switchOn } from './phone';

const address = `http://localhost:${backendPort()}`;

let backend: Awaited<ReturnType<typeof startBackend>>;
before(async () => {
  backend = await startBackend({ port: 0 });
});
after(() => backend.stop());

/** The app that ships, with one place changed. */
const changed = (place: string | RegExp, change: (found: string) => string) => {
  const shipped = readFileSync(appScript('android'), 'utf8');
  assert.match(shipped, new RegExp(place));
  return shipped.replace(place, change);
};

/** The least that a phone can start: it draws one view, or does something else. */
const small = (start: string) => `
  const view = (tag, name, props) => nativeFabricUIManager.createNode(tag, name, 1, props, {});
  const draw = (...views) => nativeFabricUIManager.completeRoot(1, views);
  const ask = (url) => {
    const { NativeRequest, NativeResponse } = expo.modules.ExpoFetchModule;
    return new NativeRequest(new NativeResponse()).start(url, { method: 'GET', headers: [] }, null);
  };
  RN$registerCallableModule('AppRegistry', () => ({ runApplication: () => { ${start} } }));
`;

const faults: { name: string; app: () => string; complaint: RegExp }[] = [
  {
    name: 'a root component that comes late',
    app: () =>
      changed(/.*registerRootComponent\)\(.*\);/, (found) => `setTimeout(() => {${found}});`),
    complaint: /"main" has not been registered/,
  },
  {
    name: 'a console.error',
    app: () => changed(/$/, () => "\nconsole.error('Two children with one key');"),
    complaint: /Two children with one key/,
  },
  {
    name: 'an exception that the app has caught and reported',
    app: () =>
      changed(/var Logger = \{[^]*?\n {2}\};/, (found) => {
        return `${found} setTimeout(() => Logger.error(new Error('No such aligner')), 1000);`;
      }),
    complaint: /\[Error: No such aligner\]/,
  },
  {
    name: 'an exception in a timer',
    app: () => small("setTimeout(() => { throw new Error('No such aligner'); })"),
    complaint: /Thrown: Error: No such aligner/,
  },
  {
    name: 'a text outside any Text',
    app: () =>
      small(`
        const parent = view(2, 'RCTView', {});
        nativeFabricUIManager.appendChild(parent, view(4, 'RCTRawText', { text: '0' }));
        draw(parent);
      `),
    complaint: /"0" stands in a RCTView/,
  },
  {
    name: 'a word where the native view takes a number',
    app: () => small("draw(view(2, 'RNCWebView', { decelerationRate: 'normal' }))"),
    complaint: /RNCWebView.decelerationRate takes a number/,
  },
  {
    name: 'a font whose weight Android is not told',
    app: () => small("draw(view(2, 'RCTText', { fontFamily: 'SofiaProBold' }))"),
    complaint: /SofiaProBold without a weight/,
  },
  {
    name: 'a field that is moved to another view',
    app: () =>
      small(`
        const drawField = (around) => {
          const parent = view(2, 'RCTView', around);
          nativeFabricUIManager.appendChild(parent, view(4, 'AndroidTextInput', {}));
          draw(parent);
        };
        drawField({});
        setTimeout(() => drawField({ pointerEvents: 'none' }), 100);
      `),
    complaint: /AndroidTextInput is moved/,
  },
  {
    name: "calls that an SDK's native half does not take",
    app: () =>
      small(`
        nativeModuleProxy.Instabug.show();
        nativeModuleProxy.Instabug.init('token');
        nativeModuleProxy.Instabug.setTrackUserSteps(false);
      `),
    complaint:
      /Asked before Instabug\.init[^]*init takes \(string, list[^]*android has no Instabug/,
  },
  {
    name: 'a request that no service answers',
    app: () => small(`void ask('${address}/nothing')`),
    complaint: /No service answers GET/,
  },
  {
    name: 'a request to somewhere else',
    app: () => small("ask('https://elsewhere.example/').catch(() => {})"),
    complaint: /outside the development back-end: https:\/\/elsewhere.example/,
  },
];

for (const { name, app, complaint } of faults)
  test(`the walk fails for ${name}`, async () => {
    const phone = switchOn('android', backend.address, {
      app: new Script(app()),
      sdks: 'answer',
    });
    await assert.rejects(phone.seesView('none'), complaint).finally(phone.switchOff);
  });

test('a poller ends with its phone', async () => {
  const poller = `const poll = () => void ask('${address}/dev/people').then(() => setTimeout(poll)); poll()`;
  const phone = switchOn('android', backend.address, { app: new Script(small(poller)) });
  await eventually(() => assert.ok(phone.visit.answers.length > 2));
  phone.switchOff();
  const atTheEnd = phone.visit.answers.length;
  await pause(100);
  assert.equal(phone.visit.answers.length, atTheEnd);
});

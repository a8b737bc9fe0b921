import { expoAnswers as answers } from './expoAnswers';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './expoClasses';
import { randomUUID } from './random';
import { silent, specs } from './specs';
import type { ExpoModule } from './specs';

const made = new Map<string, NativeModule>();

const eventType = (name: string) => `top${name.slice(2)}`;

/** How Expo's half tells React Native what a view takes and tells. */
const viewConfig = (module: string) => {
  const { props = [], events = [] } = specs.expo[module] ?? {};
  return {
    validAttributes: Object.fromEntries([...props, ...events].map((name) => [name, true])),
    directEventTypes: Object.fromEntries(
      events.map((name) => [eventType(name), { registrationName: name }]),
    ),
  };
};

/** Does nothing but what we let it answer. */
const make = (name: string, { methods, classes }: ExpoModule) =>
  Object.assign(
    new NativeModule(),
    silent(methods),
    Object.fromEntries(classes.map((each) => [each, class extends SharedObject {}])),
    answers[name],
  );

export const expoModuleNamed = (name: string) => {
  const spec = specs.expo[name];
  if (spec && !made.has(name)) made.set(name, make(name, spec));
  return made.get(name);
};

/** Expo's kind of native modules. */
export const installExpo = () => {
  const modules = new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' ? expoModuleNamed(name) : undefined) },
  );
  const classes = { EventEmitter, NativeModule, SharedObject, SharedRef };
  Object.assign(globalThis, {
    expo: { ...classes, modules, getViewConfig: viewConfig, uuidv4: randomUUID },
  });
};

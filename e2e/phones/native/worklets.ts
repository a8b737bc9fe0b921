const answers: Record<string, () => unknown> = {
  // Nobody there ever changes a value that both engines know.
  synchronizableGetDirty: () => false,
  getStaticFeatureFlag: () => false,
  registerEventHandler: () => 1,
  subscribeForKeyboardEvents: () => 1,
  registerSensor: () => 1,
};

/** Worklets run on a second engine, which is not there: they are taken and not run. */
const taker = new Proxy(answers, {
  get: (own, name) => own[String(name)] ?? (() => ({ __serializableRef: true })),
});

export const installWorklets = () =>
  Object.assign(globalThis, {
    __RUNTIME_KIND: 1,
    __workletsModuleProxy: taker,
    __reanimatedModuleProxy: taker,
  });

type Field = { name: string; typeAnnotation: Annotation };
type Annotation = {
  type: string;
  options?: readonly unknown[];
  properties?: readonly Field[];
  elementType?: Annotation;
};

export type ViewProp = Field;
/** Whether a method answers at once or with a promise. */
export type ModuleMethods = Record<string, 'now' | 'later'>;
export type ExpoModule = {
  methods: ModuleMethods;
  classes: string[];
  props: string[];
  events: string[];
};

/** The kinds of its arguments, and whether it answers with a promise. */
export type SdkMethod = { takes: string[]; answers: 'now' | 'later' };
export type SdkModule = { methods: Record<string, SdkMethod>; constants: string[] };

/** Read from the packages when this half is built. */
declare const nativeSpecs: {
  views: Record<string, readonly ViewProp[]>;
  modules: Record<string, ModuleMethods>;
  expo: Record<string, ExpoModule>;
  sdks: Record<string, SdkModule>;
};
export const specs = nativeSpecs;

/** Every method that is declared, doing nothing. */
export const silent = (methods: ModuleMethods = {}) =>
  Object.fromEntries(
    Object.entries(methods).map(([name, answers]) => [
      name,
      () => (answers === 'later' ? Promise.resolve() : undefined),
    ]),
  );

const plainKinds: Record<string, string> = {
  BooleanTypeAnnotation: 'boolean',
  StringTypeAnnotation: 'string',
  DoubleTypeAnnotation: 'number',
  FloatTypeAnnotation: 'number',
  Int32TypeAnnotation: 'number',
};

const misfits = (path: string, value: unknown, spec: Annotation): string[] => {
  if (value === undefined || value === null) return [];
  const wanted = (what: string) => [`${path} takes ${what}, not ${JSON.stringify(value)}`];
  const { options, properties, elementType } = spec;
  const kind = plainKinds[spec.type];
  if (kind) return typeof value === kind ? [] : wanted(`a ${kind}`);
  if (options) return options.includes(value) ? [] : wanted(`one of ${options.join(', ')}`);
  if (elementType)
    return Array.isArray(value)
      ? value.flatMap((element, index) => misfits(`${path}[${index}]`, element, elementType))
      : wanted('a list');
  if (properties)
    return typeof value === 'object' ? misfitFields(path, value, properties) : wanted('an object');
  return [];
};

const misfitFields = (path: string, record: object, fields: readonly Field[]) =>
  fields.flatMap(({ name, typeAnnotation }) =>
    misfits(`${path}.${name}`, Reflect.get(record, name), typeAnnotation),
  );

/** What a native view could not take of these props. Android crashes on such a one. */
export const misfitProps = (view: string, props: object) =>
  misfitFields(view, props, specs.views[view] ?? specs.views[view.replace(/^RCT/, '')] ?? []);

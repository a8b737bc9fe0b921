const { createHash } = require('node:crypto');
const { basename } = require('node:path');

const isCommon = ({ type, filename }) =>
  type === 'js' && basename(filename).startsWith('__common-');

/** What a start loads for somebody who is signed in. */
const chunksOfHome = ['signedInStart', 'BottomNavigator', 'NewHome'];

const fileOf = (chunk, artifacts) => {
  const isIt = ({ type, filename }) => type === 'js' && basename(filename).startsWith(`${chunk}-`);
  const found = artifacts.find(isIt);
  if (!found)
    throw new Error(`commonChunkOnDemand.js looks for ${chunk}, which is no chunk any more.`);
  return basename(found.filename);
};

/**
 * Runs before the app, which then installs its loader of chunks. A chunk may run only after the
 * common one, but the two travel side by side. Whoever is signed in is led home: what that takes is
 * asked for before the app itself has arrived.
 */
const commonChunkFirst = (file, filesOfHome) => `{
  const pathOf = (file) => new URL(file, document.currentScript.src).pathname;
  const common = pathOf(${JSON.stringify(file)});
  const preload = (href) => {
    const link = { rel: 'preload', as: 'script', href };
    document.head.append(Object.assign(document.createElement('link'), link));
  };
  if (localStorage.getItem('secure_storage')?.includes('"userToken"'))
    [common, ...${JSON.stringify(filesOfHome)}.map(pathOf)].forEach(preload);
  let load, isThere;
  const afterCommon = async (path) => {
    if (!isThere) {
      preload(path);
      await load(common);
      isThere = true;
    }
    return load(path);
  };
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => afterCommon,
    set: (loader) => (load = loader),
  });
}`;

/** What many screens share would be loaded with the page: it comes with the first of them instead. */
const commonChunkOnDemand = (artifacts) => {
  const common = artifacts.find(isCommon);
  if (!common) return;
  const source = commonChunkFirst(
    basename(common.filename),
    chunksOfHome.map((chunk) => fileOf(chunk, artifacts)),
  );
  const name = `__loader-${createHash('md5').update(source).digest('hex')}.js`;
  const filename = common.filename.replace(basename(common.filename), name);
  const loader = { ...common, filename, source, metadata: { ...common.metadata } };
  common.metadata.isAsync = true;
  // Before the app's own scripts, which take longest to arrive.
  for (const { metadata } of artifacts)
    if (metadata.requires?.includes(common.filename)) metadata.requires.unshift(loader.filename);
  artifacts.push(loader);
};

module.exports = { commonChunkOnDemand };

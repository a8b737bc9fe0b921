const { createHash } = require('node:crypto');
const { basename } = require('node:path');

const isCommon = ({ type, filename }) =>
  type === 'js' && basename(filename).startsWith('__common-');

/**
 * Runs before the app, which then installs its loader of chunks. A chunk may run only after the
 * common one, but the two travel side by side.
 */
const commonChunkFirst = (file) => `{
  const common = new URL(${JSON.stringify(file)}, document.currentScript.src).pathname;
  let load, isThere;
  const afterCommon = async (path) => {
    if (!isThere) {
      const link = { rel: 'preload', as: 'script', href: path };
      document.head.append(Object.assign(document.createElement('link'), link));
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
  const source = commonChunkFirst(basename(common.filename));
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

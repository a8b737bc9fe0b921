/** Chromium compiles a script that begins so on another thread, while it arrives. Others skip it. */
const HINT = '//# allFunctionsCalledOnLoad\n';

const oneLineDown = (sourceMap) => {
  const map = JSON.parse(sourceMap);
  return JSON.stringify({ ...map, mappings: `;${map.mappings}` });
};

/** For the script that every start in the browser runs: it would be compiled bit by bit, as it runs. */
const withCompileHint =
  (serialize) =>
  async (entry, preModules, graph, options, ...rest) => {
    const bundle = await serialize(entry, preModules, graph, options, ...rest);
    if (graph.transformOptions.platform !== 'web' || !bundle.artifacts) return bundle;

    const script = bundle.artifacts.find(
      ({ type, metadata }) => type === 'js' && !metadata.isAsync,
    );
    script.source = HINT + script.source;
    const map = bundle.artifacts.find(({ filename }) => filename === `${script.filename}.map`);
    if (map) map.source = oneLineDown(map.source);
    return bundle;
  };

module.exports = { withCompileHint };

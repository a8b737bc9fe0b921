const { commonChunkOnDemand } = require('./commonChunkOnDemand');
const { addCompileHints } = require('./compileHint');
const { checkUnusedParts, resolveWithoutUnusedParts } = require('./unusedParts');

/**
 * All that the bundler does for a quick start. The bench's empty app gets the same, though it has too little
 * in it to tell whether each part is still found.
 */
const withQuickStart = (config, { isEmptyApp = false, isLeftOut = () => false } = {}) => {
  // A module runs when it is first used: a start runs only what it shows.
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });

  config.resolver.resolveRequest = (context, name, platform) =>
    isLeftOut(name, platform)
      ? { type: 'empty' }
      : resolveWithoutUnusedParts(context, name, platform);

  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = async (entry, preModules, graph, ...rest) => {
    const { dev, platform } = graph.transformOptions;
    if (!dev && !isEmptyApp) checkUnusedParts([...graph.dependencies.keys()], platform);
    const bundle = await serialize(entry, preModules, graph, ...rest);
    if (platform === 'web' && bundle.artifacts) {
      addCompileHints(bundle.artifacts);
      commonChunkOnDemand(bundle.artifacts);
    }
    return bundle;
  };
  return config;
};

module.exports = { withQuickStart };

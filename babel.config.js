// Jest can't run dynamic import(), so in tests it becomes a require() inside a promise.
const importAsRequire = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(MODULE))');
  return {
    visitor: {
      Import: ({ parentPath }) =>
        parentPath.replaceWith(load({ MODULE: parentPath.node.arguments[0] })),
    },
  };
};

// Features import each other's index.ts, sometimes in cycles, so an index loads each file only when
// its export is first read. For the same reason biome.json excludes the indexes from the cycle
// check, which still finds cycles inside a feature.
const lazyFeatureIndexes = {
  test: file => /src[\\/]features[\\/]\w+[\\/]index\.ts$/.test(file ?? ''),
  presets: [['babel-preset-expo', { lazyImports: () => true }]],
};

module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [lazyFeatureIndexes],
    env: { test: { plugins: [importAsRequire] } },
  };
};

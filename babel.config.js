// Jest has no way to load a module later, as screens do: there each loads at its first import().
const loadAtOnce = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(MODULE))');
  return {
    visitor: {
      Import: ({ parentPath }) =>
        parentPath.replaceWith(load({ MODULE: parentPath.node.arguments[0] })),
    },
  };
};

// Features import each other's index.ts, also in circles. An index therefore loads each of its
// files only when that export is first read. (For the same reason biome.json hides the indexes from
// the cycle check, which goes on finding cycles inside a feature.)
const lazyFeatureIndexes = {
  test: file => /src[\\/]features[\\/]\w+[\\/]index\.ts$/.test(file ?? ''),
  presets: [['babel-preset-expo', { lazyImports: () => true }]],
};

module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    overrides: [lazyFeatureIndexes],
    env: { test: { plugins: [loadAtOnce] } },
  };
};

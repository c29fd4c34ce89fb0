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

module.exports = api => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [loadAtOnce] } } };
};

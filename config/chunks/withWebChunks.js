const { createHash } = require('node:crypto');
const path = require('node:path');
const { planChunks } = require('./planChunks');

const FOLDER = '_expo/static/js/web';

/** Collects a module and its static imports, recursively. */
function collect(graph, file, found = new Set()) {
  const module = graph.dependencies.get(file);
  if (!module || found.has(file)) return found;
  found.add(file);
  for (const { absolutePath, data } of module.dependencies.values()) {
    if (!data.data.asyncType) collect(graph, absolutePath, found);
  }
  return found;
}

const findLazyTargets = graph =>
  new Set(
    [...graph.dependencies.values()]
      .flatMap(module => [...module.dependencies.values()])
      .filter(({ absolutePath, data }) => absolutePath && data.data.asyncType)
      .map(({ absolutePath }) => absolutePath),
  );

/** The code of each module in these files. Metro writes them in the order of their ids. */
function readModules(files, idOf) {
  const codeOf = new Map();
  for (const { source, filename, metadata } of files) {
    const paths = [...metadata.modulePaths].sort((one, other) => idOf(one) - idOf(other));
    const parts = source.split(/^(?=__d\(function)/m).filter(part => part.startsWith('__d('));
    const isAligned =
      parts.length === paths.length &&
      parts.every((part, index) => part.includes(`},${idOf(paths[index])},`));
    if (!isAligned) throw new Error(`${filename} can't be split into its modules.`);
    for (const [index, file] of paths.entries()) codeOf.set(file, withoutPaths(parts[index]));
  }
  return codeOf;
}

/** Strips Expo's own table of chunk files, which `loadChunks.js` doesn't need. */
const withoutPaths = code => code.replace(/,"paths":\{[^{}]*\}/g, '');

function createFile(name, source, metadata) {
  const hash = createHash('md5').update(source).digest('hex').slice(0, 12);
  const filename = `${FOLDER}/${name}-${hash}.js`;
  return { type: 'js', filename, originFilename: name, source, metadata };
}

function regroup(artifacts, [entryFile, , graph, options], stages) {
  const { projectRoot, createModuleId: idOf } = options;
  const common = artifacts.find(({ filename }) => filename.includes('/__common-'));
  if (!common) return artifacts;
  const entry = artifacts.find(({ metadata }) => metadata.modulePaths?.includes(entryFile));
  const lazyFiles = [common, ...artifacts.filter(({ metadata }) => metadata.isAsync)];
  const codeOf = readModules(lazyFiles, idOf);

  const relative = file => path.relative(projectRoot, file).replaceAll(path.sep, '/');
  // The names of Expo's virtual modules begin with a null character and aren't paths.
  const absolute = file => (file.startsWith('\0') ? file : path.resolve(projectRoot, file));
  const needs = new Map(
    [...findLazyTargets(graph)].map(target => [
      relative(target),
      [...collect(graph, target)].filter(file => codeOf.has(file)).map(relative),
    ]),
  );
  const chunkOf = planChunks(needs, stages);
  const sources = new Map();
  for (const [file, name] of [...chunkOf].sort()) {
    sources.set(name, `${sources.get(name) ?? ''}${codeOf.get(absolute(file)).trimEnd()}\n`);
  }

  // The first stage goes into the page itself, which saves it a round trip.
  const [firstStage] = Object.keys(stages);
  const names = [...sources.keys()].filter(name => name !== firstStage);
  const chunks = names.map(name => createFile(name, sources.get(name), { isAsync: true }));
  const table = { files: chunks.map(({ filename }) => `/${filename}`), needs: {} };
  for (const [target, files] of needs) {
    const indexes = new Set(files.map(file => names.indexOf(chunkOf.get(file))));
    table.needs[idOf(absolute(target))] = [...indexes].filter(index => index >= 0);
  }
  const first = createFile(
    firstStage,
    `globalThis.__chunks=${JSON.stringify(table)};\n${sources.get(firstStage) ?? ''}`,
    { requires: common.metadata.requires },
  );
  const main = createFile('index', withoutPaths(entry.source), {
    ...entry.metadata,
    requires: [first.filename],
  });
  const others = artifacts.filter(file => file !== entry && !lazyFiles.includes(file));
  return [...others, first, main, ...chunks];
}

/**
 * Expo puts whatever two lazy screens share into one file that the page loads at once, so each new
 * screen would slow the start. This regroups the lazy modules of a browser export (`planChunks.js`),
 * and `loadChunks.js` fetches just the files that an `import()` needs.
 *
 * An export with source maps keeps Expo's files, since the maps describe those.
 */
function withWebChunks(config, stages) {
  const { resolveRequest } = config.resolver;
  config.resolver.resolveRequest = (context, name, platform) =>
    platform === 'web' && !context.dev && name === config.transformer.asyncRequireModulePath
      ? { type: 'sourceFile', filePath: require.resolve('./loadChunks') }
      : resolveRequest(context, name, platform);

  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = Object.assign(async (...input) => {
    const output = await serialize(...input);
    const [, , graph, options] = input;
    if (graph.transformOptions.platform !== 'web' || options.dev) return output;
    const { artifacts } = output;
    if (!artifacts || artifacts.some(({ type }) => type === 'map')) return output;
    return { ...output, artifacts: regroup(artifacts, input, stages) };
  }, serialize);
  return config;
}

module.exports = { withWebChunks };
